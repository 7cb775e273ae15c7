import { useAthlete } from '@/stores/athlete/useAthlete';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import type { Club } from './clubApi';
import { useStoreClub } from './StoreClubProvider';

/** The directory's records of the clubs that the member belongs to. */
export function useMemberClubs(): Club[] {
  const athlete = useAthlete();
  const directory = useSlotValue(useStoreClub().slot).value ?? [];
  return directory.filter(({ id }) => athlete?.clubs.some((club) => club.id === id));
}
