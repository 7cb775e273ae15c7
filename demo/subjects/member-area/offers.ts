/*
 * Turns the catalog's offers into what the app shows in its shop, and proposes the days on which a
 * debit may fall. Ids are derived from the club and the offer's key instead of being stored, so
 * other code can work out the same id from the same two values. The description is kept apart from
 * the ids and billing fields because the articles of a cart need it too.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readQuery } from '../../http/input.ts';
import { addDays, weekdayOf } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { iconPicture } from '../../pictures/addresses.ts';
import type { World } from '../../world.ts';
import { addMonths } from './account.ts';
import { readAccount } from './accountOf.ts';
import { type Offer, offersOf } from './catalog.ts';

export const offerIdOf = (club: Club, key: string): string => idOf('offer', club.record.id, key);

/**
 * Has the form of a path. The upgrades of a subscription are given in the same form, so they can
 * be matched with the productId of an offer.
 */
export const productIdOf = (club: Club, key: string): string =>
  `/products/${idOf('product', club.record.id, key)}`;

/**
 * Looked up by the type of the offer, so each type in the catalog needs an entry.
 */
const behaviors = {
  subscription: '/behaviors/subscription',
  subscription_option: '/behaviors/subscription_option',
  counter: '/behaviors/counter_line',
  regular: '/behaviors/stock',
};

const recurrences = {
  monthly: { en: 'per month, for 12 months', fr: 'par mois, pendant 12 mois' },
  week4: { en: 'every 4 weeks', fr: 'toutes les 4 semaines' },
};

/**
 * Each of these days exists in every month, February included.
 */
export const debitDaysOfMonth = [5, 15, 25];

/** What an offer and an article of a cart have in common. */
export function describeOffer(club: Club, offer: Offer, startDate?: string) {
  const { highlights, icons, rhythm } = offer;
  // Without highlights this stays undefined, and the description becomes null rather than an empty
  // list.
  const points = highlights && inLanguage(club, highlights).map((point) => `<li>${point}</li>`);
  const behavior = behaviors[offer.type];
  return {
    name: inLanguage(club, offer.name),
    description: inLanguage(club, offer.description),
    price: offer.price,
    recurrence: rhythm ? inLanguage(club, recurrences[rhythm]) : '',
    thumbnailDescription: points ? `<ul>${points.join('')}</ul>` : null,
    thumbnailUrl: icons ? iconPicture(icons, { aspect: 1 }) : null,
    behavior: [{ behavior, behaviorId: behavior, implementation: { startDate } }],
  };
}

/**
 * No start date is passed, so implementation is an empty object in the JSON. The cart can give
 * one.
 */
const toOffer = (club: Club, offer: Offer) => ({
  ...describeOffer(club, offer),
  id: offerIdOf(club, offer.key),
  productId: productIdOf(club, offer.key),
  type: offer.type,
  repaymentSchedule: offer.rhythm ? { occurrences: offer.months } : [],
  rhythmBilling: offer.rhythm,
  isProrated: false,
});

/**
 * Weekly billing leaves no choice: the only day is 28 days after the start, on the same weekday. A
 * start on 2030-05-06 gives 2030-06-03.
 */
function allowedDebitDays(startDate: string, isWeekly: boolean) {
  if (isWeekly) {
    const date = addDays(startDate, 28);
    return [{ date, debitDay: weekdayOf(date) + 1, specificDay: date }];
  }
  // The day is put into the month of the start and moved on by one month, so even the 5th comes
  // after the start. For 2030-05-06 the choices are 5, 15 and 25 June. Padding turns 5 into '05',
  // as an ISO date needs.
  return debitDaysOfMonth.map((debitDay) => ({
    date: addMonths(startDate.slice(0, 8) + String(debitDay).padStart(2, '0'), 1),
    debitDay,
  }));
}

/**
 * Query values are text, and plain truthiness would take 'false' for true; stringbool reads the
 * word.
 */
const debitQuery = z.object({ startDate: z.iso.date(), isWeeklyDebit: z.stringbool() });

export const offersOnSale = (world: World) =>
  new Hono<ClubEnv>()
    .get('/productAvailable', (c) => {
      const { club } = readAccount(world, c, 'clubId');
      return c.json(offersOf(club).map((offer) => toOffer(club, offer)));
    })
    .get('/allowedDebitDayGet', (c) => {
      readAccount(world, c, 'clubId');
      const { startDate, isWeeklyDebit } = readQuery(c, debitQuery);
      return c.json(allowedDebitDays(startDate, isWeeklyDebit));
    });
