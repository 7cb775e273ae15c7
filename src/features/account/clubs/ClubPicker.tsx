import { useState } from 'react';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import type { ClubEntry } from './ClubEntry';
import { ClubSelectionFilter } from './ClubSelectionFilter';
import { ClubSelectionList, type ClubSelectionListProps } from './ClubSelectionList';
import { type ClubFilterSetting, selectClubs } from './selectClubs';
import { useClubGeolocalisationDecorator } from './useClubGeolocalisationDecorator';

/** Where a picker's clubs come from. */
type ClubSource = {
  /** Absent until they have been loaded. */
  clubs?: ClubEntry[];
  /** Takes the same clubs back with their distances. */
  setClubs: (clubs: ClubEntry[]) => void;
  /** The member's own clubs, for a picker that offers them before any search. */
  athleteClubs?: ClubEntry[];
  /** Why there are no clubs yet. */
  error: unknown;
  reload(): void;
};

type ClubPickerProps = Pick<ClubSelectionListProps, 'localText' | 'onClubPress' | 'isJoining'> & {
  source: ClubSource;
};

/** Clubs to choose from, by name or by distance. */
export function ClubPicker({ source, ...list }: ClubPickerProps) {
  const { clubs, setClubs, athleteClubs, error, reload } = source;
  const [filterSetting, setFilterSetting] = useState<ClubFilterSetting>({});
  useClubGeolocalisationDecorator(filterSetting.geolocation, clubs, setClubs);
  const selection = clubs && selectClubs(clubs, athleteClubs, filterSetting);
  return (
    <>
      <ClubSelectionFilter
        contentCount={selection?.clubs.length}
        filterSetting={filterSetting}
        setFilterSetting={setFilterSetting}
      />
      {selection ? (
        <ClubSelectionList
          {...list}
          {...selection}
          filterSetting={filterSetting}
          resetFilter={() => setFilterSetting({})}
        />
      ) : (
        <LoadState error={error} onRetry={reload} />
      )}
    </>
  );
}
