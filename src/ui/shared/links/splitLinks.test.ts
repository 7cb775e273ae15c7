/*
 * Checks that addresses come out without the marks around them, and that the joined pieces give
 * back the text unchanged.
 */
import { expect, test } from 'vitest';
import { splitLinks } from './splitLinks';

test.each([
  ['Book on https://club.example/plan?day=2#yoga.', ['https://club.example/plan?day=2#yoga']],
  ['(see www.club.example), or call', ['https://www.club.example']],
  [
    'https://club.example/a_(b)! http://two.example',
    ['https://club.example/a_(b)', 'http://two.example'],
  ],
  ['<https://club.example/é>', ['https://club.example/é']],
  ['At 10h.Bring water: javascript:alert(1)', []],
  ['', []],
  [`www.club.example${'.'.repeat(20_000)}`, ['https://www.club.example']],
])('finds the web addresses of "%.60s"', (text, addresses) => {
  const pieces = splitLinks(text);
  expect(pieces.flatMap(({ address }) => address ?? [])).toEqual(addresses);
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
});
