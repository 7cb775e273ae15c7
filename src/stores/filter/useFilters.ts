import type { FilterDataLists, FilterSetting, FilterValue } from '@/ui/pvl/filter/filterVocabulary';
import { withFilterValue } from './withFilterValue';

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
