/*
 * Shows a run in progress, with its timeline, a pinned action button and a finish button in the
 * navigation header. The outer component loads the run and sends a finished one on to its own
 * screen; the inner one is mounted only with a loaded, unfinished run. Both finish buttons call
 * the same function from useFinishRun.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButtonIcon } from '@/ui/pvl/buttons/PVLButtonIcon';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { useUXTolvaro } from '@/ui/pvl/screens/useUXTolvaro';
import { pinnedButton, pinnedButtonRoom } from '../../common/pinnedButton';
import type { RunProps } from '../runFacts';
import { WorkoutPackReportWorkouts } from '../timeline/WorkoutPackReportWorkouts';
import { useRun } from '../useRun';
import { useFinishRun } from './useFinishRun';
import { WorkoutPackReportBottomActionButton } from './WorkoutPackReportBottomActionButton';
import { WorkoutPackReportFinishButton } from './WorkoutPackReportFinishButton';
import { WorkoutPackReportHeader } from './WorkoutPackReportHeader';

export function WorkoutPackReportDetailScreen({
  route,
  navigation,
}: ScreenProps<'WorkoutPackReportDetailScreen'>) {
  const { workoutPackReportId } = route.params;
  const { value: run, error, reload } = useRun(workoutPackReportId);

  // A late session leads back here, and a finished run must not be finished a second time.
  const isFinished = Boolean(run?.finishedAt);
  // Navigation is a side effect, so it waits for the render to be committed. It depends on the
  // flag and not on the run, so a reload that leaves the flag unchanged does not navigate again.
  useEffect(() => {
    if (isFinished) navigation.popTo('WorkoutPackReportFinishedScreen', { workoutPackReportId });
  }, [navigation, isFinished, workoutPackReportId]);

  // A finished run is held back here too, so its controls are not shown while the navigation takes
  // place.
  if (!run || isFinished) return <LoadState error={error} onRetry={reload} />;
  return <RunInProgress workoutPackReport={run} />;
}

/**
 * Split from the screen because its hooks need a run that is there: useFinishRun could not be
 * called after the early return above.
 */
function RunInProgress({ workoutPackReport: run }: RunProps) {
  const navigation = useNavigation<ScreenProps<'WorkoutPackReportDetailScreen'>['navigation']>();
  const [pullOverlay, scrollOverlay, onScroll, headerHeight] = useUXTolvaro({
    themeShade: 's1',
    isOpaque: true,
  });
  const [finish, isSending] = useFinishRun(run);

  // A layout effect sets the title and button before the screen is painted. It runs again when
  // finish changes, so the header button does not keep calling a function made for an older run.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: run.name,
      headerRight: ({ tintColor }) => (
        <WorkoutPackReportFinishButton tintColor={tintColor} onPress={finish} />
      ),
    });
    // The header belongs to the screen and outlives this component, so the button has to be
    // removed when the run gives way to the loading state.
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, run.name, finish]);

  // Order matters for painting: the pull overlay lies under the list, the scroll overlay over it
  // and the button. The top padding starts the content 16 below the header, and the bottom padding
  // keeps the last row clear of the pinned button.
  return (
    <PVLScreen themeShade="s1" disableSafeViewArea>
      {pullOverlay}
      <WorkoutPackReportWorkouts
        workoutPackReport={run}
        onScroll={onScroll}
        style={{ paddingTop: headerHeight + 16, paddingBottom: pinnedButtonRoom }}
        ListHeaderComponent={<WorkoutPackReportHeader workoutPackReport={run} />}
        ListFooterComponent={<NavWorkoutReportList />}
      />
      <WorkoutPackReportBottomActionButton
        workoutPackReport={run}
        onFinishPress={finish}
        loading={isSending}
        style={pinnedButton}
      />
      {scrollOverlay}
    </PVLScreen>
  );
}

function NavWorkoutReportList() {
  const { localText } = useTranslation('NavWorkoutReportList');
  return (
    <PVLButtonIcon
      title={localText.title}
      subTitle={localText.subTitle}
      iconName="list-status"
      onPress={() => openRoute('WorkoutReportListScreen')}
    />
  );
}
