/*
 * Builds the top of a run's screen: the pack it follows, the next session with its picture, and a
 * small calendar of three weeks. The three parts take the same run and do not depend on each
 * other. The calendar part reads the time once, derives its weeks and events from it, and passes
 * them down to rows and then to single days, which just draw what they are given.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { useThumbnailPicture } from '@/app/media/getExerciseThumbnail';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize, fillString } from '@/localization/textFunctions';
import {
  type WorkoutPlannedStatus,
  workoutPlannedStatusMap,
} from '@/stores/reference/plannedStatuses';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLSpecialSurface } from '@/ui/pvl/surfaces/PVLSpecialSurface';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { CalendarEventWeekDayName } from '../calendar/CalendarEvent';
import {
  addDays,
  type DayEvent,
  dayPerWeek,
  daysOfWeek,
  getDayStatus,
  getFirstWeekday,
  startOfWeek,
} from '../calendar/calendarMonths';
import {
  getNextSession,
  getRunEvents,
  getWeekNumber,
  getWidgetStatus,
  type RunProps,
} from './runFacts';
import { WorkoutPackReportWorkoutPackLine } from './WorkoutPackReportWorkoutPackLine';

export const WorkoutPackReportHeader = ({ workoutPackReport }: RunProps) => (
  <View style={styles.column}>
    <WorkoutPackReportHeaderWorkoutPack workoutPackReport={workoutPackReport} />
    <WorkoutPackReportNextWorkout workoutPackReport={workoutPackReport} />
    <WorkoutPackReportCalendarWidget workoutPackReport={workoutPackReport} />
  </View>
);

/**
 * The pack line is the one used in the list of runs, here with the flag set that turns its press
 * towards the pack.
 */
function WorkoutPackReportHeaderWorkoutPack({ workoutPackReport }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportHeaderWorkoutPack');
  return (
    <View style={styles.pack}>
      <PVLLabel tag="o1" odd="t2">
        {localText.title}
      </PVLLabel>
      <WorkoutPackReportWorkoutPackLine
        workoutPackReport={workoutPackReport}
        navigateToWorkoutPack
      />
    </View>
  );
}

function WorkoutPackReportNextWorkout({ workoutPackReport }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportNextWorkout');
  // The session can change as time passes without a new load, because the search takes the current
  // time.
  const session = getNextSession(workoutPackReport, useNow(60_000));
  // The picture hook must run on each render, so it comes before the early return and copes with a
  // missing session through optional chaining. Moving it below the return would change the number
  // of hooks between renders.
  const [picture] = useThumbnailPicture(session?.pictureFileName, session?.videoLink);
  if (!session) return null;

  // The run's id goes along with the session's, so the screen that opens is told which run it was
  // reached from.
  const open = () =>
    openRoute('WorkoutDetailScreen', {
      workoutReportId: session.id,
      fromWorkoutPackReportId: workoutPackReport.id,
    });
  return (
    <View style={styles.next}>
      <PVLLabel tag="o1" odd="t2">
        {localText.title}
      </PVLLabel>
      <Touchable onPress={open}>
        <PVLLabel tag="h6" odd="t2" headingLevel={null}>
          {capitalize(DateUtils.format(session.plannedAt, 'dddd'))}
        </PVLLabel>
        <PVLLabel tag="h4" headingLevel={null}>
          {session.name}
        </PVLLabel>
        <PictureThumbnail
          source={picture}
          themeShade="s4"
          placeHolderIconSize={64}
          style={styles.picture}
        />
      </Touchable>
    </View>
  );
}

/** Last week, this week and next week of a run, and the way to its whole calendar. */
function WorkoutPackReportCalendarWidget({ workoutPackReport: run }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportCalendarWidget');
  const now = useNow(60_000);
  // One value serves both the start of the weeks and their numbers. If the two used different
  // first days, a label could name another week than the row beside it shows.
  const firstWeekday = getFirstWeekday();
  const events = getRunEvents(run, now, getWidgetStatus);
  // Counted in whole weeks from the start of the current one. If this week starts on the 10th, the
  // rows start on the 3rd, the 10th and the 17th.
  const weeks = [-1, 0, 1].map((offset) =>
    addDays(startOfWeek(now, firstWeekday), offset * dayPerWeek),
  );

  // Labels and day rows are two separate columns made from the same weeks, in the same order. The
  // right column has an extra line on top for the names of the weekdays, so the columns are
  // aligned at the bottom. The number in a label is counted within the run, not within the year.
  return (
    <PVLTouchableSurface
      themeShade="s1"
      themeShadeBorder="b1"
      onPress={() => openRoute('WorkoutPackReportCalendarScreen', { workoutPackReportId: run.id })}
      style={styles.card}
    >
      <View style={styles.head}>
        <PVLIcon name="calendar-month" size={16} />
        <PVLLabel tag="b2" flex={1}>
          {localText.title}
        </PVLLabel>
        <PVLLabel tag="s1" odd="t2">
          {localText.seeAll}
        </PVLLabel>
      </View>
      <View style={styles.columns}>
        <View style={styles.labels}>
          {weeks.map((week) => (
            <PVLLabel key={week.valueOf()} tag="b1Mono" maxFontSizeMultiplier={1}>
              {fillString(localText.weekLabel, getWeekNumber(run, week, firstWeekday))}
            </PVLLabel>
          ))}
        </View>
        <View style={styles.weeks}>
          <CalendarEventWeekDayName />
          {weeks.map((week) => (
            <CalendarWidgetEventWeek key={week.valueOf()} date={week} events={events} now={now} />
          ))}
        </View>
      </View>
    </PVLTouchableSurface>
  );
}

/**
 * The time is passed down rather than read in each row, so the three weeks agree on which day is
 * today, even around midnight.
 */
type WeekProps = { date: Dayjs; events: DayEvent[]; now: number };

const CalendarWidgetEventWeek = ({ date, events, now }: WeekProps) => (
  <View style={styles.week}>
    {daysOfWeek(date).map((day) => (
      <CalendarEventWidgetDay
        key={day.valueOf()}
        status={getDayStatus(events, day)}
        isToday={day.isSame(now, 'day')}
      />
    ))}
  </View>
);

/**
 * The look of a day without an event. It has to offer the same properties as the entries of the
 * status map, since either one is spread onto the surface.
 */
const freeDay = { themeShade: 's2', mode: 'plain' } as const;

function CalendarEventWidgetDay({
  status,
  isToday,
}: {
  status?: WorkoutPlannedStatus;
  isToday: boolean;
}) {
  // A day of the week on which the run plans nothing has no status and falls back to the free
  // look. The dot for today takes its shade from the same look as the day it sits on.
  const look = status ? workoutPlannedStatusMap[status] : freeDay;
  return (
    <PVLSpecialSurface {...look} style={styles.day}>
      {isToday ? <PVLIcon name="circle" size={6} themeShade={look.themeShade} /> : null}
    </PVLSpecialSurface>
  );
}

/**
 * Days share the width of the row equally through flex, so the seven columns line up from week to
 * week. Labels and weeks use the same gap of 4, which the rows need to stay level with their
 * labels.
 */
const styles = StyleSheet.create({
  column: { gap: 24 },
  pack: { gap: 8 },
  next: { gap: 4 },
  picture: { height: 240, marginTop: 12, borderRadius: 16 },
  card: { gap: 12, padding: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  columns: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  labels: { gap: 4 },
  weeks: { flex: 1, gap: 4 },
  week: { flexDirection: 'row', gap: 4 },
  day: {
    flex: 1,
    height: 20,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 2,
    borderRadius: 4,
  },
});
