import { isNetworkError } from '@/app/http/QueryManager';
import { useContextSession } from '@/app/session/session';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { getOtherClubs } from './memberClubs';

/** The member's clubs beside the main club, current after every join, switch and removal. */
export function useOtherClubs() {
  const { mainClubId } = useContextSession();
  const athlete = useSlotValue(useStoreAthlete().slot);
  const directory = useSlotValue(useStoreClub().slot);
  const loaded =
    athlete.value && directory.value && getOtherClubs(athlete.value, directory.value, mainClubId);
  const otherClubs = loaded ?? [];
  return {
    otherClubs,
    clubCount: otherClubs.length + 1,
    isLoading: !loaded,
    isOffline: !loaded && isNetworkError(athlete.error ?? directory.error),
  };
}
