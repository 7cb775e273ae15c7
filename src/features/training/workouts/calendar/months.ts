import type { Dayjs } from 'dayjs';
import { DateUtils, type DateValue } from '@/localization/DateUtils';
import type { WorkoutPlannedStatus } from '@/stores/reference/plannedStatuses';
import { addDays, dayPerWeek, startOfWeek } from './weeks';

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
