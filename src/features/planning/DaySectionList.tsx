/*
 * Groups items by title and draws the groups as one flat recycled list. `toDaySections` builds the
 * sections, and `DaySectionList` flattens them again into titles and rows. From there on the type
 * of an entry tells them apart: a string is a title, an object is a row.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import { LoadState, type LoadStateProps } from '@/ui/pvl/progress/LoadState';
import { RecyclingList, type RecyclingListProps } from '@/ui/shared/lists/RecyclingList';

type DaySectionListProps<Row> = Pick<
  RecyclingListProps<unknown>,
  'refreshing' | 'onRefresh' | 'ListEmptyComponent' | 'ItemSeparatorComponent'
> & {
  sections: DaySection<Row>[];
  renderRow: (row: Row) => ReactElement;
  /** What brings the sections. Its failure stands in place of an empty list. */
  load: LoadStateProps['load'];
};

/** Rows under the titles of their days, which stick to the top. */
export function DaySectionList<Row extends { id: string | number }>({
  sections,
  renderRow,
  load,
  ...list
}: DaySectionListProps<Row>) {
  // A failure takes the place of the list only while there is nothing to show; sections that are
  // already there stay visible.
  if (sections.length === 0 && load.error !== undefined) {
    return <LoadState load={load} />;
  }
  // Sections Mon with a and b, and Tue with c, become [Mon, a, b, Tue, c], with sticky indices 0
  // and 3. Titles and ids serve as keys in the same list, so none may occur twice.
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

export type DaySection<Item> = { title: string; data: Item[] };

/** Items with the same title form a section. Sections and items keep the order of the list. */
export function toDaySections<Item>(
  items: readonly Item[],
  titleOf: (item: Item) => string,
): DaySection<Item>[] {
  // A Map keeps the order of first insertion, so items of one title need not be neighbours: titles
  // A, B, A give section A with two items, then B.
  const sections = new Map<string, DaySection<Item>>();
  for (const item of items) {
    const title = titleOf(item);
    const section = sections.get(title) ?? { title, data: [] };
    section.data.push(item);
    sections.set(title, section);
  }
  return [...sections.values()];
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  header: { paddingHorizontal: 16 },
});
