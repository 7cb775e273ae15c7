/*
 * Checks the arithmetic behind the chart without drawing it: the period window, inserting by date,
 * thinning of labels, and the geometry of dots and press columns. The points are made from local
 * dates, and the layouts use a fixed size of 360 by 400.
 */
import { expect, test } from 'vitest';
import {
  chartLayout,
  columnOf,
  labelStep,
  pointsInWindow,
  toChartPoint,
  withPoint,
} from './measurementPoints';

/**
 * The month index 2 is March. Id and value follow from the day: day 3 gives "point-3" and 63.
 */
const inMarch = (day: number, hour = 12) =>
  toChartPoint(`point-${day}`, new Date(2020, 2, day, hour).getTime(), 60 + day);

// Seven days before 11 March is 4 March, so midnight of the 4th is in and 23:00 on the 3rd is out,
// whatever the newest point's hour.
test('a window holds the day of the newest point and so many whole days before it', () => {
  const points = [inMarch(3, 23), inMarch(4, 0), inMarch(9), inMarch(11, 23)];
  expect(pointsInWindow(points, 7).map(({ label }) => label)).toEqual(['04/03', '09/03', '11/03']);
  expect(pointsInWindow(points, 30)).toHaveLength(4);
  expect(pointsInWindow([], 7)).toEqual([]);
});

test('a point that gets another date moves, and a new one takes its place by date', () => {
  const points = [inMarch(3), inMarch(9)];
  const idsWith = (point: (typeof points)[0]) => withPoint(points, point).map(({ id }) => id);
  expect(idsWith({ ...inMarch(20), id: 'point-3' })).toEqual(['point-9', 'point-3']);
  expect(idsWith(inMarch(5))).toEqual(['point-3', 'point-5', 'point-9']);
});

// 100 points get a step of 11, which labels indexes 0 to 99 in ten places.
test('the axis never has more than ten labels', () => {
  expect([9, 10, 25, 100].map(labelStep)).toEqual([1, 2, 3, 11]);
});

test.each([
  ['one point', [72.5]],
  ['a zero', [0]],
  ['equal values', [64.1, 64.1, 64.1]],
  ['values a gram apart', [64.001, 64.002]],
  ['the two bounds', [0, 1000]],
  ['1,000 points', Array.from({ length: 1000 }, (_, day) => 70 + Math.sin(day))],
])('with %s every dot lies within the plot', (_, values) => {
  const { dots, ticks, left, right, top, bottom } = chartLayout(values, {
    width: 360,
    height: 400,
  });
  // The margin absorbs rounding errors. NaN fails both comparisons, so a broken position is
  // filtered out and shows up in the count.
  const isWithin = (value: number, min: number, max: number) =>
    value > min - 0.01 && value < max + 0.01;
  expect(
    dots.filter(([x, y]) => isWithin(x, left, right) && isWithin(y, top, bottom)),
  ).toHaveLength(values.length);
  // The scale divides by the distance from the lowest to the highest tick, so equal values need
  // two ticks as well.
  expect(ticks.length).toBeGreaterThan(1);
  expect(ticks[0]?.value).toBeGreaterThanOrEqual(0);
});

// Equal values suffice, as only the horizontal position matters. One dot meets the widest column
// of 64; 120 dots have a step of about 2.15, just above the narrowest.
test.each([1, 8, 55, 120])('among %i dots a press on one selects that one alone', (count) => {
  const layout = chartLayout(Array(count).fill(64), { width: 360, height: 400 });
  const columns = layout.dots.map((_, index) => columnOf(layout, index));
  const pressed = layout.dots.map(([x]) =>
    columns.flatMap(({ left, width }, index) => (x >= left && x <= left + width ? index : [])),
  );
  expect(pressed).toEqual(layout.dots.map((_, index) => [index]));
});
