/*
 * Checks how typed texts are read as dates, under given bounds, default bounds and a delay.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { type DateProps, readTypedDate, type TypedDate } from './typedDate';

const dayFirst = 'DD/MM/YYYY';
const evening = new Date(2026, 2, 11, 20);
const halfADay = 43_200_000;

// In the last row 12 May lies after `evening`, so it becomes that bound, 11 March at 20:00. Twelve
// hours more would be 12 March at 08:00, past the last day, so the delay is dropped.
test.each<[string, string, DateProps, TypedDate]>([
  ['12/05/1990', dayFirst, {}, new Date(1990, 4, 12)],
  ['12/05/1990', 'MM/DD/YYYY', {}, new Date(1990, 11, 5)],
  ['1 /05/1990', dayFirst, {}, new Date(1990, 4, 1)],
  ['31/02/1990', dayFirst, {}, 'invalid'],
  ['12/05/19', dayFirst, {}, 'invalid'],
  ['  /', dayFirst, {}, 'invalid'],
  ['', dayFirst, {}, 'empty'],
  ['12/05/1950', dayFirst, {}, new Date(0)],
  ['12/05/1950', dayFirst, { minimumDate: new Date(1900, 0) }, new Date(1950, 4, 12)],
  ['12/05/1990', dayFirst, { delay: halfADay }, new Date(1990, 4, 12, 12)],
  ['12/05/2026', dayFirst, { maximumDate: evening }, evening],
  ['12/05/2026', dayFirst, { maximumDate: evening, delay: halfADay }, evening],
])('"%s" as %s with %j reads as %s', (text, format, props, typed) => {
  expect(readTypedDate(text, format, props)).toEqual(typed);
});

test('day and month alone are of the current year, and a day still to come gives now', () => {
  // The clock is fixed because both the missing year and the default upper bound come from it.
  vi.setSystemTime(evening);
  onTestFinished(() => void vi.useRealTimers());
  expect(readTypedDate('05/02/', dayFirst, {})).toEqual(new Date(2026, 1, 5));
  expect(readTypedDate('05/12/', dayFirst, {})).toEqual(evening);
});
