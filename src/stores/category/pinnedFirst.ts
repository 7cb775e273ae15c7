import { DateUtils } from '@/localization/DateUtils';

type Pinnable = { pinnedDate?: string | null };

/** Milliseconds since 1970; 0 for a missing or unreadable date, which then sorts last. */
export const instantOf = (date: string | null | undefined): number =>
  (date && DateUtils.date(date).valueOf()) || 0;

/** The pinned records, the latest pin first, and then the others in the order of `compare`. */
export function pinnedFirst<T extends Pinnable>(
  records: readonly T[],
  compare: (one: T, other: T) => number,
): T[] {
  const pinned = records.filter(({ pinnedDate }) => pinnedDate);
  const others = records.filter(({ pinnedDate }) => !pinnedDate);
  return [
    ...pinned.sort((one, other) => instantOf(other.pinnedDate) - instantOf(one.pinnedDate)),
    ...others.sort(compare),
  ];
}
