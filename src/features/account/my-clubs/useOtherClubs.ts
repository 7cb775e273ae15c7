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
  const lacking = athlete.value ? directory : athlete;
  const otherClubs = loaded ?? [];
  return {
    otherClubs,
    clubCount: otherClubs.length + 1,
    /** Absent once the clubs are known. */
    waiting: loaded ? undefined : { error: lacking.error, onRetry: lacking.reload },
  };
}
