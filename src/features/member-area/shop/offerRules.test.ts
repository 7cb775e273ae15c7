/*
 * Checks the rules that turn offers into list rows and cart lines, and the choice of the
 * subscription that an option joins. The offers come from one small helper and the dates are
 * fixed, so no result depends on the day of the run.
 */
import { expect, test } from 'vitest';
import type { ShopProductResamania } from '@/stores/member-area/cartApi';
import {
  filterOffers,
  findOptionHolder,
  listOfferRows,
  listStartDates,
  prepareProductForCart,
} from './offerRules';

/**
 * The productId follows from the id, and the upgrade test relies on this: 'product cash' is the
 * offer 'cash'. The given fields come last and win over the defaults.
 */
const offer = (id: string, fields: Partial<ShopProductResamania>): ShopProductResamania => ({
  id,
  productId: `product ${id}`,
  behavior: [],
  ...fields,
});

const startDate = '2030-05-06';
const repaymentSchedule = { startDate, debitDay: 5 };

// Each kind gets the same three choices, so a difference between the lines comes from the kind
// alone.
test.each([
  ['stock', {}],
  ['counter_line', { implementation: { startDate } }],
  ['subscription', { implementation: { startDate }, repaymentSchedule }],
  [
    'subscription_option',
    { implementation: { startDate, subscriptionId: 's' }, repaymentSchedule },
  ],
])('the cart line of a %s', (kind, fields) => {
  const line = prepareProductForCart(
    offer('1', { behavior: [{ behavior: `/behaviors/${kind}` }] }),
    {
      startDate,
      debit: { date: '2030-06-05', debitDay: 5, specificDay: null },
      subscriptionId: 's',
    },
  );
  // toEqual ignores properties that are undefined, such as the specificDay made from null or the
  // subscriptionId of a kind that is not an option.
  expect(line).toEqual({ offerId: '1', productId: 'product 1', ...fields });
});

// Half past midnight and half past eleven at night are the times at which a detour through UTC
// would shift the day in many time zones. Month 2 is March, so 30 days after the 15th is 14 April,
// and the set shows that no day comes twice.
test.each([0, 23])('at %i:30 the start dates begin with the member’s own day', (hour) => {
  const days = listStartDates(new Date(2030, 2, 15, hour, 30).getTime());
  expect([days[0], days.at(-1), new Set(days).size]).toEqual(['2030-03-15', '2030-04-14', 31]);
});

test('offers are listed by type and tab, and an upgrade lists only what may replace', () => {
  // 'neither' has a schedule that is no array and has no occurrences, so it belongs to neither
  // tab.
  const offers = [
    offer('lock', { type: 'regular' }),
    offer('cash', { type: 'subscription', repaymentSchedule: [] }),
    offer('debit', { type: 'subscription', repaymentSchedule: { occurrences: 12 } }),
    offer('neither', { type: 'subscription', repaymentSchedule: {} }),
  ];
  const [lock, cash, debit] = offers;
  expect(listOfferRows(offers, 'monthly')).toEqual(['subscription', debit, lock]);
  expect(listOfferRows(offers, 'fully')).toEqual(['subscription', cash, lock]);
  // The entry without a target must match no offer and must not cause an error.
  const upsellPossible = [{ toId: { value: 'product cash' } }, { toId: null }];
  expect(filterOffers(offers, { upsellPossible })).toEqual([cash]);
});

// The expected product stands last, so find has to turn down each of the others first, for its
// club, its credits, its flag or its date. It has no end date itself and still counts as running.
test('an option joins a running subscription of the club, and no ticket book', () => {
  const held = { club: { id: 'club' }, options: [] };
  const products = [
    { ...held, id: 'elsewhere', club: { id: 'other' } },
    { ...held, id: 'book', credits: { initial: 10 } },
    { ...held, id: 'flagged', isExpired: true },
    { ...held, id: 'over', expireAt: '2030-01-01' },
    { ...held, id: 'running' },
  ];
  expect(findOptionHolder(products, 'club', Date.parse(startDate))?.id).toBe('running');
});
