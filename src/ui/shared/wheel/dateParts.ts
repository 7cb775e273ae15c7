export type DateMode = 'date' | 'time' | 'datetime';
export type DatePart = 'year' | 'month' | 'day' | 'hour' | 'minute';
export type DateBounds = { minimum?: Date; maximum?: Date };

/** From the most to the least weighty, as a bound has to be compared. */
const parts: readonly DatePart[] = ['year', 'month', 'day', 'hour', 'minute'];

/** The wheels of each mode, from left to right. */
export const partsOfMode: Record<DateMode, readonly DatePart[]> = {
  date: ['day', 'month', 'year'],
  time: ['hour', 'minute'],
  datetime: ['day', 'month', 'year', 'hour', 'minute'],
};

export function getPart(date: Date, part: DatePart): number {
  if (part === 'year') return date.getFullYear();
  if (part === 'month') return date.getMonth();
  if (part === 'day') return date.getDate();
  return part === 'hour' ? date.getHours() : date.getMinutes();
}

const daysInMonth = (year: number, month: number) => new Date(year, month + 1, 0).getDate();

function widestRange(date: Date, part: DatePart): [number, number] {
  if (part === 'year') return [1900, 2100];
  if (part === 'month') return [0, 11];
  if (part === 'day') return [1, daysInMonth(date.getFullYear(), date.getMonth())];
  return part === 'hour' ? [0, 23] : [0, 59];
}

/** The first and the last value that a part may take while the weightier ones stay. */
export function rangeOf(date: Date, part: DatePart, { minimum, maximum }: DateBounds) {
  const weightier = parts.slice(0, parts.indexOf(part));
  const touches = (bound?: Date): bound is Date =>
    bound !== undefined &&
    weightier.every((other) => getPart(date, other) === getPart(bound, other));
  const [first, last] = widestRange(date, part);
  return {
    first: touches(minimum) ? getPart(minimum, part) : first,
    last: touches(maximum) ? getPart(maximum, part) : last,
  };
}

export function keepWithin(date: Date, { minimum, maximum }: DateBounds): Date {
  if (minimum && date < minimum) return minimum;
  return maximum && date > maximum ? maximum : date;
}

function setPart(date: Date, part: DatePart, value: number): Date {
  if (getPart(date, part) === value) return date;
  const changed = new Date(date);
  if (part === 'hour') changed.setHours(value);
  else if (part === 'minute') changed.setMinutes(value);
  else {
    const year = part === 'year' ? value : date.getFullYear();
    const month = part === 'month' ? value : date.getMonth();
    const day = part === 'day' ? value : Math.min(date.getDate(), daysInMonth(year, month));
    changed.setFullYear(year, month, day);
  }
  return changed;
}

/**
 * The date with one part changed. The others stay, down to the time of day, but for a day that the
 * month doesn't have and for what would lie out of bounds.
 */
export function withPart(date: Date, part: DatePart, value: number, bounds: DateBounds): Date {
  // Each part by itself: a wheel whose value is still allowed goes on showing it.
  const fitting = parts.reduce(
    (before, other) => {
      const { first, last } = rangeOf(before, other, bounds);
      return setPart(before, other, Math.min(Math.max(getPart(before, other), first), last));
    },
    setPart(date, part, value),
  );
  return keepWithin(fitting, bounds);
}
