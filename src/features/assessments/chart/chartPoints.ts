import { DateUtils } from '@/localization/DateUtils';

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
