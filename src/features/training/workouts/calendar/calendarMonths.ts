import type { Dayjs } from 'dayjs';
import { DateUtils, type DateValue } from '@/localization/DateUtils';
import { capitalize } from '@/localization/textFunctions';
import type { WorkoutPlannedStatus } from '@/stores/reference/plannedStatuses';

/** A day of a run on a calendar. */
export type DayEvent = { date: string; status: WorkoutPlannedStatus };

export type CalendarMonth = { date: string; events: DayEvent[] };

const startOfMonth = (date: DateValue) => DateUtils.date(date).startOf('month');

/** The months that hold events or, without any, those that so many weeks would span. */
export function getCalendarMonths(
  events: DayEvent[],
  startDate: string,
  weekDuration: number,
): CalendarMonth[] {
  const months = new Map<string, DayEvent[]>();
  for (const event of events) {
    const date = startOfMonth(event.date).toISOString();
    months.set(date, [...(months.get(date) ?? []), event]);
  }
  if (events.length === 0 && DateUtils.isDate(startDate)) {
    const end = DateUtils.date(startDate).add(weekDuration, 'week');
    let month = startOfMonth(startDate);
    do {
      months.set(month.toISOString(), []);
      month = month.add(1, 'month');
    } while (month.isBefore(end));
  }
  return [...months].map(([date, ofMonth]) => ({ date, events: ofMonth }));
}

/** The first day of each week that has a day in the month. */
export function getWeekStarts(month: DateValue, firstWeekday: number): Dayjs[] {
  const starts: Dayjs[] = [];
  let start = startOfWeek(startOfMonth(month), firstWeekday);
  do {
    starts.push(start);
    start = addDays(start, dayPerWeek);
  } while (start.isSame(month, 'month'));
  return starts;
}

/** Of several events on one day, the first counts. */
export const getDayStatus = (events: DayEvent[], day: Dayjs): WorkoutPlannedStatus | undefined =>
  events.find(({ date }) => day.isSame(date, 'day'))?.status;

export const dayPerWeek = 7;

/** The day on which weeks begin in the app's language: 0 is Sunday, 1 Monday. */
export const getFirstWeekday = (): number => DateUtils.date().localeData().firstDayOfWeek();

/** The start of a local day, so many days on, whatever the clocks do in between. */
export const addDays = (date: DateValue, days: number): Dayjs =>
  DateUtils.date(date).add(days, 'day').startOf('day');

/** A day's place in its week, from 0. */
export const getWeekdayIndex = (date: DateValue, firstWeekday: number): number =>
  (DateUtils.date(date).day() - firstWeekday + dayPerWeek) % dayPerWeek;

export const startOfWeek = (date: DateValue, firstWeekday: number): Dayjs =>
  addDays(date, -getWeekdayIndex(date, firstWeekday));

export const daysOfWeek = (weekStart: DateValue): Dayjs[] =>
  Array.from({ length: dayPerWeek }, (_, index) => addDays(weekStart, index));

/** The names of the seven days in the app's language and order: "dd" short, "dddd" in full. */
export const getWeekdayNames = (pattern: 'dd' | 'dddd'): string[] =>
  daysOfWeek(startOfWeek(Date.now(), getFirstWeekday())).map((day) =>
    capitalize(DateUtils.format(day, pattern)),
  );
