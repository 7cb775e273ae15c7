/*
 * Checks that groupByDay splits sets at local midnight and tells years apart.
 */
import { expect, test } from 'vitest';
import { groupByDay } from './groupByDay';

test('sets are grouped by local day and year', () => {
  // Without a zone these are read as local times, so the test holds in every time zone.
  const dates = ['2026-03-11T23:59', '2026-03-11T00:01', '2026-03-10T23:59', '2025-03-10T12:00'];
  const sets = dates.map((id) => ({ id, reportDate: new Date(id).toISOString() }));
  expect(groupByDay(sets).map(({ data }) => data.map(({ id }) => id))).toEqual([
    [dates[0], dates[1]],
    [dates[2]],
    [dates[3]],
  ]);
});
