/*
 * Checks the two wordings of a class's status, the short one of a row and the full one of the
 * details screen, against real English translations. One helper builds both texts from the same
 * facts, so a table row shows side by side where they differ. A separate test repeats some cases
 * with the numbers hidden.
 */
import { beforeAll, expect, test } from 'vitest';
import { getCurrentTranslations, setCurrentLocale } from '@/localization/LocalizationProvider';
import type { Bookable } from '@/stores/seance/seanceApi';
import type { BookingStatus } from './bookingStatus';
import { getIndication, getStatusMessage } from './statusTexts';

// The expected strings are English. The helper reads the translations when a test calls it, so
// this hook has already run.
beforeAll(() => setCurrentLocale('en-GB'));

const yoga = { id: 1, name: 'Yoga', starts: '', ends: '' };
/**
 * With 20 places, taken(18) leaves 2, and taken(21) is an overbooked class that counts as 0 left.
 */
const taken = (bookingsCount: number) => ({ bookingLimit: 20, bookingsCount, waitingCount: 4 });

function describe(
  status: BookingStatus,
  bookable: Bookable,
  costSignIn: number,
  isHidden: boolean,
) {
  const { PVLBookingButton, CourseBookingStatus } = getCurrentTranslations();
  const facts = {
    status,
    seance: { ...yoga, bookable },
    booking: { id: 1, seance: yoga, costSignIn },
  };
  // Position 3 in the queue gives "2 participants ahead of you", as the member is not counted.
  return [
    getIndication(PVLBookingButton, facts, isHidden),
    getStatusMessage(CourseBookingStatus, facts, { isHidden, position: 3 }),
  ];
}

const registered = 'You are registered for this session';

test.each<[BookingStatus, Bookable, number, string, string]>([
  ['available', taken(18), 0, '2 available spots', '2 places are available'],
  ['available', taken(19), 0, '1 spot available', '1 place is available'],
  ['available', { bookingLimit: null, bookingsCount: 3 }, 0, '', ''],
  ['booked', taken(21), 0, '', registered],
  ['booked', taken(5), 2, '2 units debited', `${registered} - 2 units debited`],
  ['queue', taken(20), 0, 'Waiting list', '4 Registered in the waiting list'],
  ['waiting', taken(20), 0, 'Waiting list', '2 participants ahead of you on the waiting list'],
  ['full', taken(20), 0, '', 'The class is full'],
])('%s with %j at a cost of %i', (status, bookable, cost, row, line) => {
  expect(describe(status, bookable, cost, false)).toEqual([row, line]);
});

test('a club may keep its numbers to itself', () => {
  // The queue wording of a row contains no number, so hiding leaves it unchanged.
  expect(describe('booked', taken(5), 0, true)).toEqual(['', registered]);
  expect(describe('queue', taken(20), 0, true)).toEqual(['Waiting list', 'Waiting list available']);
  expect(describe('waiting', taken(20), 0, true)[1]).toBe('You are on the waiting list');
});
