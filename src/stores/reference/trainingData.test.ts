/*
 * Checks how measures read in British English: one value of each kind of unit, then whole series,
 * whose texts must follow the order of the measures and leave out whatever was not logged.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loadTranslations } from '@/localization/loadTranslations';
import {
  buildDisplayLabel,
  buildSeriesDisplayValue,
  getTrainingData,
  type MeasureKey,
} from './trainingData';

const data = getTrainingData((await loadTranslations('en-GB')).TrainingData);

beforeEach(() => {
  // The expected texts contain decimal points, so the browser's language is fixed.
  vi.stubGlobal('navigator', { language: 'en-GB', languages: ['en-GB'] });
});

// The percentage is divided by 100 before it is formatted: 72.4 becomes 0.724 and reads 72%.
test.each<[MeasureKey, number, string]>([
  ['load', 12.456, '12.46 kg'],
  ['distance', 5.2504, '5.25 km'],
  ['repetition', 12, '12 reps'],
  ['seriesCount', 3, '3 sets'],
  ['duration', 0.4, '1s'],
  ['pauseTimeSeries', 90, '1min 30s'],
  ['maxLoadPercent', 72.4, '72%'],
])('a %s of %d reads %s', (key, value, text) => {
  expect(buildDisplayLabel(value, data.TrainingReportFieldMap[key])).toBe(text);
});

test('a series shows its valid values, in the order of the measures', () => {
  // The load comes first although it is written last, and the repetition of 0 is dropped.
  expect(buildSeriesDisplayValue({ distance: 5.25, repetition: 0, load: 0.5 }, data)).toEqual([
    '0.5 kg',
    '5.25 km',
  ]);
  // The cast lets a string past the type check, since even a numeric string must not count.
  for (const load of [-1, Number.NaN, Infinity, null, '5' as never]) {
    expect(buildSeriesDisplayValue({ load }, data)).toEqual([]);
  }
  expect(buildSeriesDisplayValue(undefined, data)).toEqual([]);
});
