/*
 * Checks which points of a series carry a label and which round ticks enclose a set of values.
 */
import { expect, test } from 'vitest';
import { isLabelShown, wholeTicks } from './lineChartScale';

test.each([
  [1, [0]],
  [5, [0, 1, 2, 3, 4]],
  [6, [0, 2, 4]],
  [12, [0, 3, 6, 9]],
  [21, [0, 4, 8, 12, 16]],
  [365, [0, 61, 122, 183, 244, 305]],
])('of %i points a few carry their label', (total, shown) => {
  const places = Array.from({ length: total }, (_, place) => place);
  expect(places.filter((place) => isLabelShown(place, total))).toEqual(shown);
});

// From 62.5 to 80 a quarter of the span is 4.375, which is raised to a step of 5; the ends then
// round outwards to 60 and 80.
test.each([
  [
    [62.5, 80, 71],
    [60, 65, 70, 75, 80],
  ],
  [
    [0.2, 0.7],
    [0, 1],
  ],
  [
    [3, 1203],
    [0, 500, 1000, 1500],
  ],
  [
    [-3, 2],
    [-4, -2, 0, 2],
  ],
  [
    [50, 50],
    [49, 50, 51],
  ],
  [
    [0, 0],
    [0, 1],
  ],
])('the scale of %j is round and holds them all', (values, ticks) => {
  expect(wholeTicks(values)).toEqual(ticks);
});
