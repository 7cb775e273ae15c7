/*
 * Turns a cart into an order. The cart is checked line by line against the club's current
 * products, then the recomputed total is compared with the one sent. A free order is settled at
 * once; any other stays 'Paying' and gets a link that the payment page looks up later.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import { newId } from '../../kit/ids.ts';
import type { World } from '../../world.ts';
import { type Order, ordersOf, payLinksOf, purchaseOf, takeStock, totalOf } from './orders.ts';
import { payPageAddress } from './payPage.ts';
import { lacksUnits, type Product, productsOf } from './products.ts';

const line = z.object({ id: text, ancestor: text, number: z.int().min(1) });
const filled = text.min(1);

/**
 * Ids must differ because stock is checked per line: with two gloves left, two lines of two would
 * each pass.
 */
const orderRequest = z.object({
  clubId: text,
  cart: z
    .array(line)
    .min(1)
    .refine((lines) => new Set(lines.map(({ id }) => id)).size === lines.length),
  billingInformations: z.object({ firstName: filled, lastName: filled, shopperEmail: filled }),
  totalPrice: z.int(),
});

function toPurchase(products: Product[], { id, ancestor, number }: z.output<typeof line>) {
  // The ancestor survives an edit and the id does not, so this finds an edited product, and the id
  // check below then tells it from a deleted one.
  const product = products.find((each) => each.ancestor === ancestor);
  if (!product) return refuse(409, { restCode: 'deletedProduct' });
  if (product.id !== id) return refuse(409, { restCode: 'productUpdate' });
  if (lacksUnits(product, number)) return refuse(409, { restCode: 'notEnoughQuantity' });
  return purchaseOf(product, number);
}

/** Makes an order at the club's own prices, provided that they give the total the member saw. */
export const shopPaymentLink = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const { athlete } = c.var;
    const { clubId, cart, totalPrice } = await readBody(c, orderRequest);
    const club = requireOwnClub(world, athlete, clubId);
    const shopPurchases = cart.map((each) => toPurchase(productsOf(world, club), each));
    if (totalOf(shopPurchases) !== totalPrice) refuse(409, { restCode: 'productUpdate' });

    const purchaseDate = new Date(world.now()).toISOString();
    const order: Order = { id: newId(), state: 'Paying', purchaseDate, totalPrice, shopPurchases };
    if (totalPrice === 0) {
      takeStock(world, club, order);
      order.state = 'Paid';
    } else {
      // Kept with the link because the payment page runs under another host name and must lead
      // back here.
      const { origin } = new URL(c.req.url);
      order.adyenPayLinkId = newId();
      order.adyenPayLinkUrl = payPageAddress(origin, order.adyenPayLinkId);
      payLinksOf(world).set(order.adyenPayLinkId, { order, club, origin });
    }
    // Stored last, so a refused request leaves no order behind.
    ordersOf(world, athlete, club).push(order);
    return c.json(order, 201);
  });
