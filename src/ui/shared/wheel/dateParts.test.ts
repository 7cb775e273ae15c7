/*
 * Checks how withPart carries a change over to the other parts, first without bounds and then with
 * them, and which values rangeOf leaves to each wheel.
 */
import { expect, test } from 'vitest';
import { type DatePart, rangeOf, withPart } from './dateParts';

/**
 * Text with a time but no zone is read as local time, as the getters in dateParts do, so the
 * results don't hang on the machine's zone.
 */
const local = (text: string) => new Date(text);

test.each<[string, DatePart, number, string]>([
  ['2026-01-31T18:45:30', 'month', 1, '2026-02-28T18:45:30'],
  ['2024-02-29T18:45:30', 'year', 2025, '2025-02-28T18:45:30'],
  ['2026-01-31T18:45:30', 'minute', 5, '2026-01-31T18:05:30'],
])('%s with another %s (%i) is %s', (before, part, value, after) => {
  expect(withPart(local(before), part, value, {})).toEqual(local(after));
});

// In the last case 23:45:10 on the 20th first has its minute lowered to 30. The 10 seconds still
// exceed the maximum, so keepWithin returns the maximum itself.
test.each<[string, DatePart, number, string]>([
  ['2026-04-25T10:00:00', 'month', 5, '2026-06-20T10:00:00'],
  ['2025-09-15T10:00:00', 'year', 2026, '2026-06-15T10:00:00'],
  ['2025-01-15T10:00:00', 'year', 2024, '2024-03-15T10:00:00'],
  ['2026-06-19T23:45:10', 'day', 20, '2026-06-20T23:30:00'],
])('%s with another %s (%i) keeps within its bounds as %s', (before, part, value, after) => {
  const bounds = { minimum: local('2024-03-01T00:00:00'), maximum: local('2026-06-20T23:30:00') };
  expect(withPart(local(before), part, value, bounds)).toEqual(local(after));
});

test('a wheel offers what its bounds leave of the day, month or year shown', () => {
  const bounds = { minimum: local('2024-03-10T09:30:00'), maximum: local('2026-03-20T17:15:00') };
  const ranges = (date: string) =>
    (['year', 'month', 'day', 'hour', 'minute'] as const).map((part) => {
      const { first, last } = rangeOf(local(date), part, bounds);
      return `${first}-${last}`;
    });
  // Months count from 0, so "2-11" is March to December.
  expect(ranges('2024-03-10T09:45:00')).toEqual(['2024-2026', '2-11', '10-31', '9-23', '30-59']);
  expect(ranges('2025-02-01T12:00:00')).toEqual(['2024-2026', '0-11', '1-28', '0-23', '0-59']);
  expect(ranges('2026-03-20T17:00:00')).toEqual(['2024-2026', '0-2', '1-20', '0-17', '0-15']);
});
