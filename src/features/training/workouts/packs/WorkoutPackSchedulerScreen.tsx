/*
 * Lets a member choose a start date and training days for a pack, previews the resulting calendar
 * and creates the run. The outer screen loads the pack and mounts the form only when it has
 * arrived. The form owns a single choice; on each render layOutPlan turns it into dated events,
 * which feed the preview, the check on the confirm button and the request alike. After a
 * successful creation the screen is replaced by that of the new run.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  createWorkoutPackReport,
  getWorkoutPack,
  type WorkoutPack,
} from '@/stores/training/workoutPackApi';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { useLeaveScreen } from '@/ui/navigation/useLeaveScreen';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLInputDateEvent } from '@/ui/pvl/dates/PVLInputDate';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { fadingHeight, PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { PVLSeparator, PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { CalendarEvent } from '../calendar/CalendarEvent';
import { type DayEvent, getFirstWeekday, getWeekdayNames } from '../calendar/calendarMonths';
import { ScheduleHeading } from '../calendar/ScheduleHeading';
import {
  getDefaultSelectedDays,
  isScheduleComplete,
  layOutPlan,
  type ScheduleChoice,
  toRunSchedule,
} from './schedule';

export function WorkoutPackSchedulerScreen({ route }: ScreenProps<'WorkoutPackSchedulerScreen'>) {
  useCloseOnClubChange();
  const { workoutPackId } = route.params;
  const load = useLoad(() => getWorkoutPack(workoutPackId), [workoutPackId], {
    retriesOffline: true,
  });
  // Scheduler must not mount before the pack is there: its initial state reads activeDayCount, and
  // useState ignores later initial values. LoadState covers the time until then, as well as a load
  // that brings no pack.
  const pack = load.value;
  if (!pack) return <LoadState load={load} />;
  return <Scheduler workoutPackId={workoutPackId} pack={pack} />;
}

function Scheduler({ workoutPackId, pack }: { workoutPackId: string; pack: WorkoutPack }) {
  const { localText } = useTranslation('WorkoutPackSchedulerScreen');
  const { localText: headingTexts } = useTranslation('WorkoutPackSchedulerHeader');
  const { mainClubId } = useContextSession();
  const { replaceWith } = useLeaveScreen();
  const now = useNow(60_000);
  // The start date is taken from now once, at mounting, and stays put while now moves on. The
  // layout below does use the current now, so a day that was still ahead can become a past one
  // while the screen is open.
  const [choice, setChoice] = useState<ScheduleChoice>({
    startDate: DateUtils.date(now).startOf('day').toISOString(),
    selectedDays: getDefaultSelectedDays(pack.activeDayCount),
  });
  // The screen stays in view while the run's own slides in, and must not send a second time.
  const [isCreated, setIsCreated] = useState(false);

  const firstWeekday = getFirstWeekday();
  // Derived on each render and not stored, so it cannot fall out of step with the choice.
  const layout = layOutPlan(pack.workoutPlan, choice, now, firstWeekday);

  // Without a main club nothing is sent. The id is known only after the awaited promise resolves,
  // and the next screen needs it. If the promise rejects, the two lines after it are not reached:
  // isCreated stays false, so the form does not remain locked and the member can try again.
  // showFailure is handed to useAction for that case.
  const [confirm, isSending] = useAction(async () => {
    if (!mainClubId) return;
    const [created] = createWorkoutPackReport({
      clubId: mainClubId,
      workoutPackId,
      ...toRunSchedule(choice, layout, firstWeekday),
    });
    const { id } = await created;
    setIsCreated(true);
    replaceWith('WorkoutPackReportDetailScreen', { workoutPackReportId: id });
  }, showFailure);
  // isSending covers the request and isCreated the time after it; either alone would leave a gap
  // in which the form could be used.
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
      <PVLScreenFoot>
        <PVLButton
          tag="p"
          size="l"
          title={localText.confirm}
          disabled={!isScheduleComplete(pack, layout)}
          loading={isLocked}
          onPress={() => confirm()}
        />
      </PVLScreenFoot>
    </PVLScreen>
  );
}

type WorkoutPackSchedulerPreviewProps = {
  workoutPack: WorkoutPack;
  choice: ScheduleChoice;
  events: DayEvent[];
  /**
   * Carries only the part that changed. The form merges it into the last choice, so picking a date
   * keeps the selected days and the reverse.
   */
  onChange(change: Partial<ScheduleChoice>): void;
  disabled: boolean;
};

/** The start and the training days, above the calendars that they fill. */
function WorkoutPackSchedulerPreview({
  workoutPack: { activeDayCount, weekDuration },
  choice,
  events,
  onChange,
  disabled,
}: WorkoutPackSchedulerPreviewProps) {
  const { localText } = useTranslation('WorkoutPackSchedulerPreview');
  return (
    <>
      <PVLInputDateEvent
        label={localText.startDate}
        initialDate={choice.startDate}
        onDateChange={(startDate) => onChange({ startDate })}
        disabled={disabled}
      />
      <View style={styles.days}>
        <PVLLabel>
          {localText.weekDaysLabel1}
          <PVLLabel tag="h6" headingLevel={null}>
            {activeDayCount}
          </PVLLabel>
          {localText.weekDaysLabel2}
        </PVLLabel>
        <InputWeekDateSelect
          value={choice.selectedDays}
          maxSelected={activeDayCount}
          onSelectedDayChange={(selectedDays) => onChange({ selectedDays })}
          disabled={disabled}
        />
      </View>
      <PVLSeparator />
      <CalendarEvent startDate={choice.startDate} weekDuration={weekDuration} events={events} />
    </>
  );
}

type InputWeekDateSelectProps = {
  /** Places in the week, ascending. */
  value: number[];
  /**
   * Equals the pack's activeDayCount, so a schedule cannot get more days per week than the pack
   * trains.
   */
  maxSelected: number;
  onSelectedDayChange(selectedDays: number[]): void;
  disabled?: boolean;
};

/** Seven toggles for the days on which the member trains. */
function InputWeekDateSelect({
  value,
  maxSelected,
  onSelectedDayChange,
  disabled = false,
}: InputWeekDateSelectProps) {
  const fullNames = getWeekdayNames('dddd');
  // Once full, only the days not yet chosen are disabled; the chosen ones stay pressable so that
  // one can be cleared and another taken. With a maximum of 3 and [0, 2, 4] chosen, places 1, 3, 5
  // and 6 are blocked. A maximum of 0 is full from the start and blocks all seven.
  const isFull = value.length >= maxSelected;
  // Sorting restores the ascending order that value promises, whatever the order of pressing:
  // adding 2 to [0, 4] gives [0, 2, 4].
  const toggle = (index: number) =>
    onSelectedDayChange(toggleItem(value, index).sort((a, b) => a - b));

  return (
    <View style={styles.week}>
      {getWeekdayNames('dd').map((weekDay, index) => {
        // The index is the place in the displayed week, not a fixed weekday: place 0 is whichever
        // day the week begins with.
        const isActive = value.includes(index);
        const shade = isActive ? 's1i' : 's1';
        return (
          <PVLTouchableSurface
            key={index}
            role="checkbox"
            aria-checked={isActive}
            aria-label={`${weekDay}, ${fullNames[index]}`}
            themeShade={shade}
            themeShadeBorder="b1"
            disabled={disabled || (isFull && !isActive)}
            onPress={() => toggle(index)}
            style={styles.day}
          >
            <PVLLabel tag="b2" themeShade={shade} maxFontSizeMultiplier={1.5}>
              {weekDay}
            </PVLLabel>
          </PVLTouchableSurface>
        );
      })}
    </View>
  );
}

/**
 * The days share the row equally and are square. At the maximum width of 480, six gaps of 4 leave
 * 456, or about 65 for each day.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: fadingHeight },
  days: { gap: 8 },
  week: { flexDirection: 'row', gap: 4, maxWidth: 480 },
  day: { flex: 1, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
});
