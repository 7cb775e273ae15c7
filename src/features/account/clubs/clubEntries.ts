import { getPreciseDistance } from 'geolib';
import { getBundleConfigValue } from '@/app/config/config';
import { normalize } from '@/localization/textFunctions';
import { type Club, toClubColor } from '@/stores/club/clubApi';

/** A club that can be chosen. */
export type ClubEntry = Pick<Club, 'id' | 'name' | 'appIcon' | 'themeColor' | 'coordinates'> & {
  /** Metres from the device; infinite for a club without a place, absent until measured. */
  geoDistance?: number;
};

const collator = new Intl.Collator();

/** The clubs of a directory in the order of their names. Without a name nobody could choose one. */
export const toClubEntries = (records: Club[]): ClubEntry[] =>
  records
    .filter(({ name }) => name)
    .map(({ id, name, appIcon, themeColor, coordinates }) => ({
      id,
      name,
      appIcon,
      themeColor: toClubColor(themeColor),
      coordinates,
    }))
    .sort((one, other) => collator.compare(one.name, other.name));

type Coordinates = { latitude: number; longitude: number };

/** Clubs type their place in themselves, and some have none. */
function placeOf({ coordinates }: ClubEntry): Coordinates | undefined {
  const [latitude, longitude]: unknown[] = Array.isArray(coordinates) ? coordinates : [];
  if (typeof latitude !== 'number' || typeof longitude !== 'number') return undefined;
  return Number.isFinite(latitude + longitude) ? { latitude, longitude } : undefined;
}

/** Notes on each club how far it is, so that whoever shows the same records need not ask again. */
export function measureClubs(
  clubs: ClubEntry[],
  { latitude, longitude }: Coordinates,
): ClubEntry[] {
  // A browser's position has getters only, which the measuring overlooks.
  const here = { latitude, longitude };
  return clubs.map((club) => {
    const place = placeOf(club);
    const geoDistance = place ? getPreciseDistance(here, place) : Number.POSITIVE_INFINITY;
    return Object.assign(club, { geoDistance });
  });
}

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
