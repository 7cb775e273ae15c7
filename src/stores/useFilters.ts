import { type Dispatch, type SetStateAction, useState } from 'react';
import { useContextSession } from '@/app/session';
import type {
  FilterDataLists,
  FilterKind,
  FilterSetting,
  FilterValue,
} from '@/ui/pvl/filter/FilterBehavior';
import type { Category } from './categories';

type KeyOf<Setting> = keyof Setting & string;

type Filters<Setting, Lists> = {
  dataLists: Lists;
  filterSetting: Setting;
  setFilterValue(key: KeyOf<Setting>, value: FilterValue | null | undefined): void;
  resetFilter(): void;
};

/**
 * The state of one list's filters, for the provider that keeps it. `initial` is the setting without
 * any filter, and `name` names the provider in the development log.
 */
export function useFilters<Setting extends FilterSetting, Lists extends FilterDataLists>(
  name: string,
  dataLists: Lists,
  initial: Setting,
  [filterSetting, update]: [Setting, (change: (last: Setting) => Setting) => void],
): Filters<Setting, Lists> {
  return {
    dataLists,
    filterSetting,
    setFilterValue(key, value) {
      if (Object.hasOwn(dataLists, key)) {
        update((last) => withFilterValue(last, key, value, dataLists[key], initial));
      } else console.warn(`[${name}] invalide dataType : `, key);
    },
    resetFilter: () => update(() => initial),
  };
}

/** State that resets whenever one of `causes` changes, without a render of the old one. */
export function useStateUntilChange<State>(
  initial: State,
  causes: readonly unknown[],
): [State, Dispatch<SetStateAction<State>>] {
  const [state, setState] = useState(initial);
  const [seen, setSeen] = useState(causes);
  const hasChanged = causes.some((cause, index) => !Object.is(cause, seen[index]));
  if (hasChanged) {
    setSeen(causes);
    setState(initial);
  }
  return [hasChanged ? initial : state, setState];
}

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

/** Choosing nothing, or every choice, sets no condition. */
function isActive(value: FilterValue | null | undefined, kind: FilterKind): boolean {
  if (!Array.isArray(value)) return Boolean(value);
  return value.length > 0 && !(Array.isArray(kind) && value.length === kind.length);
}

/** The setting with one filter changed. An inactive filter is absent, or as `inactive` has it. */
export function withFilterValue<Setting extends FilterSetting>(
  setting: Setting,
  key: string,
  value: FilterValue | null | undefined,
  kind: FilterKind,
  inactive: FilterSetting = {},
): Setting {
  const next: FilterSetting = { ...setting };
  next[key] = isActive(value, kind) ? (value as FilterValue) : inactive[key];
  if (next[key] === undefined) delete next[key];
  return next as Setting;
}
