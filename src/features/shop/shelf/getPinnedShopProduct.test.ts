/*
 * Checks that pinned products are cut to four, that a single one isn't filled up with others, and
 * that without any the first four stand in.
 */
import { expect, test } from 'vitest';
import { getPinnedShopProduct } from './getPinnedShopProduct';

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
