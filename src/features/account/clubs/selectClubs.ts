import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import { normalize } from '@/localization/textFunctions';
import type { ClubEntry } from './ClubEntry';

export type ClubFilterSetting = { clubTextField?: string; geolocation?: boolean };

export type ClubSelection = {
  /** "filtering": what is shown is not the result yet. "athlete": nothing is being searched. */
  state: 'filtering' | 'searching' | 'athlete';
  clubs: ClubEntry[];
};

const hideListLengthSearchText = 3;
const geoDistanceMax = 100_000;

function selectNearby(clubs: ClubEntry[]): ClubSelection {
  const distanceOf = ({ geoDistance = Number.POSITIVE_INFINITY }: ClubEntry) => geoDistance;
  return {
    state: clubs.some(({ geoDistance }) => geoDistance === undefined) ? 'filtering' : 'searching',
    clubs: clubs
      .filter((club) => distanceOf(club) <= geoDistanceMax)
      .sort((one, other) => distanceOf(one) - distanceOf(other)),
  };
}

/**
 * What a list of clubs shows for a search. The member's own clubs stand there while nothing is
 * searched, in a list that offers them.
 */
export function selectClubs(
  clubs: ClubEntry[],
  athleteClubs: ClubEntry[] | undefined,
  { clubTextField: text = '', geolocation = false }: ClubFilterSetting,
): ClubSelection {
  const needsSearch = getBundleConfigValue('clubSelectionShowAllClubsWithSearch', false);
  if (needsSearch && !geolocation && text.length < hideListLengthSearchText) {
    if (text && athleteClubs) return { state: 'filtering', clubs: [] };
    return { state: 'athlete', clubs: athleteClubs ?? [] };
  }
  const search = normalize(text);
  const found = text ? clubs.filter(({ name }) => normalize(name).includes(search)) : clubs;
  return geolocation ? selectNearby(found) : { state: 'searching', clubs: found };
}
