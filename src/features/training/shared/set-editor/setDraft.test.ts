/*
 * Follows a draft from the fields of a set through toggles and edits to the values that are
 * logged.
 */
import { expect, test } from 'vitest';
import { getTrainingData } from '@/stores/reference/trainingData';
import { getLoggedValues, startDraft, toggleMeasure, withValue } from './setDraft';

const measures = getTrainingData().TrainingSeriesFieldMap;

test('the editor opens with the series measures among the fields, in their order', () => {
  const fields = [
    { key: 'id', value: '7' },
    { key: 'repetition', value: '12.5' },
    { key: 'pauseTimeSeries', value: 60 },
    { key: 'load', value: null },
    { key: 'duration', value: 0 },
  ];
  // The keys `id` and `pauseTimeSeries` are dropped, the text '12.5' becomes a number and the null
  // load starts at 5. Duration keeps its 0, so it is shown but not logged.
  const draft = startDraft(fields, measures);
  expect(draft.shown).toEqual(['repetition', 'load', 'duration']);
  expect(getLoggedValues(draft)).toEqual({ repetition: 12.5, load: 5 });
});

test('a measure that is turned off and on comes back at 5', () => {
  const off = toggleMeasure(startDraft([{ key: 'load', value: 80 }], measures), 'load', measures);
  expect(off.shown).toEqual([]);
  expect(getLoggedValues(toggleMeasure(off, 'load', measures))).toEqual({ load: 5 });
});

// Toggling distance also removes load, which stands at 0. Load then returns ahead of distance
// although it was pressed later.
test('a measure at 0 is hidden by the next toggle, and one press brings it back', () => {
  const atZero = withValue(startDraft([{ key: 'load', value: 80 }], measures), 'load', 0);
  const hidden = toggleMeasure(atZero, 'distance', measures);
  expect(hidden.shown).toEqual(['distance']);
  expect(toggleMeasure(hidden, 'load', measures)).toEqual({
    shown: ['load', 'distance'],
    values: { load: 5, distance: 5 },
  });
});
