import { DateUtils } from '@/localization/DateUtils';
import type { Booking } from '@/stores/booking/bookingApi';
import type { Seance } from '@/stores/seance/seanceApi';

export type BookingStatus =
  | 'loading'
  | 'external'
  | 'live'
  | 'liveReminder'
  | 'past'
  | 'booked'
  | 'waiting'
  | 'full'
  | 'freeAccess'
  | 'available'
  | 'queue';

/** What the member can do with a class, once their bookings are known. */
export function bookingStatus(
  { bookable, isLive, starts, ends }: Seance,
  booking: Booking | undefined,
  now: number,
): BookingStatus {
  if (bookable?.externalLink) return 'external';
  const start = DateUtils.date(starts).valueOf();
  if (isLive) {
    if (now < start) return 'liveReminder';
    return now > start && now < DateUtils.date(ends).valueOf() ? 'live' : 'past';
  }
  const blockReason = bookable?.block?.reason;
  if (now > start || blockReason === 'PAST_CLASS') return 'past';
  if (booking?.canceled === false) return booking.waiting === true ? 'waiting' : 'booked';
  // A cancelled booking that the server still lists keeps the class closed.
  if (booking || bookable?.enabled !== true) return blockReason === 'FULL' ? 'full' : 'freeAccess';
  return bookable.type === 'waitingList' ? 'queue' : 'available';
}
