import { getPreciseDistance } from 'geolib';
import type { ClubEntry } from './ClubEntry';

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
