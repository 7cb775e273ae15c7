import { useEffect, useState } from 'react';
import { useContextSession } from '@/app/session/session';
import type { Club } from './clubApi';
import { useStoreClub } from './StoreClubProvider';

/** The record of the member's main club, as soon as it is there. */
export function useMainClub(): Club | undefined {
  const { mainClubId } = useContextSession();
  const { getStoreClubOnce } = useStoreClub();
  const [club, setClub] = useState<Club>();
  useEffect(() => {
    const [answer, reader] = getStoreClubOnce(mainClubId);
    answer.then(setClub, () => {}); // the former one stays
    return () => reader.cancel();
  }, [getStoreClubOnce, mainClubId]);
  return club;
}
