/*
 * Pins the results of the text helpers with fixed inputs, covering surplus values, empty and
 * missing names, accents and over-long numbers.
 */
import { expect, test } from 'vitest';
import { hashNumber } from './hashNumber';
import { capitalizeAllWords, compareOrder, fillString, hasMatch, padLeft } from './textFunctions';

// Splitting '§ on §' gives '', ' on ' and '', so a third value lands behind the last segment: '1
// on 23'.
test.each([
  ['§/§', [3, 10], '3/10'],
  ['§/§', 3, '3/'],
  ['§ on §', [1, null], '1 on '],
  ['Done', 4, 'Done4'],
  ['Delete the set', '', 'Delete the set'],
  ['§ on §', [1, 2, 3], '1 on 23'],
])('the marks of "%s" are filled with %j', (text, values, filled) => {
  expect(fillString(text, values)).toBe(filled);
});

test('names sort without regard to case and accents, empty ones and missing ones last', () => {
  const names = [null, ' ', 'zoé', 'Éric', undefined, 'bob', 'eric', 'Álvaro'];
  // 'Éric' and 'eric' compare as equal, so the stable sort keeps their input order. `toSorted`
  // puts undefined last without asking the comparer.
  expect(names.toSorted(compareOrder)).toEqual([
    'Álvaro',
    'bob',
    'Éric',
    'eric',
    'zoé',
    ' ',
    null,
    undefined,
  ]);
  expect([compareOrder('', ' '), compareOrder(null, 3)]).toEqual([0, 0]);
});

test('a search finds names however they are written', () => {
  expect(hasMatch('ELEVE', 'Séance élevée')).toBe(true);
  expect(hasMatch('', 'Yoga')).toBe(true);
  expect(hasMatch('yoga', 'Yog')).toBe(false);
});

test('words are capitalised and numbers filled up', () => {
  expect(capitalizeAllWords('JEAN-PIERRE dupont')).toBe('Jean-pierre Dupont');
  // A width of 2 for 123 gives a count of -1, which is raised to 0, so digits are never cut.
  expect([padLeft('0', 7, 2), padLeft('0', 123, 2), padLeft('ab', 1, 3)]).toEqual([
    '07',
    '123',
    'abab1',
  ]);
});

test('a text gives the same number on every device', () => {
  expect(hashNumber('abc')).toBe(195536357 / 2 ** 31);
});
