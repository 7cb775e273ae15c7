import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { ClubLine } from '@/features/shared/ClubLine';
import { dismissKeyboard } from '@/platform/keyboard';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import {
  RecyclingList,
  type RecyclingListHandle,
  type RecyclingListProps,
} from '@/ui/shared/lists/RecyclingList';
import type { ClubEntry } from './clubEntries';

type ClubListProps = Pick<
  RecyclingListProps<ClubEntry>,
  'ListEmptyComponent' | 'ListFooterComponent'
> & {
  clubs: ClubEntry[];
  header?: string;
  showDistance?: boolean;
  /** The club's row waits while a promise that this returns is pending. */
  onClubPress: (club: ClubEntry) => unknown;
  /** What the member has asked for. When it changes, the list scrolls to its top. */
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
  const scroll = useRef<RecyclingListHandle<ClubEntry>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see `request`
  useEffect(() => {
    scroll.current?.scrollToOffset({ offset: 0, animated: false });
  }, [request]);

  const [waitingId, setWaitingId] = useState<string>();
  const pending = useRef<string>(undefined);
  // A second press on the same club does nothing, one on another club is a new choice.
  const press = async (club: ClubEntry) => {
    if (pending.current === club.id) return;
    pending.current = club.id;
    setWaitingId(club.id);
    await onClubPress(club);
    if (pending.current !== club.id) return;
    pending.current = undefined;
    setWaitingId(undefined);
  };

  return (
    <RecyclingList
      {...list}
      ref={scroll}
      data={clubs}
      extraData={waitingId}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={dismissKeyboard}
      contentContainerStyle={useSafeAreaStyle(styles.content)}
      renderItem={({ item }) => (
        <ClubLine
          name={item.name}
          appIcon={item.appIcon}
          geoDistance={showDistance ? item.geoDistance : ''}
          showChevron
          isBusy={item.id === waitingId}
          onSelect={() => press(item)}
          style={styles.row}
        />
      )}
      ListHeaderComponent={
        <PVLLabel empty tag="s1" odd="t2" headingLevel={2} style={styles.header}>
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
