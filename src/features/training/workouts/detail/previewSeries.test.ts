/*
 * Checks which labels sum up an exercise's planned series, using the British English texts.
 */
import { expect, test } from 'vitest';
import { enGB } from '@/localization/catalogs/en-GB';
import { getTrainingData } from '@/stores/reference/trainingData';
import { previewSeries } from './previewSeries';

const heavy = { load: 20, repetition: 12 };

// Only the first series supplies load and repetitions, so the 30 of the second doesn't show. A
// note is written out after at most one label, and only announced after two.
test.each([
  [[heavy, { load: 30 }], null, ['2 sets', '20 kg', '12 reps']],
  [[{ load: 0, repetition: 10 }], 'Slowly', ['10 reps', 'Slowly']],
  [[heavy], 'Slowly', ['20 kg', '12 reps', 'Instructions']],
  [[], 'Slowly', ['Slowly']],
])('%j with the note %j reads %j', (seriesFormats, formatComment, expected) => {
  const parts = previewSeries(
    { seriesFormats, formatComment },
    getTrainingData(enGB.TrainingData),
    'Instructions',
  );
  // Formatted values may hold a non-breaking space, which the pattern also matches, so it compares
  // equal to a plain one.
  expect(parts.map((part) => part.replace(/\s/g, ' '))).toEqual(expected);
});
