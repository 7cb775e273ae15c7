/*
 * Shows a selection of clubs under its loader, with a header above and a footer below. The clubs
 * and `state` come ready from the caller; here `state` only chooses the header, the loader and the
 * footer's form. The whole `filterSetting` is passed as the list's `request`, so each new setting
 * object scrolls it to the top, a reset included.
 */
import { StyleSheet } from 'react-native';
import type { Translations } from '@/localization/loadTranslations';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import type { ClubEntry } from './ClubEntry';
import { ClubList } from './ClubList';
import { ClubSelectionListFooter } from './ClubSelectionListFooter';
import type { ClubFilterSetting, ClubSelection } from './selectClubs';

type ListTexts = Translations['ClubSelectionList'];
type HeaderText = 'headerAllClubs' | 'headerAthleteClubs';

export type ClubSelectionListProps = ClubSelection & {
  /** A list without headers has no texts for them. */
  localText: Omit<ListTexts, HeaderText> & Partial<Pick<ListTexts, HeaderText>>;
  filterSetting: ClubFilterSetting;
  onClubPress: (club: ClubEntry) => void;
  resetFilter: () => void;
  /** Covers the list. */
  isJoining?: boolean;
};

export function ClubSelectionList({
  state,
  clubs,
  localText,
  filterSetting,
  onClubPress,
  resetFilter,
  isJoining = false,
}: ClubSelectionListProps) {
  const { geolocation = false } = filterSetting;
  const isEmpty = clubs.length === 0;
  const header = state === 'athlete' ? localText.headerAthleteClubs : localText.headerAllClubs;
  // `isEmpty` reaches the footer only in the 'searching' state: an empty list in another state
  // gets the prompt to search, not the message that nothing was found.
  return (
    <PVLLoaderWrapper isLoading={isJoining || state === 'filtering'} style={styles.wrapper}>
      <ClubList
        clubs={clubs}
        header={isEmpty ? undefined : header}
        showDistance={geolocation}
        onClubPress={onClubPress}
        request={filterSetting}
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

const styles = StyleSheet.create({ wrapper: { flex: 1 } });
