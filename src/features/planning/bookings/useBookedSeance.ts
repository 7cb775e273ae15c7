import { useFocusLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import type { Booking } from '@/stores/booking/bookingApi';
import { useStoreClub } from '@/stores/club/StoreClubProvider';
import { getSeance, type Seance } from '@/stores/seance/seanceApi';
import { useSlotValue } from '@/stores/slot/useSlotValue';

/** The class of a booking: undefined while it is pending, null when there is none to show. */
export function useBookedSeance({ seance, vlClub }: Booking): Seance | null | undefined {
  const { mainClubId } = useContextSession();
  const directory = useSlotValue(useStoreClub().slot).value;
  // This provider has no record of a single class.
  const hasNoRecord = directory?.find(({ id }) => id === mainClubId)?.provider === 'sportigo';
  const canAsk = directory !== undefined && !hasNoRecord;
  const { value, error } = useFocusLoad(
    () => (canAsk ? getSeance(seance.id, vlClub?.id) : null),
    [canAsk, seance.id, vlClub?.id],
  );
  return hasNoRecord || error !== undefined ? null : value;
}
