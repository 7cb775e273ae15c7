/*
 * Checks which measure is charted and which sets fall inside the window.
 */
import { inTimeZone } from '@test/inTimeZone';
import { expect, test } from 'vitest';
import type { MeasureValues } from '@/stores/reference/trainingData';
import { getChartedMeasure, getChartPoints } from './exerciseProgress';

const set = (reportDate: string, format: MeasureValues) => ({ id: reportDate, reportDate, format });

// The load of 0 is passed over, so repetition is charted. The older set has none and counts as 0,
// and the points run from old to new.
test('the chart follows the first measure of the newest set, and shows others at 0', () => {
  const sets = [
    set('2020-01-15T18:00', { load: 0, repetition: 12 }),
    set('2020-01-15T09:00', { load: 40 }),
  ];
  expect(getChartedMeasure([])).toBe('load');
  expect(getChartPoints(sets, getChartedMeasure(sets), 7, 'DD/MM')).toEqual([
    { label: '15/01', value: 0 },
    { label: '15/01', value: 12 },
  ]);
});

// Seven local days before 10:00 on 1 April is 10:00 on 25 March, only 167 hours earlier. The set
// at exactly that time is out, the one a minute later is in.
test('the window counts local days back from the newest set, also across a change of the clocks', async () => {
  await inTimeZone('Europe/Paris');
  const sets = [
    set('2026-04-01T10:00:00+02:00', { load: 3 }),
    set('2026-03-25T10:01:00+01:00', { load: 2 }),
    set('2026-03-25T10:00:00+01:00', { load: 1 }),
  ];
  const valuesIn = (days: number) =>
    getChartPoints(sets, 'load', days, 'dd').map(({ value }) => value);
  expect(valuesIn(7)).toEqual([2, 3]);
  expect(valuesIn(30)).toEqual([1, 2, 3]);
});
