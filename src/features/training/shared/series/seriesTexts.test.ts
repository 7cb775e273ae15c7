/*
 * Checks which values a series line shows and how far they lie from the plan, then how a planned
 * block is summed up in a few words.
 */
import { expect, test } from 'vitest';
import { enGB } from '@/localization/catalogs/en-GB';
import { getTrainingData, type SeriesValues } from '@/stores/reference/trainingData';
import { previewSeries, seriesCells } from './seriesTexts';

// Values come out in a fixed order with load first, so duration is the fourth in the first row and
// is cut. Zero, negative, NaN and null values give no cell, while a plan of 0 still counts: 20
// against 0 is 20.
test.each<[SeriesValues | null, SeriesValues | null, object]>([
  [
    { duration: 9, distance: 1, repetition: 2, load: 3 },
    null,
    { load: 0, repetition: 0, distance: 0 },
  ],
  [{ load: 0, repetition: -1, distance: Number.NaN, duration: null }, { load: 20 }, {}],
  [
    { load: 22.5, repetition: 8 },
    { load: 20, repetition: 10 },
    { load: 2.5, repetition: -2 },
  ],
  [
    { load: 20, repetition: 8 },
    { load: 0, repetition: null },
    { load: 20, repetition: 0 },
  ],
  [{ distance: 0.1 + 0.2 }, { distance: 0.3 }, { distance: 0 }],
])('%j planned as %j shows the differences %j', (values, planned, expected) => {
  const cells = seriesCells(values, planned, getTrainingData());
  // Comparing entries rather than objects makes the order of the cells part of the check.
  expect(cells.map(({ key, difference }) => [key, difference])).toEqual(Object.entries(expected));
});

const heavy = { load: 20, repetition: 12 };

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
  // `\s` also matches non-breaking spaces, so the expected texts can use plain ones.
  expect(parts.map((part) => part.replace(/\s/g, ' '))).toEqual(expected);
});
