import { type ReactElement, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { dismissKeyboard } from '@/platform/keyboard';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { RecyclingList, type RecyclingListHandle } from '@/ui/shared/lists/RecyclingList';

type FilteredRowsProps<Item> = {
  rows: { data: Item[]; refreshing: boolean; reload(): void };
  /** Nothing has been loaded, and the last attempt failed. */
  hasFailed: boolean;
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
  rows: { data, refreshing, reload },
  hasFailed,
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
      onRefresh={disablePullToRefresh ? undefined : reload}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={dismissKeyboard}
      contentContainerStyle={StyleSheet.flatten(style)}
      ListEmptyComponent={
        hasFailed && !refreshing ? (
          <PVLLoadFailure onRetry={reload} />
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
