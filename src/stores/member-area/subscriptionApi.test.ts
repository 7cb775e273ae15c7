/*
 * Checks which ticket books `ticketRemaining` counts, by changing one book of 4 remaining tickets
 * at a fixed time.
 */
import { expect, test } from 'vitest';
import { type MemberProduct, ticketRemaining } from './subscriptionApi';

const now = Date.parse('2030-05-06T10:00:00Z');
const book: MemberProduct = { id: '1', credits: { initial: 10, remaining: 4 }, options: [] };

// Without `validFrom` the window is ignored, so even an end in 2020 leaves 4. Zero `initial`
// credits mean no ticket book.
test.each<[string, Partial<MemberProduct>, number]>([
  ['without dates', {}, 4],
  ['with half a window', { validThrough: '2020-01-01' }, 4],
  ['on its last moment', { validFrom: '2030-01-01', validThrough: '2030-05-06T10:00:00Z' }, 4],
  ['not valid yet', { validFrom: '2030-06-01', validThrough: '2031-01-01' }, 0],
  ['expired', { isExpired: true }, 0],
  ['that is a subscription', { credits: { initial: 0, remaining: 4 } }, 0],
])('a book %s', (_, change, count) => {
  expect(ticketRemaining([{ ...book, ...change }], now)).toBe(count);
});
