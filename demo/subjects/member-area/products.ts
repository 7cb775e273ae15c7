/*
 * Shows what a member holds, from subscriptions with their options to ticket books, and lets a
 * subscription be cancelled. The shown values are worked out from the account's holdings on each
 * request: describe gives the common part, which toSubscription and toProduct extend. Tickets are
 * not counted per book but shared out from the member's booking rights. Cancelling only sets a
 * flag on the holding, which the other routes then reflect.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { dayInMs, momentAt, today, toIso } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import { type Athlete, clubsOf, type World } from '../../world.ts';
import { bookingRightsOf } from '../planning/rights.ts';
import {
  type Account,
  debitDaysOf,
  findRunningSubscription,
  type Holding,
  holdingsOfType,
  isOver,
  noonOf,
  optionsOf,
} from './account.ts';
import { accountOf, readAccount, requireContact } from './accountOf.ts';
import { cancellationReasons, hasManagementService, registrationFee } from './catalog.ts';
import { productIdOf } from './offers.ts';

/**
 * Ids follow the position in cancellationReasons, starting at 1. Reordering that list changes what
 * an id means, both in the listed motives and in the check of a cancellation.
 */
const motiveIdOf = (index: number) => `/cancellation_motives/${index + 1}`;

/**
 * The whole form is checked, but the handler uses the subscription alone. The dates sent do not
 * move the end of the holding.
 */
const cancellation = z.object({
  receptionDate: z.iso.date(),
  cancellationDate: z.iso.date(),
  subscription: text,
  inputChannel: z.literal('admin'),
  cancellationMotiveId: z.enum(cancellationReasons.map((_, index) => motiveIdOf(index))),
  refundPolicy: z.literal('period_end'),
  requiresCertificate: z.boolean(),
});

/** The evening before, so that the last day is the same in every European time zone. */
const endOf = (club: Club, { endsOn }: Holding) => toIso(momentAt(club, endsOn, '21:00') - dayInMs);

function describe(account: Account, holding: Holding) {
  const { club } = account;
  return {
    id: holding.id,
    name: inLanguage(club, holding.offer.name),
    description: inLanguage(club, holding.offer.description),
    club: { id: club.record.id, name: club.record.name, appIcon: club.record.appIcon },
    purchasedAt: noonOf(club, holding.boughtOn),
    expireAt: endOf(club, holding),
    options: optionsOf(account, holding).map((option) => ({
      name: inLanguage(club, option.offer.name),
      description: inLanguage(club, option.offer.description),
      validFrom: noonOf(club, option.startsOn),
      engagedThrough: endOf(club, option),
    })),
  };
}

/**
 * A cancelled subscription still runs to its end, so terminatedAt equals expireAt; it is null
 * while nothing is cancelled.
 */
const toSubscription = (account: Account, holding: Holding) => ({
  ...describe(account, holding),
  terminatedAt: holding.isCancelled ? endOf(account.club, holding) : null,
  contractId: holding.contractNumber,
  upsells: (holding.offer.upgrades ?? []).map((key) => ({
    toId: { value: productIdOf(account.club, key) },
  })),
});

/** Bookings take from one pool of tickets. The oldest book counts as used up first. */
function ticketsLeftIn(account: Account, book: Holding): number {
  const { world, athlete, club } = account;
  const books = holdingsOfType(account, 'counter').filter((each) => !isOver(account, each));
  // Besides giving an expired book nothing, this makes sure that indexOf below finds the book.
  if (!books.includes(book)) return 0;
  // Relies on the holdings being in order of age, the oldest first.
  const inNewer = books
    .slice(books.indexOf(book) + 1)
    .reduce((sum, { offer }) => sum + (offer.tickets ?? 0), 0);
  // With 12 tickets left, a book of 5 and a newer one of 10, the older shows 12 - 10 = 2 and the
  // newer min(12, 10) = 10. With 7 left, the older would come to -3 and shows 0, and the newer
  // shows 7.
  const left = bookingRightsOf(world, athlete, club).tickets - inNewer;
  return Math.max(0, Math.min(left, book.offer.tickets ?? 0));
}

function toProduct(account: Account, holding: Holding) {
  const { club } = account;
  const { tickets, rhythm } = holding.offer;
  // An undefined articleId vanishes from the JSON, so products of clubs without a management
  // service carry none.
  return {
    ...describe(account, holding),
    articleId: hasManagementService(club) ? `/articles/${holding.id}` : undefined,
    clubsName: club.record.name,
    credits: tickets ? { initial: tickets, remaining: ticketsLeftIn(account, holding) } : null,
    isExpired: isOver(account, holding),
    validFrom: toIso(momentAt(club, holding.boughtOn, '00:00')),
    validThrough: endOf(club, holding),
    autoRenewal: Boolean(rhythm) && !holding.isCancelled,
  };
}

/**
 * Serves both product routes. The flag splits the clubs, so each club appears in exactly one of
 * them. Options are left out here, as they are listed within their subscription. The reversal
 * works on the mapped copy; reversing the holdings themselves would upset the order on which
 * ticketsLeftIn relies.
 */
function productsOf(world: World, athlete: Athlete, isManaged: boolean) {
  return clubsOf(world, athlete.id)
    .filter((club) => hasManagementService(club) === isManaged)
    .map((club) => accountOf(world, athlete, club))
    .flatMap((account) =>
      account.holdings
        .filter(({ offer }) => offer.type === 'subscription' || offer.type === 'counter')
        .map((holding) => toProduct(account, holding))
        .reverse(),
    );
}

function toTerms({ world, club }: Account, holding: Holding) {
  const { id, offer, startsOn } = holding;
  if (offer.type !== 'subscription') return { id, startDate: noonOf(club, startsOn) };
  // Both are plain dates and are read as UTC midnight, so the difference is in whole days,
  // whatever the clock changes. 100 days left give 100 / 30.5, rounded to 3 months; past the end
  // it stays at 0.
  const daysLeft = (Date.parse(holding.endsOn) - Date.parse(today(world, club))) / dayInMs;
  return {
    id,
    startDate: noonOf(club, startsOn),
    rhythmBilling: offer.rhythm ?? 'annual',
    isFirstDueIncluded: true,
    engagementPeriod: offer.months,
    engagementRemaining: Math.max(0, Math.round(daysLeft / 30.5)),
    registrationFee: offer.key === 'off-peak' ? registrationFee : 0,
  };
}

function scheduleOf(account: Account, holding: Holding) {
  const options = optionsOf(account, holding);
  return debitDaysOf(holding).map((day) => {
    // An option joins the bill from the first debit day on or after its start. If it starts on 10
    // May and debits fall on the 5th, it is first charged on 5 June.
    const charged = [holding, ...options.filter(({ startsOn }) => startsOn <= day)];
    return {
      date: noonOf(account.club, day),
      articleName: charged.map(({ offer }) => inLanguage(account.club, offer.name)).join(' + '),
      finalAmount: charged.reduce((sum, { offer }) => sum + offer.price, 0),
    };
  });
}

/** The part of the present period that is paid for and will not be used. */
export function creditFor({ world, club }: Account, holding: Holding): number {
  const now = today(world, club);
  // The end of the holding closes the last period, which has no debit after it. The end must lie
  // after today, or no border is found and the calculation has no period to work on.
  const borders = [...debitDaysOf(holding), holding.endsOn];
  const next = borders.findIndex((day) => day > now);
  // Before the first debit day there is no period to divide, so the full price counts.
  if (next === 0) return holding.offer.price;
  const [from, to] = [Date.parse(borders[next - 1]), Date.parse(borders[next])];
  // At a price of 3000 for the period from 5 June to 5 July, 20 June leaves 15 of 30 days, so
  // 1500. On a debit day itself the full price is left. Options are not included.
  return Math.round((holding.offer.price * (to - Date.parse(now))) / (to - from));
}

export const requireRunningSubscription = (account: Account, id?: string): Holding =>
  findRunningSubscription(account, id) ?? refuse(404, { resource: { type: 'Subscription' } });

/** The products that the app's own server keeps, for clubs without a management service. */
export const ownProduct = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => c.json(productsOf(world, c.var.athlete, false)));

export const products = (world: World) =>
  new Hono<ClubEnv>()
    .get('/subscription', (c) => {
      const account = readAccount(world, c, 'clubId');
      const held = holdingsOfType(account, 'subscription');
      return c.json(held.map((holding) => toSubscription(account, holding)));
    })
    .get('/product', (c) => c.json(productsOf(world, c.var.athlete, true)))
    .get('/product/:articleId', (c) => {
      const account = readAccount(world, c, 'club');
      // The parameter is a whole '/articles/…' path, as toProduct gives it, so it has to be
      // URL-encoded to fit one segment.
      const held = account.holdings.find(
        ({ id }) => `/articles/${id}` === c.req.param('articleId'),
      );
      return c.json(toTerms(account, held ?? refuse(404)));
    })
    .get('/duesSchedule', (c) => {
      const account = readAccount(world, c, 'club');
      const held = account.holdings.find(({ id }) => id === c.req.query('subscriptionId'));
      if (!held) return refuse(404);
      // A ticket book or an option has no schedule and gets an empty list; only an unknown id is a
      // 404.
      return c.json(held.offer.type === 'subscription' ? scheduleOf(account, held) : []);
    })
    .get('/cancellationMotives', (c) => {
      const { club } = readAccount(world, c, 'clubId');
      const motives = cancellationReasons.map((names, index) => ({
        id: motiveIdOf(index),
        name: inLanguage(club, names),
      }));
      return c.json({ motives });
    })
    .get('/cancellationDueToRefund', (c) => {
      const account = requireContact(world, c, 'clubId');
      const held = requireRunningSubscription(account, c.req.query('serviceId'));
      return c.json({ amountDue: creditFor(account, held) });
    })
    .post('/cancellation', async (c) => {
      const account = requireContact(world, c, 'clubId');
      const { subscription } = await readBody(c, cancellation);
      const held = requireRunningSubscription(account, subscription);
      // Refuses a repeat with 409, apart from the 404 for a subscription that is not running.
      if (held.isCancelled) refuse(409, { restCode: 'alreadyCancelled' });
      // endsOn stays as it is. From now on the subscription shows a terminatedAt, and its product
      // no longer renews itself.
      held.isCancelled = true;
      return c.json({ id: idOf('cancellation', held.id) }, 201);
    });
