/*
 * Runs the cart functions on plain data: a towel line of 2 units at 1990 and a bar line of 1 unit
 * at 500. A line and a product belong together by `ancestor`, while `id` tells one version from
 * another, which is why the big towel has a new id but the old ancestor. The cases go from editing
 * the cart, through reading a stored one, to comparing it with products.
 */
import { expect, test } from 'vitest';
import {
  canOrder,
  findUpdates,
  readCart,
  sumPrices,
  toDisplayLines,
  withNewVersion,
  withProduct,
  withQuantity,
} from './cartLines';

const towel = { id: 'towel-1', ancestor: 'towel', name: 'Towel', price: 1990, number: 2 };
const bar = { id: 'bar-1', ancestor: 'bar', name: 'Bar', price: 500, number: 1 };
/**
 * Drops `number`, which belongs to a line and not to a product. `fields` is spread last, so it can
 * replace what came from the line.
 */
const productOf = ({ number, ...line }: typeof towel, fields: object = {}) => ({
  ...line,
  pictures: ['picture'],
  ...fields,
});
const bigTowel = productOf(towel, { id: 'towel-2', name: 'Big towel', price: 2200 });

test('a product is added once, but a new version of it gets its own line', () => {
  expect(withProduct([towel], productOf(towel), 1)).toEqual([towel]);
  expect(withProduct([towel], bigTowel, 1)).toEqual([
    towel,
    { id: 'towel-2', ancestor: 'towel', name: 'Big towel', price: 2200, number: 1 },
  ]);
});

test.each([
  [3, [{ ...towel, number: 3 }, bar]],
  [0, [bar]],
  [Number.NaN, [bar]],
])('a quantity of %d', (number, cart) => {
  expect(withQuantity([towel, bar], towel.id, number)).toEqual(cart);
});

test('two versions of a product become one line, at the place of the first', () => {
  const newLine = { ...towel, id: 'towel-2', name: 'Big towel', price: 2200 };
  const merged = [{ ...newLine, number: 3 }, bar];
  const one = { ...newLine, number: 1 };
  // The units add up, 2 + 1 = 3, whichever version comes first in the cart.
  expect(withNewVersion([towel, bar, one], towel.id, bigTowel)).toEqual(merged);
  expect(withNewVersion([one, bar, towel], towel.id, bigTowel)).toEqual(merged);
  expect(withNewVersion([towel, bar], towel.id, bigTowel)).toEqual([newLine, bar]);
});

// One bad line empties the whole cart: the valid towel is lost with the bar whose price is a
// string.
test.each([
  [null],
  ['cart'],
  [{}],
  [[null]],
  [[towel, { ...bar, price: '5' }]],
  [[{ ...bar, number: 0 }]],
])('a stored %j is an empty cart', (stored) => expect(readCart(stored)).toEqual([]));

test('a line is outdated by a new id or another price of the first product of its lineage', () => {
  const dearBar = productOf(bar, { price: 600 });
  expect(findUpdates([towel, bar], [dearBar, bigTowel, productOf(towel)])).toEqual([
    { line: towel, product: bigTowel },
    { line: bar, product: dearBar },
  ]);
  // The same towel now comes first and hides the big one, and a bar without a product gives no
  // update.
  expect(findUpdates([towel, bar], [productOf(towel), bigTowel])).toEqual([]);
});

// The full total is 2 × 1990 + 500 = 4480. A deleted towel counts at price 0, which leaves 500.
test.each([
  ['is as it was', [productOf(towel)], 4480, true],
  ['is deleted', [], 500, false],
  ['has just enough', [productOf(towel, { quantity: 2, quantityThreshold: 5 })], 4480, true],
  ['is short', [productOf(towel, { quantity: 1, quantityThreshold: 5 })], 4480, false],
  ['is not counted', [productOf(towel, { quantity: 1, quantityThreshold: 0 })], 4480, true],
])('total and ordering when the towel %s', (_, products, total, isOrderable) => {
  const lines = toDisplayLines([towel, bar], [...products, productOf(bar)]);
  expect([sumPrices(lines), canOrder(lines)]).toEqual([total, isOrderable]);
});
