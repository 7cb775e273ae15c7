/*
 * Lists either the member's own clubs or the clubs that a code has found, and lets one be pressed.
 * Whether joinClubs is present decides three things together: the rows, the heading and the
 * message for an empty list. While a joiningClubId is set, the rows have no press handler and the
 * row with that id shows its loading state.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Translations } from '@/localization/loadTranslations';
import { PVLEmptyListView } from '@/ui/pvl/PVLEmptyListView';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/useSafeAreaStyle';
import type { ClubEntry } from './ClubEntry';
import { ClubLine } from './ClubLine';

type ListTexts = Translations['JoinClubList'];

export type JoinClubListProps = {
  /** The member's own clubs, shown until a code has been searched. */
  athleteClubs?: ClubEntry[];
  /** What the last code has found. */
  joinClubs?: ClubEntry[];
  /**
   * The athlete heading may be left out by a caller that always passes joinClubs, since it is read
   * only without them.
   */
  localText: Omit<ListTexts, 'headerAthlete'> & Partial<Pick<ListTexts, 'headerAthlete'>>;
  onClubPress: (club: ClubEntry) => void;
  /** The club that is being joined. Nothing can be pressed meanwhile. */
  joiningClubId?: string;
};

export function JoinClubList({
  athleteClubs = [],
  joinClubs,
  localText,
  onClubPress,
  joiningClubId,
}: JoinClubListProps) {
  // An empty joinClubs array still counts as a result: a code that finds nothing gives [] and
  // shows emptyJoinClub, not the member's own clubs. Only undefined or null falls back to
  // athleteClubs.
  const clubs = joinClubs ?? athleteClubs;
  const list = useRef<FlashListRef<ClubEntry>>(null);
  useEffect(() => {
    // The effect compares the array by identity, so a new result starts at the top even if it
    // holds the same clubs as the one before.
    if (clubs) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [clubs]);

  return (
    <FlashList
      ref={list}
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
          showChevron
          isLoading={item.id === joiningClubId}
          onSelect={joiningClubId ? undefined : () => onClubPress(item)}
          style={styles.row}
        />
      )}
      ListHeaderComponent={
        <PVLLabel empty tag="s1" odd="t2" role="heading" style={styles.header}>
          {joinClubs ? localText.headerJoinClub : localText.headerAthlete}
        </PVLLabel>
      }
      ListEmptyComponent={
        joinClubs ? (
          <PVLEmptyListView icon="storefront-outline" subTitle={localText.emptyJoinClub} />
        ) : (
          <PVLEmptyListView icon="map-search-outline" subTitle={localText.emptyAthlete} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  header: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16 },
  row: { paddingVertical: 10, paddingHorizontal: 16 },
});
