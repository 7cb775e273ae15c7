/*
 * Wraps RecyclingList with pull to refresh, side padding, an empty state and a mask over the top
 * edge. The rows come through data, while load only steers the indicators and the retry, so a
 * caller can sort or convert the loaded value first.
 */
import { RefreshControl, StyleSheet, View } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLLittleProgress } from '@/ui/nvl/progress/NVLProgress';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { RecyclingList, type RecyclingListProps } from '@/ui/shared/lists/RecyclingList';

type RoundedListProps<T> = Pick<
  RecyclingListProps<T>,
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
  // With no rows, a running load shows progress. Otherwise the empty text appears, and a failure
  // adds its card right below, for which the text gives up its bottom padding of 48.
  const hasFailed = load.error !== undefined;
  // The mask comes after the list and is positioned absolutely, so it lies over the passing cards
  // and takes no room from them.
  return (
    <View style={styles.fill}>
      <RecyclingList
        {...list}
        refreshControl={<RefreshControl refreshing={load.isReloading} onRefresh={load.reload} />}
        contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: endSpace }}
        ListEmptyComponent={
          load.isLoading ? (
            <NVLLittleProgress style={styles.empty} />
          ) : (
            <>
              <NVLLabel style={[styles.empty, hasFailed && styles.aboveFailure]}>
                {emptyText}
              </NVLLabel>
              {hasFailed ? <LoadState as="card" load={load} /> : null}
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
