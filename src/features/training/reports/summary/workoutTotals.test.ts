/*
 * Checks the totals through their display texts, so that both the sums and the units are covered.
 * A helper wraps bare formats into a minimal report and joins the four texts into one line.
 */
import { expect, test } from 'vitest';
import { getTrainingData, type MeasureValues } from '@/stores/reference/trainingData';
import { getResumeData } from './workoutTotals';

/**
 * The unit for repetitions is set here, so the expected 'reps' does not depend on the app's own
 * texts.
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
  // Any kind of white space becomes a plain space, so that the expected texts can be typed
  // normally.
  return [repetition, duration, load, distance].join(', ').replace(/\s/g, ' ');
}

// In the first case the repetitions are 10 + 1 + 3 × 8 = 35 and the load is 10 × 20 + 24 × 15 =
// 560.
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
  expect(Object.values(getResumeData(undefined, trainingData))).toEqual(['0', '0', '0', '0']);
});
