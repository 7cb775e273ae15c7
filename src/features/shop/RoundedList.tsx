import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { RefreshControl, StyleSheet, View } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { LittleProgress } from '@/ui/nvl/progress/LittleProgress';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { keyByPlace } from '@/ui/shared/lists/keyByPlace';
import { ListCell } from '@/ui/shared/lists/ListCell';

type RoundedListProps<T> = Pick<
  FlashListProps<T>,
  'data' | 'renderItem' | 'ListHeaderComponent' | 'tabIndex'
> & {
  load: Load<unknown>;
  emptyText: string;
  /** Room under the last row. */
  endSpace?: number;
};

/** A list of cards that pass under a rounded top edge, and that a pull loads again. */
export function RoundedList<T extends { id: string }>({
  load,
  emptyText,
  endSpace = 16,
  ...list
}: RoundedListProps<T>) {
  const hasFailed = load.error !== undefined;
  return (
    <View style={styles.fill}>
      <FlashList
        {...list}
        CellRendererComponent={ListCell}
        keyExtractor={keyByPlace}
        maintainVisibleContentPosition={{ disabled: true }}
        refreshControl={<RefreshControl refreshing={load.isReloading} onRefresh={load.reload} />}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: endSpace }}
        ListEmptyComponent={
          load.isLoading ? (
            <LittleProgress style={styles.empty} />
          ) : (
            <>
              <NVLLabel style={[styles.empty, hasFailed && styles.aboveFailure]}>
                {emptyText}
              </NVLLabel>
              {hasFailed ? <PVLLoadFailure onRetry={load.reload} /> : null}
            </>
          )
        }
      />
      <NVLRoundMasked padding={[16, 0]} style={styles.edge} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  empty: { padding: 48 },
  aboveFailure: { paddingBottom: 0 },
  edge: { position: 'absolute', top: 0, left: 0, right: 0 },
});
