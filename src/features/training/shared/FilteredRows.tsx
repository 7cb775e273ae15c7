import { type ReactElement, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { dismissKeyboard } from '@/platform/keyboard';
import {
  type TrainingElementType,
  useFavoriteTraining,
} from '@/stores/training/StoreFavoriteTrainingProvider';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { RecyclingList, type RecyclingListHandle } from '@/ui/shared/lists/RecyclingList';

type FilteredList<Item> = {
  data: Item[];
  refreshing: boolean;
  /** Where the items come from. */
  load: Load<unknown>;
};

type FilteredRowsProps<Item> = {
  rows: FilteredList<Item>;
  renderRow(item: Item): ReactElement;
  emptyTitle: string;
  emptySubTitle: string;
  resetFilter(): void;
  /** A change of it scrolls back to the top. */
  filterSetting?: object;
  /** For a screen that a downward swipe closes. */
  disablePullToRefresh?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The exercises, workouts, packs or reports under a filter bar. */
export function FilteredRows<Item extends { id: string }>({
  rows: { data, refreshing, load },
  renderRow,
  emptyTitle,
  emptySubTitle,
  resetFilter,
  filterSetting,
  disablePullToRefresh,
  style,
}: FilteredRowsProps<Item>) {
  const list = useRef<RecyclingListHandle<Item>>(null);
  useEffect(() => {
    if (filterSetting) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [filterSetting]);

  return (
    <RecyclingList
      ref={list}
      data={data}
      renderItem={({ item }) => renderRow(item)}
      // An empty list has a spinner of its own.
      refreshing={refreshing && data.length > 0}
      onRefresh={disablePullToRefresh ? undefined : load.reload}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={dismissKeyboard}
      contentContainerStyle={StyleSheet.flatten(style)}
      ListEmptyComponent={
        !load.value && load.error && !refreshing ? (
          <LoadState load={load} />
        ) : (
          <PVLEmptyListView
            title={emptyTitle}
            subTitle={emptySubTitle}
            isLoading={refreshing}
            resetFilter={resetFilter}
          />
        )
      }
    />
  );
}

/**
 * A loaded list of exercises, workouts or packs after its filters, empty until the favourites have
 * come too. Favourites that cannot be read count as none, unless the member filters by them.
 */
export function useFilteredList<Item>(
  load: Load<Item[]>,
  elementType: TrainingElementType,
  showsFavoritesOnly: boolean | undefined,
  filter: (items: Item[], favoriteIds: readonly string[]) => Item[],
): FilteredList<Item> {
  const { value, isLoading, isReloading } = load;
  const favorites = useFavoriteTraining();
  const awaitsFavorites = favorites.isLoading && !favorites.value && !favorites.error;
  const favoriteIds = favorites.value?.[elementType];
  return {
    data: value && !awaitsFavorites ? filter(value, favoriteIds ?? []) : [],
    refreshing: isLoading || isReloading || awaitsFavorites,
    load: value && showsFavoritesOnly && !favorites.value ? favorites : load,
  };
}
