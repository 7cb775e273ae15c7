/*
 * Tests the shop through requests, from reading a product to ordering, paying and polling, and
 * checks the host of the payment page. `openShop` starts from a newly opened club for each case
 * that orders, so stock used in one does not affect the next.
 */
import { expect, test } from 'vitest';
import { clubIdOf } from '../../data/clubs.ts';
import { openClub } from '../../openClub.ts';
import { payPageAddress } from './payPage.ts';
import type { Product } from './products.ts';

const clubId = clubIdOf.harbourLane;
const billingInformations = { firstName: 'Sam', lastName: 'W', shopperEmail: 'sam@club.test' };

async function openShop() {
  const { club, as } = openClub({ hasControls: true });
  const ask = await as('sam@club.test');
  const readGloves = async (): Promise<Product> =>
    (await ask(`GET shopProduct?clubId=${clubId}`)).body.find(({ name }: Product) =>
      name.startsWith('Boxing'),
    );
  // Read once, before any edit, so later orders send the old id, as a member with an outdated
  // screen would.
  const gloves = await readGloves();
  const post = (address: string, body?: object) =>
    club.fetch(new Request(address, { method: 'POST', body: JSON.stringify(body) }));
  // The default total is two pairs at 3900.
  const order = async (totalPrice = 7800) =>
    (
      await ask('POST shopPaymentLink', {
        clubId,
        cart: [{ ...gloves, number: 2 }],
        billingInformations,
        totalPrice,
      })
    ).body;
  return { as, ask, post, order, readGloves };
}

// A renamed product fails on its id and a total of 100 on the sum. The stock row works because
// that edit leaves the id alone: ids are compared before units.
test.each([
  [{ name: 'Gloves' }, 7800, 'productUpdate'],
  [{}, 100, 'productUpdate'],
  [{ isDeleted: true }, 7800, 'deletedProduct'],
  [{ quantity: 1 }, 7800, 'notEnoughQuantity'],
])('after the edit %j an order of %d cents is refused with %s', async (edit, total, restCode) => {
  const { post, order } = await openShop();
  await post('http://club.test/demo/product', { clubId, key: 'gloves', ...edit });
  expect((await order(total)).restCode).toBe(restCode);
});

test('the last units go to the order that is paid first, and only its member sees it', async () => {
  const { as, ask, post, order, readGloves } = await openShop();
  const [first, second] = [await order(), await order()];
  // Paying the first order takes both remaining pairs. Its second payment is refused as no longer
  // open, and the second order finds no stock and is canceled.
  for (const { adyenPayLinkUrl } of [first, first, second]) await post(adyenPayLinkUrl);

  const states = [];
  // Each read answers with the current state and then advances it, hence three reads of the first
  // order.
  for (const { id } of [first, first, first, second]) {
    states.push((await ask(`GET shopCommand/${id}`)).body.state);
  }
  expect(states).toEqual(['StockTaken', 'StockChecked', 'Paid', 'Canceled']);
  expect((await readGloves()).quantity).toBe(0);
  expect((await (await as('lea@club.test'))(`GET shopCommand/${first.id}`)).status).toBe(404);
});

test.each(['localhost', '127.0.0.1', '10.0.2.2'])(
  'the payment page of %s has another host',
  (host) => {
    expect(payPageAddress(`http://${host}:4000`, 'link')).not.toContain(host);
  },
);
