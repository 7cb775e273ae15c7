/*
 * Tries out buying from the cart to the resulting invoice, product or subscription, with requests
 * alone. openShop opens a club, signs a member in, reads the offers and creates one cart; the
 * functions it returns all work on that cart.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';

async function openShop(email: string, clubId: string) {
  const { club, as } = openClub();
  const ask = await as(email);
  const call = (line: string, body?: unknown) => {
    const [method, path] = line.split(' ');
    // Routes ask for the club as either club or clubId, so both are sent. A path that already has
    // a query, such as cardProcessor?cartId=…, is continued with '&'.
    const query = `${path.includes('?') ? '&' : '?'}club=${clubId}&clubId=${clubId}`;
    return ask(`${method} apiMemberArea/${path}${query}`, body);
  };
  const offers: { id: string; price: number }[] = (await call('GET productAvailable')).body;
  const cartId = encodeURIComponent((await call('POST cart')).body['@id']);
  return {
    call,
    // Offers are picked by price, so a price used here has to belong to one offer only.
    add: (price: number) =>
      call(`POST cart/${cartId}`, {
        offerId: offers.find((offer) => offer.price === price)?.id,
        implementation: { startDate: '2030-05-06' },
      }),
    checkOut: async () => (await call(`GET cardProcessor?cartId=${cartId}`)).body,
    async payByCard({ paymentIntent }: { paymentIntent: string }) {
      const init = { method: 'POST', body: JSON.stringify({ paymentIntent }) };
      return (await club.fetch(new Request('http://club.test/demo/cardPayment', init))).status;
    },
  };
}

test('a cart is paid once, and only with the content that was checked out', async () => {
  const { call, add, checkOut, payByCard } = await openShop('ben@club.test', clubIdOf.summitWorks);
  await add(650);
  const outdated = await checkOut();
  await add(6000);
  const [first, second] = [await checkOut(), await checkOut()];

  const statuses = [];
  // One after the other, as each result depends on the payments before. The first checkout is
  // outdated by the second article (409), the next pays (204), its repetition finds no payment
  // (404), and the last finds the cart already paid (409). The invoice is 650 + 6000 = 6650.
  for (const payment of [outdated, first, first, second]) statuses.push(await payByCard(payment));
  expect(statuses).toEqual([409, 204, 404, 409]);
  expect((await call('GET invoice')).body).toMatchObject([{ totalTI: 6650 }]);
  expect((await call('GET product')).body).toMatchObject([{ credits: { remaining: 5 } }]);
});

test('a club that is paid at its desk needs no payment, but a mandate for a debit', async () => {
  const cash = await openShop('tom@club.test', clubIdOf.canopee);
  await cash.add(42900);
  // Here the checkout itself settles the order, so the subscription exists without a card payment.
  expect(await cash.checkOut()).toEqual({ processor: 'manualDue' });
  expect((await cash.call('GET subscription')).body).toHaveLength(1);

  const debit = await openShop('tom@club.test', clubIdOf.canopee);
  await debit.add(3990);
  expect(await debit.checkOut()).toMatchObject({ restCode: 'noValidMandat' });
});
