/*
 * Checks which months a calendar shows, with and without events, and on which days its weeks
 * begin.
 */
import { expect, test } from 'vitest';
import { DateUtils } from '@/localization/DateUtils';
import { getCalendarMonths, getWeekStarts } from './calendarMonths';

const local = (day: string) => DateUtils.date(day).toISOString();

// Four weeks from 15 January end on 12 February, hence two months. With events, the start date
// plays no part and empty months are left out.
test.each([
  [[], 4, ['2026-01', '2026-02']],
  [[], 0, ['2026-01']],
  [['2026-02-01', '2026-02-28', '2026-04-02', '2027-02-01'], 4, ['2026-02', '2026-04', '2027-02']],
])('from 15 January, events on %j and %i weeks show %j', (days, weeks, shown) => {
  const events = days.map((day) => ({ date: local(day), status: 'planned' as const }));
  const months = getCalendarMonths(events, local('2026-01-15'), weeks);
  expect(months.map(({ date }) => DateUtils.format(date, 'YYYY-MM'))).toEqual(shown);
  expect(months.flatMap((month) => month.events)).toEqual(events);
});

// 1 March 2026 is a Sunday, so weeks that begin on Monday reach back to 23 February.
test.each([
  [0, [1, 8, 15, 22, 29]],
  [1, [23, 2, 9, 16, 23, 30]],
])('weeks that begin on day %i cover March 2026 from %j', (firstWeekday, days) => {
  expect(getWeekStarts(local('2026-03-01'), firstWeekday).map((day) => day.date())).toEqual(days);
});
