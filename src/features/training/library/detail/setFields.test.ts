/*
 * Checks which measures the editor offers for a new or an existing set, and what is saved after an
 * edit.
 */
import { expect, test } from 'vitest';
import { getFieldsToAdd, getFieldsToEdit, withEditedValues } from './setFields';

const reportFields = { duration: true, distance: true };
/**
 * Repetition stands first here but load is expected first: the order comes from getLoggedMeasures,
 * not from the plan.
 */
const planned = { reportFields, seriesFormats: [{ repetition: 15, load: 20 }, { load: 25 }] };

// A load of 0 doesn't count as logged. In the second row it leaves the newest set without
// measures, so the plan's first set steps in, with 20 and not 25.
test.each([
  ['the newest set', { repetition: 8, load: 0 }, planned, { repetition: 8 }],
  ['the first planned set', { load: 0 }, planned, { load: 20, repetition: 15 }],
  ['the defaults', undefined, { reportFields }, { duration: undefined, distance: undefined }],
  ['nothing', undefined, {}, {}],
])('a new set starts from %s', (_, newest, exercise, values) => {
  const fields = getFieldsToAdd(newest, exercise);
  expect(fields.map(({ key, value }) => [key, value])).toEqual(Object.entries(values));
});

test('a set without values is edited with the planned measures, but not their values', () => {
  // toEqual ignores undefined properties, so these fields do have a `value` key, but nothing in
  // it.
  expect(getFieldsToEdit({}, planned)).toEqual([{ key: 'load' }, { key: 'repetition' }]);
});

test('an edited set keeps its count and pauses, and loses the measures that were turned off', () => {
  const format = { load: 40, repetition: 8, seriesCount: 3, pauseTimeSeries: 90 };
  // The strict comparison would also fail on a repetition left behind as undefined.
  expect(withEditedValues(format, { load: 45 })).toStrictEqual({
    load: 45,
    seriesCount: 3,
    pauseTimeSeries: 90,
  });
});
