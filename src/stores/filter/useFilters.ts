import { useState } from 'react';
import { createProvider, type Provided } from '@/stores/slot/createProvider';
import type { FilterDataLists, FilterSetting, FilterValue } from '@/ui/pvl/filter/filterVocabulary';
import { withFilterValue } from './withFilterValue';

type KeyOf<Setting> = keyof Setting & string;

export type Filters<Setting, Lists = FilterDataLists<KeyOf<Setting>>> = {
  dataLists: Lists;
  filterSetting: Setting;
  setFilterValue(key: KeyOf<Setting>, value: FilterValue | null | undefined): void;
  resetFilter(): void;
};

type FilterOptions<Setting, Lists> = {
  /** Names the provider in the development log. */
  name: string;
  useDataLists(): Lists;
  /** The setting without any filter. Its keys are always present. */
  initial: Setting;
};

/** The state of one list's filters, for a provider that adds rules of its own. */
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

/** The filters of one list, kept above the navigators so that they outlive its screen. */
export function createFilterSetting<
  Setting extends FilterSetting,
  Lists extends FilterDataLists = FilterDataLists<KeyOf<Setting>>,
>(options: FilterOptions<Setting, Lists>): Provided<Filters<Setting, Lists>> {
  const { name, useDataLists, initial } = options;
  return createProvider(function useFilterSetting() {
    return useFilters(name, useDataLists(), initial, useState(initial));
  });
}
