import type { Club } from '@/stores/club/clubApi';
import { toClubColor } from '@/stores/club/clubColor';

/** A club that can be chosen. */
export type ClubEntry = Pick<Club, 'id' | 'name' | 'appIcon' | 'themeColor' | 'coordinates'> & {
  /** Metres from the device; infinite for a club without a place, absent until measured. */
  geoDistance?: number;
};

const collator = new Intl.Collator();

/** The clubs of a directory in the order of their names. Without a name nobody could choose one. */
export const toClubEntries = (records: Club[]): ClubEntry[] =>
  records
    .filter(({ name }) => typeof name === 'string')
    .map(({ id, name, appIcon, themeColor, coordinates }) => ({
      id,
      name,
      appIcon,
      themeColor: toClubColor(themeColor),
      coordinates,
    }))
    .sort((one, other) => collator.compare(one.name, other.name));
