/*
 * Checks the date line of a report for finished, unfinished and undated workouts.
 */
import { expect, test } from 'vitest';
import { setDateLocale } from '@/localization/DateUtils';
import { reportDateLine } from './reportDateLine';

// Without a zone, so that the day is the same everywhere.
const noon = '2026-05-03T12:00:00';

// 45 minutes and 1 second reads as 46min, and an end before the start as 0s.
test.each([
  [noon, '2026-05-03T12:45:01', '3 May 2026 • 46min'],
  [noon, '2026-05-03T13:30:00', '3 May 2026 • 1h 30min'],
  [noon, '2026-05-03T11:00:00', '3 May 2026 • 0s'],
  [null, noon, '3 May 2026'],
  [noon, null, '3 May 2026'],
  [null, null, ''],
])('from %s to %s reads "%s"', (startDate, reportDate, line) => {
  setDateLocale('en-GB');
  expect(reportDateLine({ startDate, reportDate })).toBe(line);
});
