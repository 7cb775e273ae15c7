/*
 * Checks the three warning texts against the real English translations, with a fixed time and
 * varying bookings.
 */
import { expect, test } from 'vitest';
import { loadTranslations } from '@/localization/loadTranslations';
import type { Booking } from '@/stores/booking/bookingApi';
import { getDeletionWarnings } from './deletionWarnings';

const texts = (await loadTranslations('en-GB')).AccountDeleteScreen;
/**
 * Months count from zero, so this is noon on 6 May 2030, local time like the bookings below.
 */
const now = new Date(2030, 4, 6, 12).getTime();
const athlete = { id: 'me', email: '', firstname: 'Léa', lastname: null, clubs: [{ id: 'one' }] };
/**
 * Without the second argument canceled is undefined, which still counts as held.
 */
const booking = (time: string, canceled?: boolean) =>
  ({ seance: { starts: `2030-05-06T${time}:00` }, canceled }) as Booking;

// A start at 12:01 counts, one at 12:00 does not, because it must lie after now.
test.each([
  [[booking('12:01', false), booking('18:00')], '2 reservations will be canceled'],
  [[booking('18:00', false), booking('19:00', true)], '1 reservations will be canceled'],
  [[booking('09:00', false), booking('12:00', false)], 'You don’t have any reservations'],
])('only bookings that are held and still to come count (%#)', (bookings, text) => {
  expect(getDeletionWarnings(texts, athlete, bookings, now).map(({ text }) => text)).toEqual([
    expect.stringMatching(/under the name Léa +will be deleted/),
    text,
    'You will be removed from 1 club',
  ]);
});
