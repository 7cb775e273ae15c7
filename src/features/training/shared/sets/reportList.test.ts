/*
 * Checks the order of logged sets and their division into days.
 */
import { expect, test } from 'vitest';
import { groupByDay, toReportList } from './reportList';

test('the newest set comes first, equal dates keep their order and undated sets are left out', () => {
  // 10:30 at +02:00 is 08:30 UTC, which makes it the oldest despite its later clock time.
  const list = toReportList([
    { id: 'unticked', reportDate: null },
    { id: 'oldest', reportDate: '2026-03-10T10:30:00+02:00' },
    { id: 'first', reportDate: '2026-03-10T09:00:00.000Z' },
    { id: 'second', reportDate: '2026-03-10T09:00:00.000Z' },
    { id: 'newest', reportDate: '2026-03-11T07:00:00.000Z' },
  ]);
  expect(list.map(({ id }) => id)).toEqual(['newest', 'first', 'second', 'oldest']);
});

test('sets are grouped by local day and year', () => {
  // Times without a zone are read as local, so the groups hold in any time zone. They run newest
  // first, as `groupByDay` compares a set with the last group alone; 10 March of two years stays
  // apart.
  const dates = ['2026-03-11T23:59', '2026-03-11T00:01', '2026-03-10T23:59', '2025-03-10T12:00'];
  const sets = dates.map((id) => ({ id, reportDate: new Date(id).toISOString() }));
  expect(groupByDay(sets).map(({ data }) => data.map(({ id }) => id))).toEqual([
    [dates[0], dates[1]],
    [dates[2]],
    [dates[3]],
  ]);
});
