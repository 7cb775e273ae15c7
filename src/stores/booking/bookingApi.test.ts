/*
 * Checks how `splitBookings` divides and orders bookings around a fixed noon.
 */
import { expect, test } from 'vitest';
import { splitBookings } from './bookingApi';

test('both lists begin nearest to now, and a cancelled booking is not upcoming', () => {
  // Each id is also the starting hour. The 12 o'clock class starts exactly at `now` and must count
  // as future.
  const bookings = ['14', '08', '12', '13', '11'].map((id) => ({
    id,
    seance: { id, name: 'Yoga', starts: `2030-05-06T${id}:00:00`, ends: '' },
    canceled: id === '13' || undefined,
  }));
  const { futureBookings, pastBookings } = splitBookings(
    bookings,
    new Date('2030-05-06T12:00').getTime(),
  );
  expect([futureBookings, pastBookings].map((list) => list.map(({ id }) => id))).toEqual([
    ['12', '14'],
    ['11', '08'],
  ]);
});
