/*
 * Splits bookings by start time into coming and past ones, sorting filtered copies so that the
 * input keeps its order.
 */
import { DateUtils } from '@/localization/DateUtils';
import type { Booking } from './bookingApi';

export type BookingLists = { futureBookings: Booking[]; pastBookings: Booking[] };

const startOf = ({ seance }: Booking) => DateUtils.date(seance.starts ?? null).valueOf();

/** Both lists begin with the class that is nearest to `now`. */
export function splitBookings(bookings: readonly Booking[], now: number): BookingLists {
  // A class that starts exactly at `now` is still future. A cancelled one is left out there but
  // stays among the past.
  return {
    futureBookings: bookings
      .filter((booking) => startOf(booking) >= now && booking.canceled !== true)
      .sort((one, other) => startOf(one) - startOf(other)),
    pastBookings: bookings
      .filter((booking) => startOf(booking) < now)
      .sort((one, other) => startOf(other) - startOf(one)),
  };
}
