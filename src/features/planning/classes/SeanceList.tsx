import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { RecyclingList, type RecyclingListHandle } from '@/ui/shared/lists/RecyclingList';
import { openSeance } from '../seanceFacts';
import { WaitNotice } from '../WaitNotice';
import { OpenSlotHeaderNavigation } from './OpenSlotHeaderNavigation';
import { PVLSeanceLine } from './PVLSeanceLine';
import { useDaySeances } from './useDaySeances';

type SeanceListProps = { selectedDate: string; setContentCount: (count: number) => void };

const Separator = () => <PVLSeparator />;

/** The classes of one day in the chosen clubs. */
export function SeanceList({ selectedDate, setContentCount }: SeanceListProps) {
  const { localText } = useTranslation('SeanceList');
  const { filterSetting, resetPlanningFilterSetting } = useContextPlanningFilterSetting();
  const { seances, shownDay, isLoading, error, reload } = useDaySeances(selectedDate);
  const displayClub = (filterSetting.club?.length ?? 0) > 1;

  useEffect(() => setContentCount(seances.length), [setContentCount, seances.length]);

  const list = useRef<RecyclingListHandle<Seance>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another list starts from its top
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [shownDay, filterSetting]);

  return (
    <>
      <WaitNotice error={error} onRetry={reload} />
      <PVLLoaderWrapper isLoading={isLoading} style={styles.list}>
        <RecyclingList
          ref={list}
          testID="seances"
          data={seances}
          keyExtractor={({ id, vlClub }) => `${vlClub?.id} ${id}`}
          drawDistance={600}
          refreshing={false}
          onRefresh={reload}
          renderItem={({ item }) => (
            <PVLSeanceLine item={item} displayClub={displayClub} onPress={openSeance} />
          )}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={OpenSlotHeaderNavigation}
          ListEmptyComponent={
            isLoading ? null : (
              <PVLEmptyListView
                icon="calendar-blank-outline"
                title={localText.noClassesToday1}
                subTitle={localText.noClassesToday2}
                resetFilter={resetPlanningFilterSetting}
              />
            )
          }
        />
      </PVLLoaderWrapper>
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
