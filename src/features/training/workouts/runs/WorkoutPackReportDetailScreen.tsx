/*
 * Shows a run that is still going, with its sessions in a list, and lets the member go on with it,
 * finish it or abandon it. The outer screen loads the run and sends a finished one to its own
 * screen; the inner one is mounted with an unfinished run and owns the header and the foot. The
 * flag in the header and the button at the foot share one finish action, which asks first, then
 * calls the server, then leaves the screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { useAction } from '@/app/loading/useAction';
import { useNow } from '@/app/loading/useNow';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { showFailure } from '@/features/shared/showFailure';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  deleteWorkoutPackReport,
  editWorkoutPackReport,
  type WorkoutPackReport,
} from '@/stores/training/workoutPackApi';
import { HeaderIconButton } from '@/ui/navigation/HeaderIconButton';
import { useLeaveScreen } from '@/ui/navigation/useLeaveScreen';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLButtonIcon } from '@/ui/pvl/buttons/PVLButtonIcon';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { fadingHeight, PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { useUXTolvaro } from '@/ui/pvl/screens/useUXTolvaro';
import {
  countSessions,
  getNextSession,
  getSessions,
  isInProgress,
  type RunProps,
} from './runFacts';
import { WorkoutPackReportHeader } from './WorkoutPackReportHeader';
import { useRun, WorkoutPackReportWorkouts } from './WorkoutPackReportWorkouts';

export function WorkoutPackReportDetailScreen({
  route,
  navigation,
}: ScreenProps<'WorkoutPackReportDetailScreen'>) {
  const { workoutPackReportId } = route.params;
  const load = useRun(workoutPackReportId);
  const run = load.value;

  // A late session leads back here, and a finished run must not be finished a second time.
  const isFinished = Boolean(run?.finishedAt);
  // Navigation is a side effect, so it waits for an effect instead of running during render. popTo
  // goes back to a finished screen that is already in the stack rather than adding a second one.
  useEffect(() => {
    if (isFinished) navigation.popTo('WorkoutPackReportFinishedScreen', { workoutPackReportId });
  }, [navigation, isFinished, workoutPackReportId]);

  // The render that first sees a finished run comes before the effect has moved on, so the load
  // state is drawn here to keep the finish buttons from showing in between.
  if (!run || isFinished) return <LoadState load={load} />;
  return <RunInProgress workoutPackReport={run} />;
}

/**
 * Mounted with a loaded run, so its hooks can take the run directly. In the parent they would have
 * to sit above the early return, where the run may be missing.
 */
function RunInProgress({ workoutPackReport: run }: RunProps) {
  const navigation = useNavigation<ScreenProps<'WorkoutPackReportDetailScreen'>['navigation']>();
  const [pullOverlay, scrollOverlay, onScroll, headerHeight] = useUXTolvaro({
    themeShade: 's1',
    isOpaque: true,
  });
  // Both finish buttons use this single action, so the button at the foot shows that it is busy
  // even when the flag in the header started it.
  const [finish, isFinishing] = useFinishRun(run);

  // A layout effect runs before the screen is painted, so the title and the flag are set without a
  // visible jump. The finish action is a dependency because it closes over the run: the header
  // must not hold on to one that counts the sessions of an earlier load.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: run.name,
      headerRight: ({ tintColor }) => (
        <WorkoutPackReportFinishButton tintColor={tintColor} onPress={finish} />
      ),
    });
    // The outer screen stays mounted when a run turns out to be finished and this component goes
    // away. Without the cleanup, the flag would stay in the header and could still be pressed.
    return () => navigation.setOptions({ headerRight: undefined });
  }, [navigation, run.name, finish]);

  return (
    <PVLScreen themeShade="s1" disableSafeViewArea>
      {pullOverlay}
      <WorkoutPackReportWorkouts
        workoutPackReport={run}
        onScroll={onScroll}
        style={{ paddingTop: headerHeight + 16, paddingBottom: fadingHeight }}
        ListHeaderComponent={<WorkoutPackReportHeader workoutPackReport={run} />}
        ListFooterComponent={<NavWorkoutReportList />}
      />
      <PVLScreenFoot>
        <WorkoutPackReportBottomActionButton
          workoutPackReport={run}
          onFinishPress={finish}
          loading={isFinishing}
        />
      </PVLScreenFoot>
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

type BottomActionProps = RunProps & { onFinishPress(): void; loading: boolean };

/** The most useful step of a run: resume a session, else start the next, else finish. */
function WorkoutPackReportBottomActionButton({
  workoutPackReport,
  onFinishPress,
  loading,
}: BottomActionProps) {
  const { localText } = useTranslation('WorkoutPackReportBottomActionButton');
  const now = useNow(60_000);
  // A session in progress wins over the next one, so a member who left halfway is led back to it.
  // The time matters to the second search alone.
  const started = getSessions(workoutPackReport).find(isInProgress);
  const session = started ?? getNextSession(workoutPackReport, now);

  // With neither a session in progress nor a next one, finishing is the step that remains.
  if (!session) {
    return (
      <PVLButton
        tag="p"
        size="l"
        iconL="flag"
        title={localText.finishWorkoutPackReport}
        loading={loading}
        onPress={() => onFinishPress()}
      />
    );
  }
  // Resuming and starting open the same screen with the session's id; the title is what differs.
  return (
    <PVLButton
      tag="p"
      size="l"
      title={started ? localText.continuWorkoutReport : localText.startNextWorkout}
      loading={loading}
      onPress={() => openRoute('WorkoutPerformScreen', { workoutReportId: session.id })}
    />
  );
}

type FinishButtonProps = { tintColor?: string; onPress(): void };

function WorkoutPackReportFinishButton({ tintColor, onPress }: FinishButtonProps) {
  const { localText } = useTranslation('WorkoutPackReportDetailScreen');
  return (
    <HeaderIconButton
      icon="flag"
      label={localText.finishWorkoutPackReport}
      tintColor={tintColor}
      onPress={onPress}
    />
  );
}

/** Asks whether to finish or abandon a run, does it, and leaves the run's screen. */
function useFinishRun(run: WorkoutPackReport) {
  const { localText } = useTranslation('WorkoutPackReportDetailScreen');
  const { displayButtons, displayConfirm } = useContextModal();
  const { close, replaceWith } = useLeaveScreen();
  // The steps run strictly one after another. If a dialog or a request rejects, the rest is
  // skipped, so the screen is not left before the server has answered.
  return useAction(async () => {
    const { workoutCount, workoutDoneCount } = countSessions(run);
    // The sentence is built in two steps, because the plural depends on the number done. With 5 of
    // 12 sessions done, the first entry is the text for 5 and the second is 12. Both dialogs fill
    // their text from this pair, so its order has to suit both.
    const progress = [fillPluralRules(localText.finishText1, workoutDoneCount), workoutCount];
    const choice = await displayButtons({
      iconName: 'flag',
      title: localText.finishTitle,
      text: fillString(localText.finishText2, progress),
      buttons: [
        {
          id: 'finishWorkoutPackReport',
          tag: 'p',
          size: 'l',
          title: localText.finishWorkoutPackReport,
        },
        { id: 'dropWorkoutPackReport', tag: 't', title: localText.dropWorkoutPackReport },
      ],
    });
    if (choice === 'finishWorkoutPackReport') {
      // The call returns a pair or list whose first entry is the one to wait for. Awaiting the
      // whole would go on without waiting for the request. The finish date set here is the field
      // by which the screen above tells a finished run.
      await editWorkoutPackReport(run.id, { finishedAt: new Date().toISOString() })[0];
      return replaceWith('WorkoutPackReportFinishedScreen', { workoutPackReportId: run.id });
    }
    // Choices other than finishing come here. The delete below runs once this await resolves and
    // is skipped if it rejects.
    await displayConfirm({
      iconName: 'exit-run',
      title: localText.deleteTitle,
      text: fillString(localText.deleteText2, progress),
      confirmLabel: localText.deleteButton,
      confirmThemeShade: 'md',
    });
    // Once deleted, the run has no finished screen to show, so the screen is closed and not
    // replaced.
    await deleteWorkoutPackReport(run.id)[0];
    close();
  }, showFailure);
}
