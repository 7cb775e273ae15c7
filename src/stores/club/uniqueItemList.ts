import { capitalizeAllWords } from '@/localization/textFunctions';

/** The first record of each id. With `count`, a name met three times reads "Cardio Room (3)". */
export function uniqueItemList<T extends { id: string; name: string }>(
  list: T[],
  count = false,
): T[] {
  const found = new Map<string, { item: T; times: number }>();
  for (const item of list) {
    const earlier = found.get(item.id);
    if (earlier) earlier.times += 1;
    else found.set(item.id, { item, times: 1 });
  }
  return [...found.values()].map(({ item, times }) =>
    count && times > 1 ? { ...item, name: `${capitalizeAllWords(item.name)} (${times})` } : item,
  );
}
