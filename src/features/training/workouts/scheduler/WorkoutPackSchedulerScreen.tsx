/*
 * Lets the member plan a pack and turns the plan into a run. The outer component loads the pack;
 * the inner one holds the choice of start and days, lays the plan out from it at each render, and
 * feeds that one layout to the calendar, the completeness check and the request. Once the run is
 * created, its detail screen takes the place of this one.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getWorkoutPack, type WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { createWorkoutPackReport } from '@/stores/workout-pack/workoutPackReportApi';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { useLeaveScreen } from '@/ui/navigation/useLeaveScreen';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { ScheduleHeading } from '../calendar/ScheduleHeading';
import { getFirstWeekday } from '../calendar/weeks';
import { pinnedButton, pinnedButtonRoom } from '../common/pinnedButton';
import {
  getDefaultSelectedDays,
  isScheduleComplete,
  layOutPlan,
  type ScheduleChoice,
  toRunSchedule,
} from './schedule';
import { WorkoutPackSchedulerPreview } from './WorkoutPackSchedulerPreview';

export function WorkoutPackSchedulerScreen({ route }: ScreenProps<'WorkoutPackSchedulerScreen'>) {
  useCloseOnClubChange();
  const { workoutPackId } = route.params;
  const {
    value: pack,
    error,
    reload,
  } = useLoad(() => getWorkoutPack(workoutPackId), [workoutPackId], {
    retriesOffline: true,
  });
  // The scheduler mounts once the pack is there, because its initial state reads the pack's number
  // of active days.
  if (!pack) return <LoadState error={error} onRetry={reload} />;
  return <Scheduler workoutPackId={workoutPackId} pack={pack} />;
}

function Scheduler({ workoutPackId, pack }: { workoutPackId: string; pack: WorkoutPack }) {
  const { localText } = useTranslation('WorkoutPackSchedulerScreen');
  const { localText: headingTexts } = useTranslation('WorkoutPackSchedulerHeader');
  const { mainClubId } = useContextSession();
  const { replaceWith } = useLeaveScreen();
  const now = useNow(60_000);
  // The initial value counts at the first render alone, so a later `now` doesn't move the start
  // that the member sees. It is midnight of the current day, written as an ISO string.
  const [choice, setChoice] = useState<ScheduleChoice>({
    startDate: DateUtils.date(now).startOf('day').toISOString(),
    selectedDays: getDefaultSelectedDays(pack.activeDayCount),
  });
  // The screen stays in view while the run's own slides in, and must not send a second time.
  const [isCreated, setIsCreated] = useState(false);

  const firstWeekday = getFirstWeekday();
  // Worked out again at each render and not stored, so it can't fall behind the choice.
  const layout = layOutPlan(pack.workoutPlan, choice, now, firstWeekday);

  const [confirm, isSending] = useAction(async () => {
    // Without a main club nothing is sent, and the button is free again.
    if (!mainClubId) return;
    const [created] = createWorkoutPackReport({
      clubId: mainClubId,
      workoutPackId,
      ...toRunSchedule(choice, layout, firstWeekday),
    });
    // A failure here skips the two lines below: the screen stays, the choice is kept and the
    // member can confirm again.
    const { id } = await created;
    // Set before leaving, as isSending ends with the action. Nothing sets it back, so the lock
    // holds until the screen is gone.
    setIsCreated(true);
    replaceWith('WorkoutPackReportDetailScreen', { workoutPackReportId: id });
  }, showFailure);
  // Locks the inputs as well, so the choice in view remains the one that was sent.
  const isLocked = isSending || isCreated;

  return (
    <PVLScreen themeShade="s1" disableSafeViewArea>
      <UXTolvaro
        themeShade="s1"
        deltaHeight={50}
        useHeightPadding
        contentContainerStyle={styles.content}
      >
        <ScheduleHeading
          texts={headingTexts}
          workoutPack={pack}
          weekCount={pack.weekDuration}
          dayCount={pack.activeDayCount}
        />
        <WorkoutPackSchedulerPreview
          workoutPack={pack}
          choice={choice}
          events={layout}
          onChange={(change) => setChoice((last) => ({ ...last, ...change }))}
          disabled={isLocked}
        />
      </UXTolvaro>
      <PVLButton
        tag="p"
        size="l"
        title={localText.confirm}
        disabled={!isScheduleComplete(pack, layout)}
        loading={isLocked}
        onPress={() => confirm()}
        style={pinnedButton}
      />
    </PVLScreen>
  );
}

/**
 * The bottom padding leaves room for the pinned button, so the end of the calendar can scroll
 * clear of it.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: pinnedButtonRoom },
});
