import { useState } from 'react';
import { useContextReview } from '@/stores/review/ReviewProvider';
import { createProvider } from '@/stores/slot/createProvider';
import { useStoreSlot } from '@/stores/slot/useStoreSlot';
import { createBookingSlotOptions, createBookingStore } from './bookingStore';

/** The member's bookings, and the only way to book and to cancel. */
export const [StoreBookingProvider, useStoreBooking] = createProvider(function useBookingStore() {
  const [options] = useState(createBookingSlotOptions);
  const slot = useStoreSlot(options);
  const { updateBookingCount } = useContextReview();
  return useState(() => ({ ...createBookingStore(slot, updateBookingCount), slot }))[0];
});
