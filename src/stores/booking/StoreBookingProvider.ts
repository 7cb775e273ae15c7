import { useState } from 'react';
import { createProvider } from '@/app/contexts';
import type { Load } from '@/app/loading/useLoad';
import { useSlotValue, useStoreSlot } from '@/stores/createStore';
import { useContextReview } from '@/stores/ReviewProvider';
import { type Bookings, createBookingSlotOptions, createBookingStore } from './bookingStore';

/** The member's bookings, and the only way to book and to cancel. */
export const [StoreBookingProvider, useStoreBooking] = createProvider(function useBookingStore() {
  const [options] = useState(createBookingSlotOptions);
  const slot = useStoreSlot(options);
  const { updateBookingCount } = useContextReview();
  return useState(() => ({ ...createBookingStore(slot, updateBookingCount), slot }))[0];
});

/** The member's bookings, current after every change made anywhere in the app. */
export function useBookings(): Load<Bookings> {
  return useSlotValue(useStoreBooking().slot);
}
