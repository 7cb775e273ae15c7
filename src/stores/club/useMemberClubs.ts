import { useEffect, useState } from 'react';
import { useAthlete } from '@/stores/athlete/useAthlete';
import type { Club } from './clubApi';
import { useStoreClub } from './StoreClubProvider';

/** The directory's records of the clubs that the member belongs to. */
export function useMemberClubs(): Club[] {
  const athlete = useAthlete();
  const { getStoreClubAll } = useStoreClub();
  const [directory, setDirectory] = useState<Club[]>([]);
  useEffect(() => {
    const [answer, reader] = getStoreClubAll();
    answer.then(setDirectory, () => {}); // the former one stays
    return () => reader.cancel();
  }, [getStoreClubAll]);
  return directory.filter(({ id }) => athlete?.clubs.some((club) => club.id === id));
}
