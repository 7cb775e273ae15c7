/*
 * Renders a loaded list of records in one of two forms, and the rows that go into it. Without a
 * limit it is a scrolling, virtualized list for a whole screen; with one it is a plain column that
 * can stand inside another scrolling page. Both share the same keys, separators, footer and empty
 * state.
 */
import { Fragment, type ReactElement, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLSeparator, PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type RecordListProps<Item> = {
  load: Load<Item[]>;
  keyOf(item: Item): string;
  renderItem(item: Item): ReactElement;
  emptyText?: string;
  /** Shows only the first rows, for a card. Without it the list scrolls by itself. */
  limit?: number;
  footer?: ReactElement;
};

/**
 * Used only when there are no rows. Loading comes first, so the empty text does not flash before
 * the answer, and an error comes before the text, so a failure is not taken for an empty list.
 */
function NoRows({ load, text }: { load: Load<unknown>; text?: string }) {
  if (load.isLoading) return null;
  if (load.error) return <LoadState as="card" load={load} />;
  return (
    <PVLLabel empty odd="t2" textAlign="center" style={styles.empty}>
      {text}
    </PVLLabel>
  );
}

/** Invoices, contracts, mandates or dues, with their empty and failed states. */
export function RecordList<Item>({
  load,
  keyOf,
  renderItem,
  emptyText,
  limit,
  footer,
}: RecordListProps<Item>) {
  // Rows that are still held stay visible even if the load reports an error.
  const items = load.value ?? [];
  const noRows = <NoRows load={load} text={emptyText} />;

  // Compared with undefined, not tested for truth, so a limit of 0 still gives the plain column.
  if (limit === undefined) {
    return (
      <FlatList
        data={items}
        keyExtractor={keyOf}
        renderItem={({ item }) => renderItem(item)}
        ItemSeparatorComponent={PVLSeparator}
        ListEmptyComponent={noRows}
        ListFooterComponent={footer}
        ListFooterComponentStyle={styles.footer}
        initialNumToRender={16}
        contentContainerStyle={styles.list}
      />
    );
  }
  // With 5 items and a limit of 3, three rows show with two separators between them, none before
  // the first.
  return (
    <View>
      {items.length === 0 ? noRows : null}
      {items.slice(0, limit).map((item, index) => (
        <Fragment key={keyOf(item)}>
          {index > 0 ? <PVLSeparator /> : null}
          {renderItem(item)}
        </Fragment>
      ))}
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </View>
  );
}

type RecordRowProps = {
  caption: string;
  actionLabel: string;
  onPress(): void;
  children: ReactNode;
};

/** The row of an invoice, a contract, a mandate or a due. */
export function RecordRow({ caption, actionLabel, onPress, children }: RecordRowProps) {
  // The caption and children share the free width, while the action label never shrinks.
  return (
    <PVLTouchableSurface themeShade="s1" style={styles.row} onPress={onPress}>
      <View style={styles.body}>
        <PVLLabel empty tag="c1" odd="t2">
          {caption}
        </PVLLabel>
        {children}
      </View>
      <PVLLabel odd="t2" style={styles.action}>
        {actionLabel}
      </PVLLabel>
      <PVLIcon name="chevron-right" odd="t2" />
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
  empty: { paddingVertical: 16 },
  footer: { marginTop: 12 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, borderRadius: 0 },
  body: { flex: 1, gap: 2 },
  action: { flexShrink: 0, marginLeft: 12, marginRight: 2 },
});
