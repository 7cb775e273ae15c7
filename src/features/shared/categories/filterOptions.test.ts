/*
 * Checks the search and the ticking of options as plain functions, without drawing a list.
 */
import { expect, test } from 'vitest';
import { searchOptions, toggleOption } from './filterOptions';

test('a search ignores the case but not accents, and sorts unless the order is kept', () => {
  const options = ['Zen', 'Événements', 'Entraînement', 'Été'].map((name) => ({ name }));
  const find = (keepsOrder: boolean) =>
    searchOptions(options, 'EN', keepsOrder).map(({ name }) => name);
  // "Été" has no "en" and drops out. An accent weighs less than a letter, so "Ent" sorts before
  // "Évé".
  expect(find(false)).toEqual(['Entraînement', 'Événements', 'Zen']);
  expect(find(true)).toEqual(['Zen', 'Événements', 'Entraînement']);
});

test('at the limit an option can be taken away but not added', () => {
  expect(toggleOption([1, 2], 3, 2)).toEqual([1, 2]);
  expect(toggleOption([1, 2], 1, 2)).toEqual([2]);
});
