/*
 * Checks how raw reports become the sorted list of logged sets.
 */
import { expect, test } from 'vitest';
import { toReportList } from './reportList';

test('the newest set comes first, equal dates keep their order and undated sets are left out', () => {
  // 10:30 at +02:00 is 08:30 UTC, so 'oldest' precedes the 09:00 sets although its text would sort
  // after them.
  const list = toReportList([
    { id: 'unticked', reportDate: null },
    { id: 'oldest', reportDate: '2026-03-10T10:30:00+02:00' },
    { id: 'first', reportDate: '2026-03-10T09:00:00.000Z' },
    { id: 'second', reportDate: '2026-03-10T09:00:00.000Z' },
    { id: 'newest', reportDate: '2026-03-11T07:00:00.000Z' },
  ]);
  expect(list.map(({ id }) => id)).toEqual(['newest', 'first', 'second', 'oldest']);
});
