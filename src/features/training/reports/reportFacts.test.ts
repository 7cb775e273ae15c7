/*
 * Checks everything that is derived from a report for display: its date line, its four totals, and
 * the order and search of a list of reports. The totals are compared as finished texts with their
 * units, so a change in formatting fails these tests just as a change in the sums does.
 */
import { expect, test } from 'vitest';
import { setDateLocale } from '@/localization/DateUtils';
import { getTrainingData, type MeasureValues } from '@/stores/reference/trainingData';
import { getResumeData, reportDateLine, searchReports, sortReports } from './reportFacts';

// Without a zone, so that the day is the same everywhere.
const noon = '2026-05-03T12:00:00';

// The first row rounds 2701 seconds up to 46 minutes. The third ends an hour before it starts and
// must not show a negative time.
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

/**
 * The "reps" in the expected texts comes from this unit.
 */
const trainingData = getTrainingData({ reportFieldsRepetition: { label: '', unit: 'reps' } });

/** Each series in a block of its own, and none ticked. */
function totalsOf(formats: (MeasureValues | null)[]) {
  const blocks = formats.map((format) => ({
    id: 'block',
    name: '',
    exercises: [{ id: 'entry', exercise: { id: 'squat' }, exerciseReports: [{ id: 's', format }] }],
  }));
  const { repetition, duration, load, distance } = getResumeData({ blocks }, trainingData);
  // Each kind of white space becomes a plain space, so the expected texts can be typed normally.
  return [repetition, duration, load, distance].join(', ').replace(/\s/g, ' ');
}

// In the first case the repetitions are 10 + 1 + 3 × 8 = 35, and the load is 10 × 20 + 24 × 15 =
// 560 kg. The series with only a duration counts as one repetition.
test.each<[string, (MeasureValues | null)[], string]>([
  [
    'values count once for each repetition of each series',
    [{ repetition: 10, load: 20 }, { duration: 30 }, { seriesCount: 3, repetition: 8, load: 15 }],
    '35 reps, 30s, 560 kg, 0 km',
  ],
  [
    'no repetition or no series adds nothing',
    [
      { repetition: 0, duration: 30 },
      { seriesCount: 0, distance: 2 },
    ],
    '0 reps, 0s, 0 kg, 0 km',
  ],
  [
    'a missing count is one',
    [null, { repetition: null, duration: 3725, distance: 5 }],
    '2 reps, 1h 2min 5s, 0 kg, 5 km',
  ],
  ['an empty report has zeros with units', [], '0 reps, 0s, 0 kg, 0 km'],
])('%s', (_, formats, expected) => {
  expect(totalsOf(formats)).toBe(expected);
});

test('without a report every total is a plain zero', () => {
  // No report gives '0' without a unit, whereas a report with no blocks gives zeros with units.
  expect(Object.values(getResumeData(undefined, trainingData))).toEqual(['0', '0', '0', '0']);
});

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
  expect(ids(searchReports(reports, ' SEANCE'))).toBe('second');
  // A single space is still a search, so the report with the empty name drops out.
  expect(ids(searchReports(reports, ' '))).not.toContain('first');
  expect(searchReports(reports, undefined)).toEqual(reports);
});
