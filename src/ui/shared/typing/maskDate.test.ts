/*
 * Types dates key by key through `maskDate` and compares the text left at the end, for both orders
 * of day and month, and then pastes whole dates.
 */
import { expect, test } from 'vitest';
import { maskDate } from './maskDate';

const dayFirst = { dateFormat: 'DD/MM/YYYY', dateFormatSeparator: '/' };
const monthFirst = { dateFormat: 'MM/DD/YYYY', dateFormatSeparator: '/' };

const type = (keys: string, pattern = dayFirst) =>
  [...keys].reduce((text, key) => {
    // "<" deletes the last character. Each result is the next key's `before`, so "45" runs through
    // "04/" and "04/5" to "04/05/".
    const typed = key === '<' ? text.slice(0, -1) : text + key;
    return maskDate(typed, text, pattern);
  }, '');

test.each([
  ['1', '1'],
  ['4', '04/'],
  ['35', '31/'],
  ['00', '1'],
  ['1/', '1 /'],
  ['1/5', '1 /05/'],
  ['311', '31/1'],
  ['3113', '31/12/'],
  ['45', '04/05/'],
  ['451990', '04/05/1990'],
  ['450000', '04/05/1900'],
  ['45<', '04/05'],
  ['45<<', '04/0'],
  // a digit too many, or one typed where the separator has been deleted, changes nothing before it
  ['4519907', '04/05/1990'],
  ['45<1990', '04/05/1990'],
])('typing %s shows "%s"', (keys, shown) => {
  expect(type(keys)).toBe(shown);
});

test('the month comes first where the language has it so', () => {
  expect(type('1231', monthFirst)).toBe('12/31/');
});

test('a pasted date is taken whole', () => {
  expect(maskDate('12/05/1990', '', dayFirst)).toBe('12/05/1990');
  // Without separators the digits are split by the widths 2, 2 and 4.
  expect(maskDate('12051990', '', dayFirst)).toBe('12/05/1990');
});
