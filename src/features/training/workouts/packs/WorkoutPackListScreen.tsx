import { StyleSheet } from 'react-native';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextWorkoutPackFilter } from '@/stores/workout-pack/WorkoutPackFilterSettingProvider';
import { getWorkoutPackSearch, type WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { FilteredRows } from '../../shared/FilteredRows';
import { useFilteredList } from '../../shared/useFilteredList';
import { filterPacks } from './filterPacks';
import { WorkoutPackFilterHeader } from './WorkoutPackFilterHeader';
import { WorkoutPackLine } from './WorkoutPackLine';

const openPack = ({ id }: WorkoutPack) =>
  openRoute('WorkoutPackDetailScreen', { workoutPackId: id });

export function WorkoutPackListScreen() {
  const { localText } = useTranslation('WorkoutPackListScreen');
  const { mainClubId } = useContextSession();
  const { filterWorkoutPackSetting, resetWorkoutPackFilterSetting } = useContextWorkoutPackFilter();
  const load = useFocusLoad(
    () => (mainClubId ? getWorkoutPackSearch(mainClubId) : null),
    [mainClubId],
  );
  const rows = useFilteredList(load, 'workoutPack', (packs, favoriteIds) =>
    filterPacks(packs, filterWorkoutPackSetting, favoriteIds),
  );

  return (
    <PVLScreen themeShade="s1">
      <WorkoutPackFilterHeader contentCount={rows.data.length} />
      <FilteredRows
        rows={rows}
        hasFailed={!load.value && Boolean(load.error)}
        renderRow={(item) => <WorkoutPackLine item={item} onPress={openPack} style={styles.card} />}
        emptyTitle={localText.emptyListPackTitle}
        emptySubTitle={localText.emptyListPackSubTitle}
        resetFilter={resetWorkoutPackFilterSetting}
        filterSetting={filterWorkoutPackSetting}
        style={styles.list}
      />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 16, paddingHorizontal: 16 },
  card: { marginBottom: 16 },
});
