/*
 * Lets a member list, follow and cancel their shop orders. Reading is not passive: `moveOn`
 * advances an order's state, so a listing pushes orders as far as they go, while reading a single
 * order moves it one step for the next reader. Canceling works while payment is still open.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readQuery, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { clubsOf, type World } from '../../world.ts';
import { moveOn, ordersOf } from './orders.ts';

const search = z.object({
  clubId: text,
  shopCommandId: text.optional(),
  state: text.optional(),
  adyenPayLinkId: text.optional(),
  includeShopPurchase: text.optional(),
});

const refuseUnknown = () => refuse(404, { resource: { type: 'ShopCommand' } });

export const shopCommand = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { athlete } = c.var;
      const query = readQuery(c, search);
      const orders = ordersOf(world, athlete, requireOwnClub(world, athlete, query.clubId));
      // The member has not waited for these.
      for (const order of orders) while (moveOn(order));
      // An absent filter falls back to the order's own value and so matches, even when a free
      // order has no pay link id. `state` may list several, such as 'Paid,Canceled'.
      const found = orders.filter(
        ({ id, state, adyenPayLinkId }) =>
          id === (query.shopCommandId ?? id) &&
          adyenPayLinkId === (query.adyenPayLinkId ?? adyenPayLinkId) &&
          (query.state ?? state).split(',').includes(state),
      );
      const hasLines = query.includeShopPurchase === 'true';
      return c.json(hasLines ? found : found.map(({ shopPurchases, ...order }) => order));
    })
    .get('/:id', (c) => {
      const { athlete } = c.var;
      const order =
        clubsOf(world, athlete.id)
          .flatMap((club) => ordersOf(world, athlete, club))
          .find(({ id }) => id === c.req.param('id')) ?? refuseUnknown();
      // Copied before `moveOn`, so the answer shows the state as it was. Moving first would hide
      // 'StockTaken' from a member who polls after paying.
      const { shopPurchases, ...shown } = order;
      moveOn(order);
      return c.json(shown);
    })
    .delete('/', (c) => {
      const { athlete } = c.var;
      const club = requireOwnClub(world, athlete, c.req.query('clubId'));
      const order =
        ordersOf(world, athlete, club).find(({ id }) => id === c.req.query('shopCommandId')) ??
        refuseUnknown();
      // The cancel below relies on `refuse` not returning.
      if (order.state !== 'Paying') refuse(409, { restCode: 'commandClosed' });
      order.state = 'Canceled';
      return c.body(null, 204);
    });
