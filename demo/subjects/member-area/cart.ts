/*
 * Takes a sale from an empty cart to a paid invoice. The client opens a cart, adds offers one by
 * one, may set a promo code, and then asks for the payment. Open carts live in `account.carts`.
 * `checkOut` only checks and prices the cart and gives `startPayment` two callbacks; the member
 * receives nothing until `settle` calls `deliver`, which turns the lines into holdings, updates
 * the booking rights and files the invoice.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { today } from '../../kit/calendar.ts';
import { newId } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import type { World } from '../../world.ts';
import { bookingRightsOf } from '../planning/rights.ts';
import {
  type Account,
  addHolding,
  addInvoice,
  type Cart,
  type CartLine,
  type Holding,
  type InvoiceLine,
  isOver,
  lineOf,
  sumOf,
} from './account.ts';
import { requireContact } from './accountOf.ts';
import { offersOf, promoCodes } from './catalog.ts';
import { debitDaysOfMonth, describeOffer, offerIdOf } from './offers.ts';
import { startPayment } from './payments.ts';
import { creditFor, requireRunningSubscription } from './products.ts';

const cartOffer = z.object({
  offerId: text,
  implementation: z.object({ startDate: z.iso.date(), subscriptionId: text.optional() }).optional(),
  repaymentSchedule: z.object({ debitDay: z.int().optional() }).optional(),
});

/**
 * Looks only among this member's own carts, so the id of somebody else's cart gets the same 404 as
 * an unknown one.
 */
const requireCart = ({ carts }: Account, id = ''): Cart =>
  carts.get(id) ?? refuse(404, { resource: { type: 'Cart' } });

const needsMandate = ({ lines }: Cart) => lines.some(({ offer }) => offer.rhythm);

/**
 * In cents, taken from the sum and rounded once: WELCOME10 on 2490 + 500 gives 299. Without a code
 * it is 0.
 */
function discountOf({ lines, promoCode = '' }: Cart): number {
  const price = lines.reduce((sum, { offer }) => sum + offer.price, 0);
  return Math.round(price * (promoCodes.get(promoCode) ?? 0));
}

/**
 * The order matters: offers, then the discount, then the credit for a replaced subscription. The
 * credit is capped at what is left after the discount, so the total cannot fall below zero: a
 * credit of 7000 on a cart of 5990 is entered as -5990.
 */
function invoiceLinesOf(account: Account, cart: Cart, replaced?: Holding): InvoiceLine[] {
  const { club } = account;
  const lines = cart.lines.map(({ offer }) => lineOf(club, offer));
  if (cart.promoCode) lines.push({ label: cart.promoCode, amount: -discountOf(cart) });
  if (!replaced) return lines;
  const label = `${inLanguage(club, { en: 'Credit for', fr: 'Avoir sur' })} ${lineOf(club, replaced.offer).label}`;
  return [...lines, { label, amount: -Math.min(creditFor(account, replaced), sumOf(lines)) }];
}

/**
 * The total leaves out the credit for a replaced subscription, as only the checkout names that
 * subscription. `discount` is positive here but negative as an invoice line.
 */
const toCartData = (account: Account, cart: Cart) => ({
  '@id': cart.id,
  articles: cart.lines.map(({ offer, startsOn }, index) => ({
    ...describeOffer(account.club, offer, startsOn),
    id: `${cart.id}/${index}`,
    price: String(offer.price),
    priceTI: offer.price,
  })),
  discount: discountOf(cart),
  totalTI: sumOf(invoiceLinesOf(account, cart)),
  needSepa: needsMandate(cart),
});

function toLine(account: Account, cart: Cart, body: z.output<typeof cartOffer>): CartLine {
  const { world, club, holdings } = account;
  const { offerId, implementation, repaymentSchedule } = body;
  const offer = offersOf(club).find(({ key }) => offerIdOf(club, key) === offerId) ?? refuse(404);
  // The quota counts what the member has ever bought, ended holdings included, plus what already
  // lies in this cart. With its quota of 1, a second taster is refused even before the first is
  // paid. Offers are compared by identity, which works because they are shared catalog objects.
  const bought = [...holdings, ...cart.lines].filter((line) => line.offer === offer);
  if (bought.length >= (offer.quota ?? Infinity)) {
    const resaCode = 'api.error.sale.quota-per-contact-reached';
    refuse(400, { gateway: { json: { gateway: { resaCode } } } });
  }
  // Only a `regular` offer may come without a start date; it then starts today.
  if (offer.type !== 'regular' && !implementation) refuse(422, { restCode: 'startDateMissing' });
  const isOption = offer.type === 'subscription_option';
  // A debit day that is not on offer is dropped without an error, and the debits then follow the
  // start date.
  return {
    offer,
    startsOn: implementation?.startDate ?? today(world, club),
    debitDay: debitDaysOfMonth.find((day) => day === repaymentSchedule?.debitDay),
    subscriptionId: isOption
      ? requireRunningSubscription(account, implementation?.subscriptionId).id
      : undefined,
  };
}

function deliver(account: Account, cart: Cart, lines: InvoiceLine[], replaced?: Holding): void {
  const { world, athlete, club } = account;
  const day = today(world, club);
  const rights = bookingRightsOf(world, athlete, club);
  // Removing the cart makes `isOpen` false for any other payment that was started for it.
  account.carts.delete(cart.id);
  // `endsOn` is the first day that is no longer valid, so the old subscription is over at once.
  // This has to come before the premium check below, or a replaced premium subscription would
  // still count.
  if (replaced) Object.assign(replaced, { endsOn: day, isCancelled: true });
  for (const line of cart.lines) {
    addHolding(account, line, day);
    rights.tickets += line.offer.tickets ?? 0;
  }
  // Worked out afresh from all holdings, after the new ones are in, so it can be lost as well as
  // gained.
  rights.hasPremium = account.holdings.some(
    (held) => held.offer.isPremium && !isOver(account, held),
  );
  addInvoice(account, { type: 'Sale', day, lines, isPaid: true });
}

function checkOut(account: Account, cart: Cart, replaced?: Holding) {
  if (cart.lines.length === 0) refuse(409, { restCode: 'cartEmpty' });
  // A mandate counts once it is signed and as long as it has no `validTo`.
  const hasMandate = account.mandates.some(({ signedAt, validTo }) => signedAt && !validTo);
  if (needsMandate(cart) && !hasMandate) refuse(412, { restCode: 'noValidMandat' });
  const upgrades = replaced?.offer.upgrades ?? [];
  // One line of the cart must be an upgrade of the replaced subscription. Off-peak can give way to
  // Classic or Premium, but not to a book of tickets.
  if (replaced && !cart.lines.some(({ offer }) => upgrades.includes(offer.key))) {
    refuse(409, { restCode: 'noUpgrade' });
  }
  const lines = invoiceLinesOf(account, cart, replaced);
  // A fingerprint of the cart at checkout. Lines are only appended here, so their count and the
  // promo code reveal a change: one more offer turns `2 undefined` into `3 undefined`, and the
  // payment is no longer open. Otherwise the member could receive an offer that `lines` never
  // charged.
  const content = () => `${cart.lines.length} ${cart.promoCode}`;
  const ordered = content();
  return startPayment(account, {
    lines,
    isOpen: () => account.carts.has(cart.id) && content() === ordered,
    settle: () => deliver(account, cart, lines, replaced),
  });
}

export const carts = (world: World) =>
  new Hono<ClubEnv>()
    .post('/cart', (c) => {
      const account = requireContact(world, c, 'clubId');
      const cart = { id: `/sales/${newId()}`, lines: [] };
      account.carts.set(cart.id, cart);
      return c.json(toCartData(account, cart), 201);
    })
    .get('/cart/:id', (c) => {
      const account = requireContact(world, c, 'clubId');
      return c.json(toCartData(account, requireCart(account, c.req.param('id'))));
    })
    .post('/cart/:id', async (c) => {
      const account = requireContact(world, c, 'clubId');
      const body = await readBody(c, cartOffer);
      const cart = requireCart(account, c.req.param('id'));
      // `toLine` refuses before anything is pushed, so a refused offer leaves the cart as it was.
      cart.lines.push(toLine(account, cart, body));
      return c.body(null, 204);
    })
    .post('/specialCode', (c) => {
      const account = requireContact(world, c, 'clubId');
      const cart = requireCart(account, c.req.query('saleId'));
      // Codes are stored in capitals, so ` friend20 ` is accepted as FRIEND20. A later code
      // replaces the earlier one.
      const code = (c.req.query('code') ?? '').trim().toUpperCase();
      if (!promoCodes.has(code)) {
        const texts = {
          en: 'This code is unknown or has expired.',
          fr: 'Ce code est inconnu ou a expiré.',
        };
        refuse(422, { userMsg: inLanguage(account.club, texts) });
      }
      cart.promoCode = code;
      return c.body(null, 204);
    })
    .get('/cardProcessor', (c) => {
      const account = requireContact(world, c, 'clubId');
      const { cartId, subToCancelId } = c.req.query();
      const replaced = subToCancelId
        ? requireRunningSubscription(account, subToCancelId)
        : undefined;
      return c.json(checkOut(account, requireCart(account, cartId), replaced));
    });
