/*
 * Pins which subscription counts as current and which text key its dates lead to, against a fixed
 * day so that the clock has no influence.
 */
import { expect, test } from 'vitest';
import { findCurrentSubscription, getDateLine } from './holdings';

const now = Date.parse('2030-05-06');
const held = { id: '', club: { id: 'club' }, upsells: [], options: [] };

test('the current subscription is one without an end, else the oldest that still runs', () => {
  // The first would win without the club filter, as it has no end, and the second without the
  // expiry filter, as the earliest purchase.
  const ending = [
    { ...held, id: 'elsewhere', club: { id: 'other' } },
    { ...held, id: 'over', purchasedAt: '2020-01-01', expireAt: '2030-01-01' },
    { ...held, id: 'newer', purchasedAt: '2030-04-01', expireAt: '2031-01-01' },
    { ...held, id: 'older', purchasedAt: '2029-04-01', expireAt: '2031-01-01' },
  ];
  // The latest purchase of all, so it can win only by having no end.
  const endless = { ...held, id: 'endless', purchasedAt: '2030-05-01' };
  expect(findCurrentSubscription(ending, 'club', now)?.id).toBe('older');
  expect(findCurrentSubscription([...ending, endless], 'club', now)?.id).toBe('endless');
});

test.each([
  [{ terminatedAt: '2030-06-01' }, 'terminatedUntil'],
  [{ terminatedAt: '2030-04-01' }, 'terminatedSince'],
  [{ expireAt: '2030-04-01' }, 'expired'],
  [{}, 'subscribeSince'],
])('a subscription with %j reads %s', (dates, key) => {
  expect(getDateLine({ ...held, ...dates }, now).key).toBe(key);
});
