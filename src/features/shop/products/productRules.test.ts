/*
 * Pins down the bounds of the stock texts and the choice of featured products.
 */
import { expect, test } from 'vitest';
import { describeStock, getPinnedShopProduct } from './productRules';

// Bounds are inclusive: 1 of 10 is a share of 0.1 and still 'stock10'. A null quantity becomes
// NaN, which is below no bound.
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

test.each([
  [0, 'abcd'],
  [1, 'a'],
  [6, 'abcd'],
])('with %d pinned products the featured ones are %s', (pinned, ids) => {
  const products = [...'abcdefg'].map((id, place) => ({
    id,
    ancestor: id,
    pictures: [],
    pinnedDate: place < pinned ? '2030-01-01' : null,
  }));
  expect(getPinnedShopProduct(products).map(({ id }) => id)).toEqual([...ids]);
});
