import { Hono } from 'hono';
import { paymentForm } from '../../http/paymentForm.ts';
import { refuse } from '../../http/refusal.ts';
import type { World } from '../../world.ts';
import { payLinksOf, takeStock } from './orders.ts';

/**
 * The app ends a payment at any address that holds its server's host name, so the page goes by
 * another name of this machine. An IPv4 address has one that needs no name server: its IPv6 form.
 */
export function payPageAddress(origin: string, payLinkId: string): string {
  const address = new URL(`/order/${payLinkId}`, origin);
  const { hostname } = address;
  if (hostname === '127.0.0.1') address.hostname = 'localhost';
  else address.hostname = /^[\d.]+$/.test(hostname) ? `[::ffff:${hostname}]` : '127.0.0.1';
  return address.href;
}

export function payPage(world: World) {
  const findLink = (id: string) => payLinksOf(world).get(id) ?? refuse(404);
  const findOpenLink = (id: string) => {
    const link = findLink(id);
    return link.order.state === 'Paying' ? link : refuse(409, { restCode: 'paymentClosed' });
  };

  return new Hono()
    .get('/:id', (c) => {
      const { order, club, origin } = findLink(c.req.param('id'));
      if (order.state !== 'Paying') return c.redirect(`${origin}/failed`);
      const lines = order.shopPurchases.map(({ name, price, number }) => ({
        label: `${number} × ${name}`,
        amount: price * number,
      }));
      return c.html(paymentForm(club, lines, origin));
    })
    .post('/:id', (c) => {
      const { order, club } = findOpenLink(c.req.param('id'));
      const isInStock = takeStock(world, club, order);
      order.state = isInStock ? 'StockTaken' : 'Canceled';
      return isInStock ? c.body(null, 204) : refuse(409, { restCode: 'notEnoughQuantity' });
    })
    .delete('/:id', (c) => {
      findOpenLink(c.req.param('id')).order.state = 'Canceled';
      return c.body(null, 204);
    });
}
