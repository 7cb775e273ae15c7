import { expect, test } from 'vitest';
import { heldOrientation } from './heldOrientation';

test.each([
  ['upright', 0.1, 0.8, 'PORTRAIT'],
  ['on its left edge', 0.9, 0.2, 'LANDSCAPE-LEFT'],
  ['on its right edge', -0.9, -0.1, 'LANDSCAPE-RIGHT'],
  ['on its head', 0, -1, 'PORTRAIT-UPSIDEDOWN'],
  ['on a table', 0.2, 0.01, undefined],
  ['half turned', 0.75, 0.65, undefined],
])('a phone %s', (_pose, x, y, orientation) => {
  expect(heldOrientation({ x, y })).toBe(orientation);
});
