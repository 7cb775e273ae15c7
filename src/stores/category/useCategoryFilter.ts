import { useContextSession } from '@/app/session/session';
import { useFilters } from '@/stores/filter/useFilters';
import { useStateUntilChange } from '@/stores/filter/useStateUntilChange';
import type { Category } from './categories';

/** A filter of one key that is always present, empty for no filter. Each club starts without. */
export function useCategoryFilter<Key extends string, T>(
  name: string,
  key: Key,
  categories: Category<T>[] = [],
) {
  const { mainClubId } = useContextSession();
  const choices = categories.map((category) => ({
    ...category,
    id: category.label,
    name: category.label,
  }));
  const initial = { [key]: [] as string[] } as Record<Key, string[]>;
  const dataLists = { [key]: choices } as Record<Key, typeof choices>;
  return useFilters(name, dataLists, initial, useStateUntilChange(initial, [mainClubId]));
}
