/*
 * Shows one workout in full, with its blocks in a scrolling list and a button that starts it. The
 * route's params are reduced to an identity that drives the rest: it loads the workout, is
 * combined with a position to open an exercise, and is passed to the perform screen. The outer
 * component loads and chooses between failure, progress and content. The inner one is mounted only
 * once a workout is there, so it needs no test for a missing one.
 */
import { useLayoutEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { useFocusLoad, useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  getWorkoutPackReport,
  type WorkoutPackReport,
} from '@/stores/workout-pack/workoutPackReportApi';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { OfflineNotice } from '@/ui/pvl/progress/OfflineNotice';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { useUXTolvaro } from '@/ui/pvl/screens/useUXTolvaro';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { loadErrorText } from '../common/loadErrorText';
import { pinnedButton, pinnedButtonRoom } from '../common/pinnedButton';
import { WorkoutBloc } from './WorkoutBloc';
import { WorkoutDetailHeaderBlock } from './WorkoutDetailHeaderBlock';
import {
  getExerciseIdentity,
  loadShownWorkout,
  type PressedExercise,
  pickIdentity,
  type ShownWorkout,
  type WorkoutIdentity,
} from './workoutIdentity';

export function WorkoutDetailScreen({ route, navigation }: ScreenProps<'WorkoutDetailScreen'>) {
  useCloseOnClubChange();
  const { localText } = useTranslation('WorkoutDetailScreen');
  const identity = pickIdentity(route.params);
  const runId = route.params.fromWorkoutPackReportId;
  // The identity is an object, so its JSON text serves as the dependency: an equal identity built
  // at the next render gives the same text and starts no new load.
  const { value: workout, error } = useFocusLoad(
    () => loadShownWorkout(identity),
    [JSON.stringify(identity)],
    { retriesOffline: true },
  );
  // Runs apart from the workout's load. Without a run id it asks for nothing, and its error isn't
  // read, so a run that can't be fetched merely stays out of the header.
  const { value: run } = useLoad(() => (runId ? getWorkoutPackReport(runId) : null), [runId]);

  // Blank until the workout has arrived and blank on an error, so the header doesn't name a
  // workout that the screen isn't showing.
  const title = workout && !error ? workout.name : '';
  // A layout effect sets the title before the screen is painted, so an outdated one isn't seen for
  // a frame.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // Tested before the workout, so an error takes over the screen even if a workout is still held
  // from an earlier load.
  if (error) {
    return (
      <PVLScreen themeShade="s1" style={styles.failure}>
        <PVLLabel tag="h5" odd="t2" textAlign="center" headingLevel={1}>
          {loadErrorText(error, localText)}
        </PVLLabel>
        <OfflineNotice show={isNetworkError(error)} />
      </PVLScreen>
    );
  }
  if (!workout) return <MediumProgress />;
  return <WorkoutDetail identity={identity} workout={workout} run={run} />;
}

type WorkoutDetailProps = {
  identity: WorkoutIdentity;
  workout: ShownWorkout;
  /**
   * Absent while it loads, or when the workout wasn't opened from a run.
   */
  run?: WorkoutPackReport;
};

/**
 * Declared outside the component, since a function made at each render would be a new component
 * type to React, which would then remount the separators.
 */
const BlockSeparator = () => <PVLSeparator themeShade="s3" size={8} />;

function WorkoutDetail({ identity, workout, run }: WorkoutDetailProps) {
  const { localText } = useTranslation('WorkoutDetailScreen');
  const [pullOverlay, scrollOverlay, onScroll] = useUXTolvaro({ themeShade: 's1', isOpaque: true });
  // A press brings the block's index, the exercise's index and its id. Joined with the workout's
  // identity, they give the params of the exercise's screen.
  const openExercise = (pressed: PressedExercise) =>
    openRoute('ExerciseDetailScreen', getExerciseIdentity(identity, pressed));

  return (
    <PVLScreen themeShade="s1" disableSafeViewArea>
      {pullOverlay}
      <FlatList
        data={workout.blocks}
        keyExtractor={(_block, index) => String(index)}
        renderItem={({ item, index }) => (
          <WorkoutBloc blocData={item} blockIndex={index} onExercisePress={openExercise} />
        )}
        ItemSeparatorComponent={BlockSeparator}
        ListHeaderComponent={
          <WorkoutDetailHeaderBlock
            workoutData={workout}
            workoutPackReportData={run}
            themeShade="s1"
          />
        }
        ListEmptyComponent={
          <PVLEmptyListView title={localText.empty.title} subTitle={localText.empty.subTitle} />
        }
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={styles.list}
      />
      <PVLButton
        tag="p"
        size="l"
        iconL="play"
        title={localText.performButton}
        onPress={() => openRoute('WorkoutPerformScreen', identity)}
        style={pinnedButton}
      />
      {scrollOverlay}
    </PVLScreen>
  );
}

/**
 * The list's bottom padding lets the last block scroll clear of the button pinned over it.
 */
const styles = StyleSheet.create({
  failure: { justifyContent: 'center', gap: 16, padding: 24 },
  list: { paddingBottom: pinnedButtonRoom },
});
