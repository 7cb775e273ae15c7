/*
 * Runs one class, from 12:00 to 13:00, through a table of clock times, overrides and bookings, and
 * checks the single status that comes out.
 */
import { expect, test } from 'vitest';
import type { Booking } from '@/stores/booking/bookingApi';
import type { Seance } from '@/stores/seance/seanceApi';
import { type BookingStatus, bookingStatus } from './bookingStatus';

const yoga = { id: 1, name: 'Yoga', starts: '2030-05-06T12:00:00', ends: '2030-05-06T13:00:00' };
const open = { bookable: { enabled: true } };
const full = { bookable: { enabled: true, block: { reason: 'FULL' } } };
const live = { isLive: true };

// Several rows pin the strict comparisons: a live class is 'past' at exactly 12:00:00 and 'live'
// one second later, while an ordinary class is still 'available' at 12:00:00.
test.each<[BookingStatus, string, Partial<Seance>, Partial<Booking>?]>([
  ['external', '14:00:00', { ...live, bookable: { externalLink: 'https://club.example' } }],
  ['liveReminder', '11:59:59', live],
  ['past', '12:00:00', live],
  ['live', '12:00:01', live],
  ['past', '13:00:00', live],
  ['available', '12:00:00', open],
  ['past', '12:00:01', open, { canceled: false }],
  ['past', '09:00:00', { bookable: { enabled: true, block: { reason: 'PAST_CLASS' } } }],
  ['booked', '09:00:00', full, { canceled: false }],
  ['waiting', '09:00:00', open, { canceled: false, waiting: true }],
  ['full', '09:00:00', full, { canceled: true }],
  ['freeAccess', '09:00:00', open, {}],
  ['freeAccess', '09:00:00', { bookable: null }],
  ['queue', '09:00:00', { bookable: { enabled: true, type: 'waitingList' } }],
])('%s at %s: %j with the booking %j', (status, time, seance, booking) => {
  const now = new Date(`2030-05-06T${time}`).getTime();
  // A row without a fourth entry passes undefined, so there is no booking. A row with {} passes a
  // booking whose canceled is undefined, which counts as neither active nor absent.
  expect(
    bookingStatus({ ...yoga, ...seance }, booking && { id: 1, seance: yoga, ...booking }, now),
  ).toBe(status);
});
