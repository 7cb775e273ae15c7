import { useLayoutEffect } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getWorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { OfflineNotice } from '@/ui/pvl/progress/OfflineNotice';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { useUXTolvaro } from '@/ui/pvl/screens/useUXTolvaro';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { loadErrorText } from '../common/loadErrorText';
import { pinnedButton, pinnedButtonRoom } from '../common/pinnedButton';
import { PlanWorkoutLine } from './PlanWorkoutLine';
import { type PlanSlot, toPackSections } from './packSections';
import { TrainingFavoriteButton } from './TrainingFavoriteButton';
import { useJoinPack } from './useJoinPack';
import { WorkoutPackHeaderBlock } from './WorkoutPackHeaderBlock';
import {
  WorkoutPackWeekSectionFooter,
  WorkoutPackWeekSectionHeader,
} from './WorkoutPackWeekSection';

export function WorkoutPackDetailScreen({
  route,
  navigation,
}: ScreenProps<'WorkoutPackDetailScreen'>) {
  useCloseOnClubChange();
  const { workoutPackId } = route.params;
  const { localText } = useTranslation('WorkoutPackDetailScreen');
  const defaultTitle = useTranslation('WorkoutPackStack').localText.titleWorkoutPackDetail;
  const {
    value: pack,
    error,
    isReloading,
    reload,
  } = useLoad(() => getWorkoutPack(workoutPackId), [workoutPackId], { retriesOffline: true });
  const [pullOverlay, scrollOverlay, onScroll, headerHeight] = useUXTolvaro({
    deltaHeight: 200,
    isOpaque: true,
  });
  const { join, isCounted } = useJoinPack(workoutPackId);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: pack?.name || defaultTitle,
      headerRight: ({ tintColor }) =>
        pack?.id ? (
          <TrainingFavoriteButton
            key={pack.id}
            elementType="workoutPack"
            elementId={pack.id}
            color={tintColor}
          />
        ) : null,
    });
  }, [navigation, pack, defaultTitle]);

  if (error || !pack) {
    return (
      <PVLScreen themeShade="s1" disableSafeViewArea>
        {/* The header's icons are white, as they are meant to lie over a picture. */}
        <PVLViewSurface themeShade="o2" style={[styles.strip, { height: headerHeight }]} />
        {error ? <PVLEmptyListView title={loadErrorText(error, localText)} /> : <MediumProgress />}
        <OfflineNotice show={isNetworkError(error)} />
      </PVLScreen>
    );
  }

  const openSlot = ({ weekIndex, workoutIndex }: PlanSlot) =>
    openRoute('WorkoutDetailScreen', {
      workoutPackWorkout: { workoutPackId, weekIndex, workoutIndex },
    });

  return (
    <PVLScreen themeShade="s1" disableSafeViewArea>
      {pullOverlay}
      <SectionList
        sections={toPackSections(pack.workoutPlan)}
        keyExtractor={({ workoutIndex }) => String(workoutIndex)}
        renderItem={({ item }) => <PlanWorkoutLine item={item} onPress={openSlot} />}
        renderSectionHeader={({ section }) => <WorkoutPackWeekSectionHeader section={section} />}
        renderSectionFooter={({ section }) => <WorkoutPackWeekSectionFooter section={section} />}
        stickySectionHeadersEnabled={false}
        ListHeaderComponent={<WorkoutPackHeaderBlock workoutPackData={pack} />}
        refreshing={isReloading}
        onRefresh={reload}
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.list}
      />
      <PVLButton
        tag="p"
        size="l"
        title={localText.startWorkoutPack}
        loading={!isCounted}
        onPress={() => join()}
        style={pinnedButton}
      />
      {scrollOverlay}
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  strip: { borderRadius: 0 },
  list: { paddingBottom: pinnedButtonRoom },
});
