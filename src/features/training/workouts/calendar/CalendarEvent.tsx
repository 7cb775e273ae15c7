/*
 * Draws one calendar for each month that getCalendarMonths returns, with every day coloured by the
 * status of its event. Data narrows on the way down: a month gets its own events, a week gets its
 * first day and the same events, and a day gets just its status. The date rules are in
 * calendarMonths, and the colours come from workoutPlannedStatusMap, which the days and the legend
 * share.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import {
  type WorkoutPlannedStatus,
  workoutPlannedStatusList,
  workoutPlannedStatusMap,
} from '@/stores/reference/plannedStatuses';
import { PVLSpecialSurface } from '@/ui/pvl/surfaces/PVLSpecialSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import {
  type CalendarMonth,
  type DayEvent,
  daysOfWeek,
  getCalendarMonths,
  getDayStatus,
  getFirstWeekday,
  getWeekdayNames,
  getWeekStarts,
} from './calendarMonths';

type CalendarEventProps = {
  /**
   * Counts only while `events` is empty. From 15 January with 4 weeks the end is 12 February, so
   * January and February show; with 0 weeks only January does.
   */
  startDate: string;
  /** Decides which months show while there is no event. */
  weekDuration?: number;
  /**
   * Once there is an event, only months that hold one are drawn, so months between two events can
   * be absent.
   */
  events: DayEvent[];
  showWeekDay?: boolean;
};

/** Month calendars on which the days of a run are coloured by their status. */
export function CalendarEvent({
  startDate,
  weekDuration = 0,
  events,
  showWeekDay = false,
}: CalendarEventProps) {
  // The legend goes under the first month alone, as it is the same for all of them.
  return (
    <View style={styles.months}>
      {getCalendarMonths(events, startDate, weekDuration).map((month, index) => (
        <CalendarEventMonth
          key={month.date}
          {...month}
          showWeekDay={showWeekDay}
          showLegend={index === 0}
        />
      ))}
    </View>
  );
}

type MonthProps = CalendarMonth & { showWeekDay: boolean; showLegend: boolean };

const CalendarEventMonth = ({ date, events, showWeekDay, showLegend }: MonthProps) => (
  <View style={styles.month}>
    <PVLLabel tag="h6" style={styles.title}>
      {capitalize(DateUtils.format(date, 'MMMM'))}
    </PVLLabel>
    {showWeekDay ? <CalendarEventWeekDayName /> : null}
    {getWeekStarts(date, getFirstWeekday()).map((start) => (
      <CalendarEventWeek key={start.valueOf()} date={start} monthDate={date} events={events} />
    ))}
    {showLegend ? <CalendarEventLegend /> : null}
  </View>
);

type WeekProps = { date: Dayjs; monthDate: string; events: DayEvent[] };

/**
 * Weeks are drawn whole, so the first and last may hold days of a neighbouring month. Those are
 * marked `isOut`, and as `events` holds this month's events only, they find no status here: an
 * event on 1 April is coloured in April, not at the end of March.
 */
const CalendarEventWeek = ({ date, monthDate, events }: WeekProps) => (
  <View style={styles.week}>
    {daysOfWeek(date).map((day) => (
      <CalendarEventDay
        key={day.valueOf()}
        date={day}
        isOut={!day.isSame(monthDate, 'month')}
        status={getDayStatus(events, day)}
      />
    ))}
  </View>
);

type DayProps = { date: Dayjs; isOut: boolean; status?: WorkoutPlannedStatus };

function CalendarEventDay({ date, isOut, status }: DayProps) {
  const { localText } = useTranslation('CalendarEventLegend');
  // A day without an event looks like a rest day but stays hidden from screen readers, because
  // `spoken` tests the status itself and not this fallback.
  const look = workoutPlannedStatusMap[status ?? 'rest'];
  // A screen reader hears only the days on which something is planned.
  const spoken = status
    ? ({
        accessible: true,
        role: 'img',
        'aria-label': `${DateUtils.format(date, 'dddd LL')}, ${localText[status]}`,
      } as const)
    : { 'aria-hidden': true };
  // The label gets the same shade as the surface, so that its text colour goes with the
  // background.
  return (
    <View {...spoken} style={styles.cell}>
      <PVLSpecialSurface {...look} style={styles.day}>
        <PVLLabel
          tag="b1Mono"
          themeShade={look.themeShade}
          odd={isOut ? 't4' : 't1'}
          maxFontSizeMultiplier={1.5}
        >
          {DateUtils.format(date, 'D')}
        </PVLLabel>
      </PVLSpecialSurface>
    </View>
  );
}

function CalendarEventLegend() {
  const { localText } = useTranslation('CalendarEventLegend');
  return (
    <View style={styles.legend}>
      {workoutPlannedStatusList.map((status) => (
        <View key={status} style={styles.entry}>
          <PVLSpecialSurface {...workoutPlannedStatusMap[status]} style={styles.swatch} />
          <PVLLabel tag="c1" odd="t2">
            {localText[status]}
          </PVLLabel>
        </View>
      ))}
    </View>
  );
}

/**
 * Equal flex and the gap of the week rows keep each name above its column of days.
 */
export const CalendarEventWeekDayName = () => (
  <View aria-hidden style={styles.week}>
    {getWeekdayNames('dd').map((name, index) => (
      <PVLLabel
        key={index}
        tag="b1Mono"
        odd="t2"
        textAlign="center"
        flex={1}
        maxFontSizeMultiplier={1.3}
      >
        {name}
      </PVLLabel>
    ))}
  </View>
);

const styles = StyleSheet.create({
  months: { gap: 24 },
  month: { gap: 4 },
  title: { marginBottom: 4 },
  week: { flexDirection: 'row', gap: 4 },
  cell: { flex: 1 },
  day: { minHeight: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 6 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 8, marginTop: 8 },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  swatch: { width: 20, height: 20, borderRadius: 6 },
});
