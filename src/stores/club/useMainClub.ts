import { useContextSession } from '@/app/session/session';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import type { Club } from './clubApi';
import { useStoreClub } from './StoreClubProvider';

/** The record of the member's main club, as soon as it is there. */
export function useMainClub(): Club | undefined {
  const { mainClubId } = useContextSession();
  return useSlotValue(useStoreClub().slot).value?.find(({ id }) => id === mainClubId);
}
