/*
 * Checks the stock texts at their inclusive bounds, and that an unknown quantity or a threshold of
 * 0 counts as enough.
 */
import { expect, test } from 'vitest';
import { describeStock } from './stock';

test.each([
  [-1, 10, 'stock00'],
  [0, 10, 'stock00'],
  [1, 10, 'stock10'],
  [2.5, 10, 'stock25'],
  [3, 10, 'stockCorrect'],
  [0, 0, 'stockCorrect'],
  [null, 10, 'stockCorrect'],
])('%s of %s is %s', (quantity, quantityThreshold, text) => {
  expect(describeStock({ quantity, quantityThreshold }).text).toBe(text);
});
