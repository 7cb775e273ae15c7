/*
 * Runs the whole shop: browsing products, placing an order, paying for it on a separate page and
 * following it afterwards. An order starts in the payment link handler, which files it under the
 * member and, when there is something to pay, also under its pay link id. Both entries hold the
 * same object, so a state set by the payment page is what the member's next poll reads. `moveOn`
 * then carries the order forward as it is read.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, readQuery, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { newId } from '../../kit/ids.ts';
import type { Subject } from '../../subject.ts';
import { clubsOf, type World } from '../../world.ts';
import {
  moveOn,
  type Order,
  ordersOf,
  payLinksOf,
  purchaseOf,
  takeStock,
  totalOf,
} from './orders.ts';
import { payPage, payPageAddress } from './payPage.ts';
import { lacksUnits, type Product, productsOf } from './products.ts';

const shopProduct = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) =>
      c.json(productsOf(world, requireOwnClub(world, c.var.athlete, c.req.query('clubId')))),
    )
    .get('/:id', (c) => {
      // Product ids are built from the club's record id, so the first match across the member's
      // clubs is the one meant.
      const product = clubsOf(world, c.var.athlete.id)
        .flatMap((club) => productsOf(world, club))
        .find(({ id }) => id === c.req.param('id'));
      return product ? c.json(product) : refuse(404, { resource: { type: 'ShopProduct' } });
    });

/**
 * Just the club is required; the rest narrow the list. The values stay text, so the flag for
 * purchase lines has to be compared with 'true'.
 */
const search = z.object({
  clubId: text,
  shopCommandId: text.optional(),
  state: text.optional(),
  adyenPayLinkId: text.optional(),
  includeShopPurchase: text.optional(),
});

const refuseUnknown = () => refuse(404, { resource: { type: 'ShopCommand' } });

const shopCommand = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { athlete } = c.var;
      const query = readQuery(c, search);
      // `requireOwnClub` comes first, so orders are looked up for a club that has passed the
      // membership check.
      const orders = ordersOf(world, athlete, requireOwnClub(world, athlete, query.clubId));
      // The member has not waited for these.
      for (const order of orders) while (moveOn(order));
      // Filtering follows the loop above, so `state` is matched against where the orders ended up,
      // not where they stood when the request came in.
      const found = orders.filter(
        ({ id, state, adyenPayLinkId }) =>
          id === (query.shopCommandId ?? id) &&
          adyenPayLinkId === (query.adyenPayLinkId ?? adyenPayLinkId) &&
          (query.state ?? state).split(',').includes(state),
      );
      const hasLines = query.includeShopPurchase === 'true';
      // Purchase lines are left out by copying; the stored orders keep theirs.
      return c.json(hasLines ? found : found.map(({ shopPurchases, ...order }) => order));
    })
    .get('/:id', (c) => {
      const { athlete } = c.var;
      const order =
        clubsOf(world, athlete.id)
          .flatMap((club) => ordersOf(world, athlete, club))
          .find(({ id }) => id === c.req.param('id')) ?? refuseUnknown();
      const { shopPurchases, ...shown } = order;
      // One step per read, after the answer is fixed: successive polls of a paid order see
      // 'StockTaken', 'StockChecked' and 'Paid'.
      moveOn(order);
      return c.json(shown);
    })
    .delete('/', (c) => {
      const { athlete } = c.var;
      const club = requireOwnClub(world, athlete, c.req.query('clubId'));
      const order =
        ordersOf(world, athlete, club).find(({ id }) => id === c.req.query('shopCommandId')) ??
        refuseUnknown();
      // Once paid or canceled, an order can't be canceled here, so units already taken are not
      // left with a canceled order.
      if (order.state !== 'Paying') refuse(409, { restCode: 'commandClosed' });
      order.state = 'Canceled';
      return c.body(null, 204);
    });

/**
 * At least one whole unit, so a negative number cannot lower the total.
 */
const line = z.object({ id: text, ancestor: text, number: z.int().min(1) });
const filled = text.min(1);

const orderRequest = z.object({
  clubId: text,
  cart: z
    .array(line)
    .min(1)
    .refine((lines) => new Set(lines.map(({ id }) => id)).size === lines.length),
  billingInformations: z.object({ firstName: filled, lastName: filled, shopperEmail: filled }),
  totalPrice: z.int(),
});

/**
 * The order of the checks decides which code the member gets: a product that was both edited and
 * sold out reports 'productUpdate', since ids are compared before units.
 */
function toPurchase(products: Product[], { id, ancestor, number }: z.output<typeof line>) {
  const product = products.find((each) => each.ancestor === ancestor);
  if (!product) return refuse(409, { restCode: 'deletedProduct' });
  if (product.id !== id) return refuse(409, { restCode: 'productUpdate' });
  if (lacksUnits(product, number)) return refuse(409, { restCode: 'notEnoughQuantity' });
  return purchaseOf(product, number);
}

/** Makes an order at the club's own prices, provided that they give the total the member saw. */
const shopPaymentLink = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const { athlete } = c.var;
    const { clubId, cart, totalPrice } = await readBody(c, orderRequest);
    const club = requireOwnClub(world, athlete, clubId);
    const shopPurchases = cart.map((each) => toPurchase(productsOf(world, club), each));
    // Catches a total that does not fit the current prices: two pairs of gloves at 3900 need 7800,
    // and 100 is refused.
    if (totalOf(shopPurchases) !== totalPrice) refuse(409, { restCode: 'productUpdate' });

    // Uses the world's clock rather than the system's, so order dates follow the time of the demo.
    const purchaseDate = new Date(world.now()).toISOString();
    const order: Order = { id: newId(), state: 'Paying', purchaseDate, totalPrice, shopPurchases };
    // With nothing to pay there is no page to take the stock later, so it is taken here and the
    // order skips 'Paying'.
    if (totalPrice === 0) {
      takeStock(world, club, order);
      order.state = 'Paid';
    } else {
      const { origin } = new URL(c.req.url);
      order.adyenPayLinkId = newId();
      order.adyenPayLinkUrl = payPageAddress(origin, order.adyenPayLinkId);
      // The link shares the order object with the member's list below; storing a copy would keep a
      // payment from showing up there.
      payLinksOf(world).set(order.adyenPayLinkId, { order, club, origin });
    }
    ordersOf(world, athlete, club).push(order);
    return c.json(order, 201);
  });

/**
 * The `order` key matches the `/order/` path that `payPageAddress` writes into pay links, so the
 * two must change together.
 */
export const shopSubject: Subject = {
  api: { shopCommand, shopPaymentLink, shopProduct },
  pages: { order: payPage },
};
