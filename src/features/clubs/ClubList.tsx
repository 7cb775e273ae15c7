/*
 * Lists clubs under an optional heading and reports the one pressed. The parent owns the clubs and
 * the request they answer; a change of request, not of clubs, takes the list back to its top.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/useSafeAreaStyle';
import type { ClubEntry } from './ClubEntry';
import { ClubLine } from './ClubLine';

/**
 * These two go to the list untouched.
 */
type ClubListProps = Pick<
  FlashListProps<ClubEntry>,
  'ListEmptyComponent' | 'ListFooterComponent'
> & {
  clubs: ClubEntry[];
  header?: string;
  /**
   * When false, rows get an empty distance even if the club has one.
   */
  showDistance?: boolean;
  onClubPress: (club: ClubEntry) => void;
  /** What the member has asked for. The answer to something else starts from its top. */
  request: unknown;
};

/** Clubs to choose one from. */
export function ClubList({
  clubs,
  header,
  showDistance = false,
  onClubPress,
  request,
  ...list
}: ClubListProps) {
  const scroll = useRef<FlashListRef<ClubEntry>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see `request`
  useEffect(() => {
    // Clubs added under the same request leave the scroll position alone. `request` is compared by
    // identity, so an object built at each render would jump to the top each time.
    scroll.current?.scrollToOffset({ offset: 0, animated: false });
  }, [request]);

  // The passed props are spread first, so those set here win. With 'handled', a press on a club
  // counts even while the keyboard is open, instead of just closing it.
  return (
    <FlashList
      {...list}
      ref={scroll}
      data={clubs}
      keyExtractor={({ id }) => id}
      maintainVisibleContentPosition={{ disabled: true }}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      contentContainerStyle={useSafeAreaStyle(styles.content)}
      renderItem={({ item }) => (
        <ClubLine
          name={item.name}
          appIcon={item.appIcon}
          geoDistance={showDistance ? item.geoDistance : ''}
          showChevron
          onSelect={() => onClubPress(item)}
          style={styles.row}
        />
      )}
      ListHeaderComponent={
        <PVLLabel empty tag="s1" odd="t2" role="heading" style={styles.header}>
          {header}
        </PVLLabel>
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  header: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16 },
  row: { paddingVertical: 10, paddingHorizontal: 16 },
});
