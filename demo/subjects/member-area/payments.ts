import { Hono } from 'hono';
import { html } from 'hono/html';
import { z } from 'zod';
import { type Club, clubIdOf } from '../../data/clubs.ts';
import { readBody, text } from '../../http/input.ts';
import { ownAddress } from '../../http/ownAddress.ts';
import { page } from '../../http/page.ts';
import { paymentForm } from '../../http/paymentForm.ts';
import { refuse } from '../../http/refusal.ts';
import { newId } from '../../kit/ids.ts';
import { perWorld } from '../../kit/state.ts';
import type { World } from '../../world.ts';
import { type Account, type InvoiceLine, sumOf } from './account.ts';

type Order = {
  lines: InvoiceLine[];
  /** False once what it pays for has changed, or has been paid in any way. */
  isOpen(): boolean;
  settle(): void;
};

/** The payments that have been started, by their secret. */
const paymentsOf = perWorld(() => new Map<string, Order & { club: Club }>());

/** The club plays the payment services too. Clubs that are not named here take cards. */
const processors: Record<string, 'payline' | 'manualDue' | undefined> = {
  [clubIdOf.halleVapeur]: 'payline',
  [clubIdOf.canopee]: 'manualDue',
};

/** Returns what the app has to do to pay for the order. */
export function startPayment({ world, athlete, club }: Account, order: Order) {
  const processor = processors[club.record.id] ?? 'stripe';
  if (processor === 'manualDue' || sumOf(order.lines) === 0) {
    order.settle();
    return { processor: 'manualDue' };
  }
  const secret = newId();
  paymentsOf(world).set(secret, { ...order, club });
  if (processor === 'payline') return { processor, redirectUrl: ownAddress(`pay/${secret}`) };
  return {
    processor,
    paymentIntent: secret,
    ephemeralKey: newId(),
    customer: athlete.id,
    publishableKey: 'demo',
  };
}

function pay(world: World, secret: string): void {
  const payment = paymentsOf(world).get(secret) ?? refuse(404);
  if (!payment.isOpen()) refuse(409, { restCode: 'paymentClosed' });
  paymentsOf(world).delete(secret);
  payment.settle();
}

/** Takes the payment of the browser's stand-in for the card sheet. */
export const cardPayment = (world: World) =>
  new Hono().post('/', async (c) => {
    pay(world, (await readBody(c, z.object({ paymentIntent: text }))).paymentIntent);
    return c.body(null, 204);
  });

export const paymentPage = (world: World) =>
  new Hono()
    .get('/:secret', (c) => {
      const payment = paymentsOf(world).get(c.req.param('secret'));
      if (!payment) return c.redirect('/failed');
      return c.html(paymentForm(payment.club, payment.lines));
    })
    .delete('/:secret', (c) => {
      paymentsOf(world).delete(c.req.param('secret'));
      return c.body(null, 204);
    })
    .post('/:secret', (c) => {
      pay(world, c.req.param('secret'));
      return c.body(null, 204);
    });

/** Where a payment page ends. It tells its address to an app that runs at another origin. */
export const returnPage = (title: string) => () =>
  new Hono().get('/', (c) =>
    c.html(page(title, html`<script>parent.postMessage({ url: location.href }, '*')</script>`)),
  );
