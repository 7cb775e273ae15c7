/*
 * Follows a set through its editing: a draft is opened from stored fields, its measures are
 * toggled or given a value, and the values that count as logged are read back. The last two tables
 * check how stored seconds become a stepper's number and unit, and how they are turned back.
 */
import { expect, test } from 'vitest';
import { getTrainingData } from '@/stores/reference/trainingData';
import {
  fromStepper,
  getLoggedValues,
  startDraft,
  toggleMeasure,
  toStepper,
  withValue,
} from './setDraft';

const measures = getTrainingData().TrainingSeriesFieldMap;

// The text '12.5' is parsed, the null load falls back to its default of 5, and the duration of 0
// is shown but not logged.
test('the editor opens with the series measures among the fields, in their order', () => {
  const fields = [
    { key: 'id', value: '7' },
    { key: 'repetition', value: '12.5' },
    { key: 'pauseTimeSeries', value: 60 },
    { key: 'load', value: null },
    { key: 'duration', value: 0 },
  ];
  const draft = startDraft(fields, measures);
  expect(draft.shown).toEqual(['repetition', 'load', 'duration']);
  expect(getLoggedValues(draft)).toEqual({ repetition: 12.5, load: 5 });
});

test('a measure that is turned off and on comes back at 5', () => {
  const off = toggleMeasure(startDraft([{ key: 'load', value: 80 }], measures), 'load', measures);
  expect(off.shown).toEqual([]);
  expect(getLoggedValues(toggleMeasure(off, 'load', measures))).toEqual({ load: 5 });
});

// Setting load to 0 leaves it shown until a toggle rebuilds the shown list from the valid values.
// Load then comes back ahead of distance, because that list follows the fixed key order and not
// the order of presses.
test('a measure at 0 is hidden by the next toggle, and one press brings it back', () => {
  const atZero = withValue(startDraft([{ key: 'load', value: 80 }], measures), 'load', 0);
  const hidden = toggleMeasure(atZero, 'distance', measures);
  expect(hidden.shown).toEqual(['distance']);
  expect(toggleMeasure(hidden, 'load', measures)).toEqual({
    shown: ['load', 'distance'],
    values: { load: 5, distance: 5 },
  });
});

const { load, duration } = getTrainingData({
  reportFieldsLoad: { label: 'Load', unit: 'kg' },
  reportFieldsDuration: {
    label: 'Duration',
    unit: 's',
    unitOptions: {
      second: { label: 'Second', unitLabel: 's' },
      minute: { label: 'Minute', unitLabel: 'min' },
    },
  },
}).TrainingSeriesFieldMap;

test.each([
  [120, duration, { number: 2, unit: 'min' }],
  [90, duration, { number: 90, unit: 's' }],
  [0, duration, { number: 0, unit: 's' }],
  [120, load, { number: 120, unit: 'kg' }],
])('only a duration of whole minutes opens in minutes: %d', (value, measure, shown) => {
  expect(toStepper(value, measure)).toEqual(shown);
});

// 2000 minutes are 120000 seconds and are cut to the greatest duration, 86400. A number entered in
// seconds is returned as it is.
test.each([
  [90, 's', 90],
  [90, 'min', 5400],
  [4.1, 'min', 246],
  [2000, 'min', 86_400],
])('%d %s is stored as %d seconds', (number, unit, seconds) => {
  expect(fromStepper(number, unit, duration)).toBe(seconds);
});
