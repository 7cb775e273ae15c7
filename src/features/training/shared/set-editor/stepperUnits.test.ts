/*
 * Checks the conversion between stored seconds and the number and unit on a stepper, in both
 * directions.
 */
import { expect, test } from 'vitest';
import { getTrainingData } from '@/stores/reference/trainingData';
import { fromStepper, toStepper } from './stepperUnits';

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

// 120 divides by 60 and opens as 2 min, while 90 leaves 30 and stays in seconds. Load has no
// minute option, so its 120 is untouched.
test.each([
  [120, duration, { number: 2, unit: 'min' }],
  [90, duration, { number: 90, unit: 's' }],
  [0, duration, { number: 0, unit: 's' }],
  [120, load, { number: 120, unit: 'kg' }],
])('only a duration of whole minutes opens in minutes: %d', (value, measure, shown) => {
  expect(toStepper(value, measure)).toEqual(shown);
});

// 2000 min would be 120,000 seconds and is cut to the measure's maximum.
test.each([
  [90, 's', 90],
  [90, 'min', 5400],
  [4.1, 'min', 246],
  [2000, 'min', 86_400],
])('%d %s is stored as %d seconds', (number, unit, seconds) => {
  expect(fromStepper(number, unit, duration)).toBe(seconds);
});
