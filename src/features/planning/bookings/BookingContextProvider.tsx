/*
 * Splits the stored bookings into future and past ones and shares both lists with the components
 * below. The lists come from the store's listener, while useBookings supplies the reload and its
 * state. An error is passed on only until the first lists arrive.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { createScreenContext } from '@/app/contexts/createScreenContext';
import { useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import { type BookingLists, splitBookings } from '@/stores/booking/splitBookings';
import { useBookings } from '@/stores/booking/useBookings';
import { useProvided } from '@/stores/slot/useProvided';

type BookingContextValue = BookingLists & {
  isFetching: boolean;
  /** Why there are no lists yet. */
  error: unknown;
  onRefresh(): void;
};

const BookingContext = createScreenContext<BookingContextValue | null>(null);
const noBookings: BookingLists = { futureBookings: [], pastBookings: [] };

export function BookingContextProvider({ children }: { children: ReactNode }) {
  const { addStoreBookingListener } = useStoreBooking();
  const { isReloading, error, reload } = useBookings();
  const [lists, setLists] = useState<BookingLists>();
  // The split uses the time of the store's report, so the passing of time alone moves no booking
  // from one list to the other.
  useEffect(
    () =>
      addStoreBookingListener(({ bookings }) => setLists(splitBookings(bookings, Date.now())))
        .remove,
    [addStoreBookingListener],
  );

  const value = {
    ...(lists ?? noBookings),
    isFetching: !lists || isReloading,
    error: lists ? undefined : error,
    onRefresh: reload,
  };
  return <BookingContext value={value}>{children}</BookingContext>;
}

export const useContextBooking = () => useProvided(BookingContext);
