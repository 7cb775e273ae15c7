/*
 * Checks the path strings that pieSlices builds, and its results for values that give no path.
 */
import { expect, test } from 'vitest';
import { pieSlices } from './pieSlices';

const disc = { cx: 50, cy: 50, r: 40 };

test('slices follow one another counter-clockwise from the right, the large one by the long way', () => {
  const [quarter, rest] = pieSlices([1, 3], disc);
  // Sine and cosine can leave a tiny remainder, so the patterns accept digits after 50.0.
  expect(quarter).toMatch(/^M 50 50 L 90 50 A 40 40 0 0 0 50(\.0+\d*)? 10 Z$/);
  // A share of 0.75 is more than half, which sets the large-arc flag to 1.
  expect(rest).toMatch(/^M 50 50 L 50(\.0+\d*)? 10 A 40 40 0 1 0 90 50(\.0+\d*)? Z$/);
});

test.each([
  [
    [0, 7, 0],
    [undefined, 'disc', undefined],
  ],
  [
    [0, 0],
    [undefined, undefined],
  ],
  [
    [Number.NaN, -2, 5],
    [undefined, undefined, 'disc'],
  ],
  [[], []],
])(
  'of %j a slice with everything is the disc, one with nothing is left out',
  (values, outlines) => {
    expect(pieSlices(values, disc)).toEqual(outlines);
  },
);
