/*
 * Checks the arithmetic of the week strip: the days it holds, the page it opens on, the page where
 * a drag ends and the month above it.
 */
import { inTimeZone } from '@test/inTimeZone';
import { beforeAll, describe, expect, test } from 'vitest';
import { DateUtils, setDateLocale } from '@/localization/DateUtils';
import { calendarDays, pageAfterDrag, pageOfDay, weekLabel } from './calendarDays';

const at = (text: string) => DateUtils.date(text).toISOString();
const written = (days: string[]) => days.map((day) => DateUtils.format(day, 'D MMM HH:mm'));

// British English starts the week on Monday, on which the week bounds and page numbers below rely.
beforeAll(() => setDateLocale('en-GB'));

test('the strip has whole weeks, and each day begins at midnight when the clocks change too', async () => {
  await inTimeZone('Europe/Paris');
  const days = calendarDays(at('2026-10-21'), at('2026-11-27T23:59'));
  expect(days).toHaveLength(6 * 7);
  // Midnight in Paris is 22:00 UTC in summer time and 23:00 UTC after the change, so these
  // neighbours lie 25 hours apart; steps of 24 hours would miss the second one.
  expect([days[6], days[7]]).toEqual(['2026-10-24T22:00:00.000Z', '2026-10-25T23:00:00.000Z']);
  const texts = written(days);
  expect([texts[0], texts[6], texts[7], texts.at(-1)]).toEqual([
    '19 Oct 00:00',
    '25 Oct 00:00',
    '26 Oct 00:00',
    '29 Nov 00:00',
  ]);
});

test.each([
  ['before all days', '2026-05-01', 0],
  ['the last day of a week', '2026-06-14', 1],
  ['the first day of a week', '2026-06-15', 2],
  ['behind all days', '2026-08-01', 3],
])('the strip opens on the page of the selected day: %s', (_, selected, page) => {
  // 3 to 24 June 2026 widens to 1 to 28 June, four pages: 14 June has index 13, so page 1, and 15
  // June has index 14, so page 2.
  expect(pageOfDay(calendarDays(at('2026-06-03'), at('2026-06-24')), at(selected))).toBe(page);
});

// The threshold is 2/7 of a page, about 0.29: 1.5/7 stays below it and 3/7 passes it. From a whole
// page on, the progress is rounded, so 2.5 gives 3 from either side.
test.each([
  ['a day and a half springs back', 1, 1 + 1.5 / 7, 1],
  ['three days turn the page', 1, 1 + 3 / 7, 2],
  ['three days the other way turn it back', 1, 1 - 3 / 7, 0],
  ['two and a half pages go three on', 0, 2.5, 3],
  ['two and a half pages go two back', 5, 2.5, 3],
  ['there is nothing before the first page', 0, -0.4, 0],
  ['there is nothing behind the last page', 5, 5.4, 5],
])('a drag ends on a whole page: %s', (_, page, progress, expected) => {
  expect(pageAfterDrag(page, progress, 6)).toBe(expected);
});

// 29 June 2026 is a Monday whose week ends on 5 July, hence the two months.
describe('the label of a week', () => {
  test.each([
    ['2026-06-10', 'June'],
    ['2026-06-29', 'June & July'],
    ['no date', ''],
  ])('%s: "%s"', (day, label) => {
    expect(weekLabel(day)).toBe(label);
  });
});
