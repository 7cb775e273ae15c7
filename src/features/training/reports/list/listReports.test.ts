/*
 * Checks the order and the search of the report list on six small reports, two of them unfinished.
 */
import { expect, test } from 'vitest';
import { searchReports, sortReports } from './listReports';

/**
 * Two reports share 3 May, so the expected "third alsoThird" also proves that equal dates keep
 * their given order.
 */
const reports = [
  { id: 'third', name: 'Legs', reportDate: '2026-05-03' },
  { id: 'first', name: '', reportDate: '2026-05-01' },
  { id: 'left', name: 'Arms', startDate: '2026-04-01' },
  { id: 'second', name: 'Séance du 2 mai', reportDate: '2026-05-02' },
  { id: 'running', name: 'Core', startDate: '2026-04-20' },
  { id: 'alsoThird', name: 'Back', reportDate: '2026-05-03' },
].map((report) => ({ ...report, blocks: [] }));

const ids = (list: { id: string }[]) => list.map(({ id }) => id).join(' ');

test('unfinished reports come first and leave the order of the others alone', () => {
  expect(ids(sortReports(reports))).toBe('running left third alsoThird second first');
});

test('a search ignores case and accents, and only no search keeps a report without a name', () => {
  // The leading space, the capitals and the missing accent must all be forgiven.
  expect(ids(searchReports(reports, ' SEANCE'))).toBe('second');
  expect(ids(searchReports(reports, ' '))).not.toContain('first');
  expect(searchReports(reports, undefined)).toEqual(reports);
});
