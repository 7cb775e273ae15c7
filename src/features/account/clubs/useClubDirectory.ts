import { useState } from 'react';
import type { RequestPair } from '@/app/http/QueryManager';
import { useLoaded } from '@/app/loading/useLoaded';
import { getAthleteClubs } from '@/stores/athlete/athleteApi';
import { getAllClubs } from '@/stores/club/clubApi';
import { type ClubEntry, toClubEntries } from './ClubEntry';

type Directory = { clubs: ClubEntry[]; athleteClubs: ClubEntry[] };

function getDirectory(): RequestPair<Directory> {
  const [all, directoryRequest] = getAllClubs();
  const [mine, athleteRequest] = getAthleteClubs();
  const answer = Promise.all([all, mine]).then(([records, joined]) => {
    const clubs = toClubEntries(records);
    const joinedIds = new Set(joined.map(({ id }) => id));
    return { clubs, athleteClubs: clubs.filter(({ id }) => joinedIds.has(id)) };
  });
  const abort = () => {
    directoryRequest.abort();
    athleteRequest.abort();
  };
  return [answer, { signal: directoryRequest.signal, abort }];
}

/** Every club, and those that the member already belongs to, for as long as a screen shows them. */
export function useClubDirectory() {
  const { value, isOffline } = useLoaded(getDirectory);
  const [measuredClubs, setClubs] = useState<ClubEntry[]>();
  return {
    clubs: measuredClubs ?? value?.clubs,
    setClubs,
    athleteClubs: value?.athleteClubs,
    isOffline,
  };
}
