import type { Load } from '@/app/loading/useLoad';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import type { Bookings } from './bookingStore';
import { useStoreBooking } from './StoreBookingProvider';

/** The member's bookings, current after every change made anywhere in the app. */
export function useBookings(): Load<Bookings> {
  return useSlotValue(useStoreBooking().slot);
}
