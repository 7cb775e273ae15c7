/*
 * Checks where the two corners of a mask start, for each side and with insets or a cropped width,
 * on an area of 360 by 8.
 */
import { expect, test } from 'vitest';
import { type MaskShape, maskPath } from './maskPath';

// With a left inset of 16 and a crop of 100, the right corner lies at 16 + 100 = 116.
test.each<[Partial<MaskShape>, string[]]>([
  [{}, ['0 0', '360 0']],
  [{ padding: [16, 16] }, ['16 0', '344 0']],
  [{ padding: [16], cropWidth: 100 }, ['16 0', '116 0']],
  [{ orientation: 'bottom', padding: [10, 30] }, ['10 8', '330 8']],
  [{ orientation: 'right', padding: [10, 30] }, ['330 0', '330 8']],
  [{ orientation: 'left' }, ['0 0', '0 8']],
])('a mask with %j has its corners at %j', (shape, corners) => {
  const path = maskPath(
    { orientation: 'top', radius: 8, padding: [], ...shape },
    { width: 360, height: 8 },
  );
  // Each corner is its own subpath, so the numbers after each M are its point.
  expect(path.match(/(?<=M)\d+ \d+/g)).toEqual(corners);
});
