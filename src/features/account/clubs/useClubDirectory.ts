/*
 * Loads all clubs and the member's own as one value, and lets a screen replace the full list, for
 * instance with a measured one.
 */
import { useState } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import { allOf, type ReadPair } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { getAthleteClubs } from '@/stores/athlete/athleteApi';
import { getAllClubs } from '@/stores/club/clubApi';
import { type ClubEntry, toClubEntries } from './ClubEntry';

type Directory = { clubs: ClubEntry[]; athleteClubs: ClubEntry[] };

const getDirectory = (): ReadPair<Directory> =>
  mapAnswer(allOf(getAllClubs(), getAthleteClubs()), ([records, joined]) => {
    const clubs = toClubEntries(records);
    // With ids 1 and 3 in the directory and 3 and 9 joined, only 3 remains. The result keeps the
    // directory's order and its objects.
    const joinedIds = new Set(joined.map(({ id }) => id));
    return { clubs, athleteClubs: clubs.filter(({ id }) => joinedIds.has(id)) };
  });

/** Every club, and those that the member already belongs to, for as long as a screen shows them. */
export function useClubDirectory() {
  const { value, error, reload } = useLoad(getDirectory, [], { retriesOffline: true });
  // Once set, this list wins over the loaded one, while the own clubs still come from the load.
  const [measuredClubs, setClubs] = useState<ClubEntry[]>();
  return {
    clubs: measuredClubs ?? value?.clubs,
    setClubs,
    athleteClubs: value?.athleteClubs,
    error,
    reload,
  };
}
