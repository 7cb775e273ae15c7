/*
 * Checks how articles and products are ordered, pinned ones first, how articles are grouped by
 * category, and how new ones are counted.
 */
import { expect, test } from 'vitest';
import { countPublishedSince, orderArticles } from '@/stores/content/blogApi';
import { orderProducts } from '@/stores/shop/shopProductApi';
import { groupByCategory } from './categories';

/**
 * 'new' has the earlier clock time, but its offset makes it 11:00 UTC, an hour after 'old'. It has
 * no category, so no group holds it, and the empty pinnedDate of 'old' counts as no pin.
 */
const articles = [
  { id: 'undated', category: 'Food', publishDate: null },
  { id: 'old', category: 'food', publishDate: '2030-05-01T10:00:00Z', pinnedDate: '' },
  { id: 'new', publishDate: '2030-05-01T09:00:00-02:00' },
  { id: 'first pin', category: 'Food', publishDate: '2030-04-02', pinnedDate: '2030-04-03' },
  { id: 'last pin', category: 'Club', publishDate: '2030-01-01', pinnedDate: '2030-04-04' },
];

test('the latest pin comes first, then the latest article, and the categories follow suit', () => {
  const ordered = orderArticles(articles);
  expect(ordered.map(({ id }) => id)).toEqual(['last pin', 'first pin', 'new', 'old', 'undated']);
  expect(groupByCategory(ordered).map(({ label, items }) => `${label} ${items.length}`)).toEqual([
    'Club 1',
    'Food 2',
    'food 1',
  ]);
});

test('an article of the very moment of the last visit, or without a date, is not new', () => {
  // Only 'new' counts: 'old' falls exactly on the limit.
  expect(countPublishedSince(articles, '2030-05-01T10:00:00.000Z')).toBe(1);
});

test('products that are not pinned go by name, whatever its accents, the nameless last', () => {
  const products = [null, 'gourde', 'Écharpe', 'Zip'].map((name) => ({
    id: `${name}`,
    ancestor: '',
    pictures: [],
    name,
    pinnedDate: name === 'Zip' ? '2030-01-01' : null,
  }));
  // By plain character codes 'Écharpe' would come after 'gourde'.
  expect(orderProducts(products).map(({ name }) => name)).toEqual([
    'Zip',
    'Écharpe',
    'gourde',
    null,
  ]);
});
