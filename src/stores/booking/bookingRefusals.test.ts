/*
 * Checks the messages for refused bookings, open slots and cancellations against the real English
 * texts. Whole messages are compared, so an unexpected title or shop flag fails a test as well.
 */
import { beforeAll, expect, test } from 'vitest';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { _resultBooking, _resultBookingOpenSlot, _resultDeleteBooking } from './bookingRefusals';

// The messages are read from the current translations, so a locale must be set before any of them
// is made.
beforeAll(() => setCurrentLocale('en-GB'));

const general = { title: 'Error', text: 'An error has occurred' };
const blocked = (detail?: object) => ({ reason: 'CLUB_BLOCKED_YOU', detail });
const [from, until] = ['2030-05-06T12:00:00', '2030-05-08T12:00:00'];

// The first row carries a known reason and a server text, yet `authFailed` must hide both. The
// reason 'constructor' exists on every plain object, so it shows that just the table's own keys
// count. An error without a response and null must both end in the general message.
test.each([
  [{ restCode: 'authFailed', reason: 'PAST_CLASS', userMsg: 'Token 7 expired' }, general],
  [{ reason: 'FULL_AFTER', userMsg: 'Sold out' }, { text: 'Sorry, this course is already full.' }],
  [
    { reason: 'constructor', userMsg: 'Ask us' },
    { title: 'Error', text: 'Ask us' },
  ],
  [{ userMsg: '' }, general],
  [new TypeError('Network request failed'), general],
  [null, general],
  [{ reason: 'TOO_EARLY_TO_BOOK' }, { text: 'It is still too early to book.' }],
  [
    { reason: 'WEEK_RESTRICTION_REACHED', detail: { timeRestriction: 3 } },
    { text: 'Your subscription is limited to 3 bookings per week' },
  ],
  [blocked(), { text: 'The club has disabled your ability to book' }],
  [
    blocked({ until }),
    { text: 'The club has disabled your booking ability until Wednesday 8 May 2030' },
  ],
  [
    blocked({ from }),
    { text: 'The club has disabled your ability to book from the Monday 6 May 2030' },
  ],
  [
    blocked({ from, until }),
    {
      text: 'The club has disabled your ability to book from Monday 6 May 2030 to Wednesday 8 May 2030',
    },
  ],
])('a booking refused with %j', (failure, message) => {
  expect(_resultBooking(failure)).toEqual(message);
});

test('a class that opens later says when', () => {
  // `notBefore` is what turns the plain "too early" text into one with a date. The table above has
  // the same reason without a class.
  const seance = { id: 1, name: 'Yoga', starts: until, ends: until, bookable: { notBefore: from } };
  expect(_resultBooking({ reason: 'TOO_EARLY_TO_BOOK' }, seance)).toEqual({
    title: 'Error',
    text: 'Try again from Monday, 6 May 2030 12:00',
  });
});

test('an open slot knows fewer reasons, and never leads to the shop', () => {
  const missing = { reason: 'MISSING_SUBSCRIPTION_REQUIREMENT' };
  // Both tables know this reason and share its text, but the booking table replaces the row with
  // one that sets `forwardToShop`.
  expect(_resultBooking(missing).forwardToShop).toBe(true);
  expect(_resultBookingOpenSlot(missing)).toEqual({ text: _resultBooking(missing).text });
  // `FULL_AFTER` is known for classes only, so here it falls back to the general message.
  expect(_resultBookingOpenSlot({ reason: 'FULL_AFTER' })).toEqual(general);
});

// An empty server text must count as none, so that the reason is looked up after all.
test('the server’s text wins over the reason of a refused cancellation, unless it is empty', () => {
  const reason = 'TOO_LATE_TO_DELETE';
  expect(_resultDeleteBooking({ reason, userMsg: 'Call us' })).toEqual({ text: 'Call us' });
  expect(_resultDeleteBooking({ reason, userMsg: '' })).toEqual({
    title: 'Error',
    text: 'It is too late to cancel.',
  });
});
