/*
 * Draws a small three-week calendar of a run inside a card that opens the full calendar when
 * pressed. The run's events are computed once and handed to each week row, which looks up the
 * status of its days and passes it to the day cells. The week labels stand in a column of their
 * own, built from the same list of week starts, so labels and rows stay in the same order.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  type WorkoutPlannedStatus,
  workoutPlannedStatusMap,
} from '@/stores/reference/plannedStatuses';
import { PVLSpecialSurface } from '@/ui/pvl/surfaces/PVLSpecialSurface';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { CalendarEventWeekDayName } from '../../calendar/CalendarEventWeekDayName';
import { type DayEvent, getDayStatus } from '../../calendar/months';
import {
  addDays,
  dayPerWeek,
  daysOfWeek,
  getFirstWeekday,
  startOfWeek,
} from '../../calendar/weeks';
import { getRunEvents, getWeekNumber, getWidgetStatus, type RunProps } from '../runFacts';

/** Last week, this week and next week of a run, and the way to its whole calendar. */
export function WorkoutPackReportCalendarWidget({ workoutPackReport: run }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportCalendarWidget');
  const now = useNow(60_000);
  // The same first weekday serves the week starts and the week numbers; two different values would
  // put labels beside the wrong rows.
  const firstWeekday = getFirstWeekday();
  // The widget classes sessions with getWidgetStatus where the full calendar screen uses
  // getCalendarStatus, so a change to one does not reach the other.
  const events = getRunEvents(run, now, getWidgetStatus);
  // Counts from the start of the current week. With weeks that begin on Monday and a Wednesday as
  // now, the offsets -1, 0 and 1 give last Monday week, this Monday and next Monday.
  const weeks = [-1, 0, 1].map((offset) =>
    addDays(startOfWeek(now, firstWeekday), offset * dayPerWeek),
  );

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

type WeekProps = { date: Dayjs; events: DayEvent[]; now: number };

/**
 * The day's status may be undefined, which the cell below takes as a day without a session.
 */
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
 * The literal types are needed because these values are spread as props of the surface, in place
 * of an entry of the status map.
 */
const freeDay = { themeShade: 's2', mode: 'plain' } as const;

function CalendarEventWidgetDay({
  status,
  isToday,
}: {
  status?: WorkoutPlannedStatus;
  isToday: boolean;
}) {
  // The dot for today takes its shade from the same look as its cell, so it follows the status of
  // the day.
  const look = status ? workoutPlannedStatusMap[status] : freeDay;
  return (
    <PVLSpecialSurface {...look} style={styles.day}>
      {isToday ? <PVLIcon name="circle" size={6} themeShade={look.themeShade} /> : null}
    </PVLSpecialSurface>
  );
}

/**
 * The labels are aligned to the bottom because the weeks column has an additional row of weekday
 * names on top. Both columns use a gap of 4, which must stay equal for the labels to keep level
 * with the rows; the labels' text growth is switched off for the same reason.
 */
const styles = StyleSheet.create({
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
