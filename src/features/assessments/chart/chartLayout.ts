import { wholeTicks } from '@/ui/pvl/charts/lineChartScale';

export type Size = { width: number; height: number };

const margin = { top: 16, right: 52, bottom: 52, left: 52 };

/** Positions of the values and the y axis lines. Points are evenly spaced, whatever the date. */
export function chartLayout(values: number[], { width, height }: Size) {
  const left = margin.left;
  const right = Math.max(left, width - margin.right);
  const top = margin.top;
  const bottom = Math.max(top, height - margin.bottom);

  // In tenths: a week's weights often lie within one kilogram.
  const ticks = wholeTicks(values.map((value) => Math.round(value * 10_000) / 1000));
  const low = (ticks[0] ?? 0) / 10;
  const high = (ticks.at(-1) ?? 1) / 10;
  const yOf = (value: number) => bottom - ((value - low) / (high - low)) * (bottom - top);

  const isSingle = values.length === 1;
  const step = (right - left) / Math.max(values.length - 1, 1);
  const xOf = (index: number) => left + (isSingle ? step / 2 : index * step);

  return {
    left,
    right,
    top,
    bottom,
    step,
    dots: values.map((value, index): [x: number, y: number] => [xOf(index), yOf(value)]),
    ticks: ticks.map((tenths) => ({ value: tenths / 10, y: yOf(tenths / 10) })),
  };
}

export type ChartLayout = ReturnType<typeof chartLayout>;

/** A screen reader skips a view that rounds to no width. */
const narrowestColumn = 2;
const widestColumn = 64;

/** Where a press selects a dot. A wider column would take the presses of its neighbour. */
export function columnOf({ dots, step, top, bottom }: ChartLayout, index: number) {
  const [x] = dots[index] ?? [0];
  const width = Math.min(Math.max(step, narrowestColumn), widestColumn);
  return { left: x - width / 2, width, height: bottom + top };
}
