import { DateUtils } from '@/localization/DateUtils';
import { wholeTicks } from '@/ui/pvl/charts/lineChartScale';

export type ChartPoint = {
  id: string;
  /** In ms since 1970. */
  date: number;
  /** The local day, "YYYY-MM-DD". */
  label: string;
  value: number;
};

export const zoomDays = { week: 7, month: 30, trimester: 90, year: 365 };
export const zoomDaysChoice = Object.values(zoomDays);
export const noDot = -1;

const xLabelMaxDisplayedNumber = 9;
const dayPattern = 'YYYY-MM-DD';

export const toChartPoint = (id: string, date: number, value: number): ChartPoint => ({
  id,
  date,
  label: DateUtils.format(date, dayPattern),
  value,
});

/** The points with one more, or with the one of its id replaced. Oldest first. */
export const withPoint = (points: ChartPoint[], point: ChartPoint): ChartPoint[] =>
  (points.some(({ id }) => id === point.id)
    ? points.map((other) => (other.id === point.id ? point : other))
    : [...points, point]
  ).sort((one, other) => one.date - other.date);

const formatDisplayLabel = (day: string) => `${day.slice(-2)}/${day.slice(-5, -3)}`;

/** The points of the newest one's day and of so many days before it, labelled "DD/MM". */
export function pointsInWindow(points: ChartPoint[], days: number): ChartPoint[] {
  const newest = points.at(-1);
  if (!newest) return [];
  const firstDay = DateUtils.date(newest.label).subtract(days, 'day').format(dayPattern);
  return points
    .filter(({ label }) => label >= firstDay)
    .map((point) => ({ ...point, label: formatDisplayLabel(point.label) }));
}

/** Every how many points the axis has room for a label. */
export const labelStep = (count: number): number =>
  Math.floor(count / (xLabelMaxDisplayedNumber + 1)) + 1;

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
