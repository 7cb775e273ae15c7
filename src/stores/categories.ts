import { DateUtils } from '@/localization/DateUtils';

type Categorised = { category?: string | null };

/** A category has no other identity than its label. */
export type Category<T> = { label: string; items: T[] };

/** The categories in the order of their first record. A record without one is in none. */
export function groupByCategory<T extends Categorised>(records: readonly T[]): Category<T>[] {
  const groups = new Map<string, Category<T>>();
  for (const record of records) {
    const label = record.category;
    if (!label) continue;
    const group = groups.get(label) ?? { label, items: [] };
    group.items.push(record);
    groups.set(label, group);
  }
  return [...groups.values()];
}

/** The records of the chosen categories, or all of them when none is chosen. */
export const inCategories = <T extends Categorised>(
  records: T[],
  labels: readonly string[],
): T[] =>
  labels.length === 0 ? records : records.filter(({ category }) => labels.includes(category ?? ''));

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
