import { useSyncExternalStore } from 'react';
import type { Booking } from '@/stores/booking/bookingApi';
import { useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { type BookingStatus, bookingStatus } from './bookingStatus';

/** The status of one class. A change to another class's booking does not render the caller again. */
export function useBookingStatus(seance: Seance): [BookingStatus, Booking | undefined] {
  const { slot } = useStoreBooking();
  const getBooking = () => slot.getState().value?.bookingMap.get(String(seance.id));
  const getStatus = () =>
    slot.getState().value ? bookingStatus(seance, getBooking(), Date.now()) : 'loading';
  return [
    useSyncExternalStore(slot.subscribe, getStatus),
    useSyncExternalStore(slot.subscribe, getBooking),
  ];
}
