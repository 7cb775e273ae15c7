/*
 * Checks which days toCancellationRequest sends, with and without a usable end date.
 */
import { expect, test } from 'vitest';
import { toCancellationRequest } from './toCancellationRequest';

// Midnight at +02:00 on 1 July is 22:00 UTC on 30 June, hence the earlier day.
test.each([
  ['2030-07-01', '2030-07-01'],
  ['2030-07-01T00:00:00+02:00', '2030-06-30'],
  ['soon', '2030-05-05'],
  [null, '2030-05-05'],
])('a subscription that ends at %s is cancelled for %s', (expireAt, cancellationDate) => {
  // Half past midnight at +02:00 is 22:30 UTC on 5 May, so both the reception day and the fallback
  // are 2030-05-05.
  const now = new Date('2030-05-06T00:30:00+02:00');
  expect(toCancellationRequest({ id: 's', expireAt }, 'm', now)).toMatchObject({
    receptionDate: '2030-05-05',
    cancellationDate,
  });
});
