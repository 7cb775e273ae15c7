/*
 * Pins down how raw analyser fields become figures, how ids become dates, and how bars and legends
 * are calculated. The tests call the pure functions directly and need no rendering.
 */
import { expect, test } from 'vitest';
import { formatReportDate, parseUserReport } from './parseUserReport';
import { barGeometry, withPercentages } from './reportGeometry';

test('numbers may come as texts, a missing share is 0, and a bar needs both of its bounds', () => {
  const { composition, massBars } = parseUserReport({
    ...{ WT: '80', WT_MIN: 55, TBW: 40, PROTEIN: null },
    ...{ BFM: 20, PBFM_MIN: '9.5', PBFM_MAX: 18 },
  });
  // Shares are parts of the weight of 80: water is 40 / 80 = 0.5 and fat 20 / 80 = 0.25, while the
  // null protein and the absent mineral give 0.
  expect(composition?.shares.map(({ total }) => total)).toEqual([0.5, 0, 0, 0.25]);
  // The weight has a lower bound but no `WT_MAX`, so fat is the one bar left.
  expect(massBars).toEqual([
    { label: 'fat', unit: 'kg', value: 20, lowerNumber: 9.5, upperNumber: 18 },
  ]);
});

test('there is no pie without a weight, and no figure without a segment', () => {
  const analysis = parseUserReport({ WT: 0, TBW: 40, LRA: 0, PILT: '', FLA: 0, PFLA: 112 });
  expect(analysis.composition).toBeUndefined();
  expect(analysis.leanSegments).toBeUndefined();
  expect(analysis.fatSegments).toMatchObject({ leftArm: { value: 0, percent: 112 }, trunk: {} });
});

test('only an id that is a real moment has a date', () => {
  expect(formatReportDate('20260303181500')).toContain('2026');
  expect(['20261303181500', 'scan-7'].map(formatReportDate)).toEqual([undefined, undefined]);
});

test.each([
  [65, 75, 108.4, 68.4],
  [90, 75, 219.4, 179.4],
  [120, 75, 280, 240],
  [30, 75, 0, 5],
  [55, 55, 108.4, 68.4],
  [56, 55, 280, 240],
])(
  '%d on a bar from 55 to %d keeps its marker in the drawing',
  (value, upperNumber, marker, label) => {
    // At a width of 296 the normal range starts at 74 and is 88.8 wide. A value of 65 lies halfway
    // from 55 to 75, so the marker is at 74 + 44.4 - 10 = 108.4 and the label 40 before it.
    const { markerX, labelX } = barGeometry(296, { value, lowerNumber: 55, upperNumber });
    expect([markerX, labelX]).toEqual([expect.closeTo(marker), expect.closeTo(label)]);
  },
);

test.each([
  [
    [0.55, 0.15, 0.05, 0.25],
    ['55.0', '25.0', '15.0', '5.0'],
  ],
  [
    [0.3, 0.5],
    ['62.5', '37.5'],
  ],
  [
    [0.0015, 0.9985],
    ['99.9', '0.2'],
  ],
  [
    [0, 0],
    ['0.0', '0.0'],
  ],
])('the legend of %j lists percentages, the largest first', (totals, percentages) => {
  const items = withPercentages(
    totals.map((total) => ({ total })),
    'total',
  );
  expect(items.map(({ percentage }) => percentage)).toEqual(percentages);
});
