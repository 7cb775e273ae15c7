/*
 * Renders either the member's own clubs or the result of a code search in one `ClubList`, and
 * picks the header and the empty view to match.
 */
import type { Translations } from '@/localization/loadTranslations';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import type { ClubEntry } from './ClubEntry';
import { ClubList } from './ClubList';

type ListTexts = Translations['JoinClubList'];

export type JoinClubListProps = {
  /** The member's own clubs, shown until a code has been searched. */
  athleteClubs: ClubEntry[];
  /** What the last code has found. */
  joinClubs?: ClubEntry[];
  /**
   * The header for the member's own clubs may be left out, while the other texts are required.
   */
  localText: Omit<ListTexts, 'headerAthlete'> & Partial<Pick<ListTexts, 'headerAthlete'>>;
  onClubPress: (club: ClubEntry) => void;
};

export function JoinClubList({
  athleteClubs,
  joinClubs,
  localText,
  onClubPress,
}: JoinClubListProps) {
  // An empty search result still counts as a result: `[]` is kept and shows the empty view of the
  // search, and only undefined falls back to the own clubs.
  const clubs = joinClubs ?? athleteClubs;
  return (
    <ClubList
      clubs={clubs}
      header={joinClubs ? localText.headerJoinClub : localText.headerAthlete}
      onClubPress={onClubPress}
      request={clubs}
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
