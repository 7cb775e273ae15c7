/*
 * Draws the clubs of a selection as a scrolling list of pressable rows, with a heading above and a
 * footer below. What is shown follows from the selection's state: 'filtering' puts the loader
 * wrapper into its loading mode, 'athlete' changes the heading, and 'searching' without a hit
 * tells the footer that the list is empty. The component keeps no clubs itself; presses and the
 * filter reset go back to the caller through callbacks.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { Translations } from '@/localization/loadTranslations';
import { PVLLabel } from '@/ui/pvl/PVLLabel';
import { PVLLoaderWrapper } from '@/ui/pvl/PVLLoaderWrapper';
import { useSafeAreaStyle } from '@/ui/shared/useSafeAreaStyle';
import type { ClubEntry } from './ClubEntry';
import { ClubLine } from './ClubLine';
import { ClubSelectionListFooter } from './ClubSelectionListFooter';
import type { ClubSelection } from './selectClubs';

type ListTexts = Translations['ClubSelectionList'];
type HeaderText = 'headerAllClubs' | 'headerAthleteClubs';

export type ClubSelectionListProps = ClubSelection & {
  /** A list without headers has no texts for them. */
  localText: Omit<ListTexts, HeaderText> & Partial<Pick<ListTexts, HeaderText>>;
  geolocation: boolean;
  onClubPress: (club: ClubEntry) => void;
  /** The club that is being joined. Nothing can be pressed meanwhile. */
  joiningClubId?: string;
  resetFilter: () => void;
};

export function ClubSelectionList({
  state,
  clubs,
  localText,
  geolocation,
  onClubPress,
  joiningClubId,
  resetFilter,
}: ClubSelectionListProps) {
  // The ref is there only for the jump to the top below.
  const list = useRef<FlashListRef<ClubEntry>>(null);
  useEffect(() => {
    // Both true and false pass this test, so the list goes to its top on mount and at each switch
    // of geolocation. Without the jump, the member would stay at an offset that belonged to the
    // earlier order.
    if (geolocation !== undefined) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [geolocation]);

  // Zero clubs remove the heading in every state, but the footer hears of it only while searching.
  const isEmpty = clubs.length === 0;
  // Every state other than 'athlete' gets the heading for all clubs.
  const header = state === 'athlete' ? localText.headerAthleteClubs : localText.headerAllClubs;
  return (
    <PVLLoaderWrapper isLoading={state === 'filtering'} style={styles.wrapper}>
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
            geoDistance={geolocation ? item.geoDistance : ''}
            showChevron
            isLoading={item.id === joiningClubId}
            onSelect={joiningClubId ? undefined : () => onClubPress(item)}
            style={styles.row}
          />
        )}
        ListHeaderComponent={
          isEmpty ? null : (
            <PVLLabel empty tag="s1" odd="t2" role="heading" style={styles.header}>
              {header}
            </PVLLabel>
          )
        }
        ListFooterComponent={
          <ClubSelectionListFooter
            localText={localText}
            geolocation={geolocation}
            isEmpty={isEmpty && state === 'searching'}
            resetFilter={resetFilter}
          />
        }
      />
    </PVLLoaderWrapper>
  );
}

const styles = StyleSheet.create({
  wrapper: { flex: 1 },
  content: { paddingBottom: 16 },
  header: { paddingTop: 16, paddingBottom: 8, paddingHorizontal: 16 },
  row: { paddingVertical: 10, paddingHorizontal: 16 },
});
