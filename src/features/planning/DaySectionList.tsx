import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { RecyclingList, type RecyclingListProps } from '@/ui/shared/lists/RecyclingList';
import type { DaySection } from './toDaySections';

type DaySectionListProps<Row> = Pick<
  RecyclingListProps<unknown>,
  'refreshing' | 'onRefresh' | 'ListEmptyComponent' | 'ItemSeparatorComponent'
> & {
  sections: DaySection<Row>[];
  renderRow: (row: Row) => ReactElement;
  /** Why the sections could not be loaded. A list without any then offers `onRetry`. */
  error: unknown;
  onRetry(): void;
};

/** Rows under the titles of their days, which stick to the top. */
export function DaySectionList<Row extends { id: string | number }>({
  sections,
  renderRow,
  error,
  onRetry,
  ...list
}: DaySectionListProps<Row>) {
  if (sections.length === 0 && error !== undefined) {
    return <LoadState error={error} onRetry={onRetry} />;
  }
  const entries = sections.flatMap(({ title, data }): (string | Row)[] => [title, ...data]);
  return (
    <RecyclingList
      {...list}
      data={entries}
      stickyHeaderIndices={entries.flatMap((entry, place) =>
        typeof entry === 'string' ? place : [],
      )}
      keyExtractor={(entry) => (typeof entry === 'string' ? entry : String(entry.id))}
      getItemType={(entry) => typeof entry}
      contentContainerStyle={styles.content}
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <PVLSectionListHeader title={item} themeShade="s2" style={styles.header} />
        ) : (
          renderRow(item)
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  header: { paddingHorizontal: 16 },
});
