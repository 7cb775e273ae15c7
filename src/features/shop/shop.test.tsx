/*
 * Drives the shop through its rendered screens, from the gate to cart, checkout and payment,
 * against a demo club whose responses a test can replace. Most tests call enter, which signs in,
 * stores a cart and opens the gate, then press elements by their accessible names and wait for
 * what follows. Results are read from the screen, the stored cart and the requests sent. Several
 * tests change the server or the network midway, so the order of their steps matters.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { editProduct } from '@demo/subjects/shop/editProduct';
import { refusal, type Server, withResponses } from '@test/connectTo';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { initStorageManager } from '@/app/StorageManager';
import { setMainClubId } from '@/app/session';
import { shopCommandSearch } from '@/stores/shop/shopCommandApi';

const storage = initStorageManager();
const clubId = clubIdOf.harbourLane;
/**
 * The cart line most tests start from. Prices are in hundredths: 2 pieces at 2400 make 4800, shown
 * as 48.00.
 */
const shirts = {
  id: idOf('shopProduct', clubId, 'shirt'),
  ancestor: idOf('shopProductAncestor', clubId, 'shirt'),
  name: 'Club T-shirt',
  price: 2400,
  number: 2,
};

/**
 * The cart is stored before the gate opens, so that the shop finds it on opening. The returned
 * `sent` holds the requests as lines of method and path.
 */
async function enter(cart: unknown[], club?: Server) {
  const { sent } = await openSignedIn(undefined, { club, member: 'sam@club.test' });
  await storage.setCart(cart, clubId);
  await act(async () => openRoute('ShopGate'));
  return sent;
}

/**
 * Accepts several matches, because screens lower in the stack can stay mounted and show the same
 * text.
 */
const see = (text: string | RegExp) => screen.findAllByText(text);
const find = async (name: string | RegExp, role = 'button') =>
  (await screen.findAllByRole(role, { name }))[0];
/**
 * fireEvent would click a disabled element too, so this waits until aria-disabled is gone. The
 * element is returned for tests that press it again.
 */
async function press(name: string | RegExp, role = 'button') {
  const element = await find(name, role);
  await waitFor(() => expect(element.getAttribute('aria-disabled')).toBeNull());
  fireEvent.click(element);
  return element;
}
/**
 * Looks for a busy ancestor of the "Edit" text. getByText throws unless there is exactly one such
 * text, so the cart must be on screen.
 */
const isCartBusy = () => screen.getByText('Edit').closest('[aria-busy=true]') !== null;
async function setQuantity(text: string) {
  await press('Edit Club T-shirt');
  fireEvent.change(await find('Modify quantity', 'textbox'), { target: { value: text } });
  await press('Confirm');
}

test('a cart that could not be checked is shown, and ordered once a check has worked', async () => {
  const club = createClub();
  // Read at each request, so flipping it changes the server's behaviour in the middle of the test.
  let isDown = true;
  await enter(
    [shirts],
    withResponses(club, {
      'GET shopProduct': (request) => (isDown ? refusal(503) : club.fetch(request)),
    }),
  );
  await press('Cart 2');
  await see('48.00');
  await waitFor(() => expect(isCartBusy()).toBe(false));
  expect(screen.queryByText('Your cart is empty')).toBeNull();
  expect((await find('Order')).getAttribute('aria-disabled')).toBe('true');
  // Nothing asks for a new check here: `press` waits until the order button is enabled, which
  // happens only after the cart has been checked again.
  isDown = false;
  await press('Order');
  await see('Billing information');
});

test('the total shown is the total sent, also after a failed check, and two presses order once', async () => {
  const club = createClub();
  const bodies: unknown[] = [];
  let isDown = false;
  // The second line has another id and an old price but the same ancestor. The check joins both at
  // the current price: 2 + 1 = 3 pieces at 2400 make 72.00.
  await enter(
    [shirts, { ...shirts, id: 'older', price: 1900, number: 1 }],
    withResponses(club, {
      'GET shopProduct': (request) => (isDown ? refusal(400) : club.fetch(request)),
      'POST shopPaymentLink': async (request) => {
        bodies.push(await request.json());
        return Response.json({ id: 'order', state: 'Paid' });
      },
    }),
  );
  await press('Cart 3');
  await see('72.00');
  await waitFor(() => expect(isCartBusy()).toBe(false));
  // From here checks are refused, so the total must come from the price already known: 5 times
  // 2400 is 12000, shown as 120.00.
  isDown = true;
  await setQuantity('5');
  await see('120.00');
  await press('Order');
  await press(/I have read/, 'checkbox');
  // `press` has clicked once and returns the button, so this is the second click. `bodies` below
  // must still hold a single order.
  fireEvent.click(await press('Payment'));

  await see('Your order is being validated');
  expect(bodies).toEqual([
    {
      clubId,
      cart: [{ ...shirts, number: 5 }],
      billingInformations: {
        firstName: 'Sam',
        lastName: 'Whitfield',
        shopperEmail: 'sam@club.test',
      },
      totalPrice: 12_000,
    },
  ]);
  expect(await storage.getCart(clubId)).toEqual([]);
});

test('a quantity of 0 asks before it removes the line, an emptied field does not', async () => {
  await enter([shirts]);
  await press('Cart 2');
  await setQuantity('0');
  await see('Club T-shirt Do you want to remove the item from the cart?');
  await press('Cancel');
  await waitFor(() => expect(screen.queryByText('Remove item from cart')).toBeNull());
  expect(await storage.getCart(clubId)).toEqual([shirts]);
  // An emptied field removes the line at once, without the question that 0 brings up.
  await setQuantity('');
  await see('Your cart is empty');
});

test('each club has its own cart, and a damaged one is left alone until it is changed', async () => {
  await openSignedIn(undefined);
  await storage.setCart([{ ...shirts, number: 10 }], clubId);
  // A cart whose only line is null can't be shown, so the badge says 0. The stored value must
  // still be [null] afterwards, as merely opening the shop may not overwrite it.
  await storage.setCart([null], clubIdOf.halleVapeur);
  await act(async () => openRoute('ShopGate'));
  await find('Cart 9+');
  await act(() => setMainClubId(clubIdOf.halleVapeur));
  await act(async () => openRoute('ShopGate'));
  await find('Cart 0');
  expect(await storage.getCart(clubIdOf.halleVapeur)).toEqual([null]);
  expect(await storage.getCart(clubId)).toEqual([{ ...shirts, number: 10 }]);
});

test('only the first unpaid order is offered, and the shelf opens even if it cannot be abandoned', async () => {
  // Mutes console.error for the refused DELETE that this test provokes.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const sent = await enter(
    [],
    withResponses(createClub(), {
      'GET shopCommand': () => Response.json([{ id: 'first' }, { id: 'second' }]),
      'DELETE shopCommand': () => refusal(500),
    }),
  );
  await press('Abandon the order');
  await see('Featured products');
  // `initial: false` places the list above the stack's first screen. This second opening must not
  // search for unpaid orders again.
  await act(async () => openRoute('ShopGate', { screen: 'ShopProductListScreen', initial: false }));
  await find('Filter');
  // One search and one DELETE: 'second' is never touched, and the refusal isn't followed by
  // another attempt.
  expect(sent.filter((line) => line.includes('shopCommand'))).toEqual([
    `GET shopCommand?clubId=${clubId}&state=Paying`,
    `DELETE shopCommand?clubId=${clubId}&shopCommandId=first`,
  ]);
});

test('an unpaid order is abandoned in its own club, and then the shop follows the new one', async () => {
  const club = withResponses(createClub(), {
    'GET shopCommand': () => Response.json([{ id: 'first' }]),
    'DELETE shopCommand': () => new Response(null, { status: 204 }),
  });
  const { sent } = await openSignedIn(undefined, { club });
  await storage.setCart([shirts], clubId);
  await storage.setCart([], clubIdOf.halleVapeur);
  await act(async () => openRoute('ShopGate'));
  await find('Abandon the order');
  // The club changes while the question is still open. The DELETE must name the club the order
  // belongs to, not the one now chosen.
  await act(() => setMainClubId(clubIdOf.halleVapeur));
  await press('Abandon the order');
  // The new club's cart is empty while the former one holds two shirts, so 0 shows that the shop
  // has switched.
  await find('Cart 0');
  expect(sent).toContain(`DELETE shopCommand?clubId=${clubId}&shopCommandId=first`);
});

test.each([
  ['the search for an unpaid order', 'GET shopCommand', [], 'Featured products'],
  ['the featured products', 'GET shopProduct', [], 'Club T-shirt'],
  ['the list of products', 'GET shopProduct', ['View all products'], 'Limited qty'],
  ['the check of the cart', 'GET shopProduct', ['Cart 2'], undefined],
])('%s can be tried again after a refusal', async (_, request, presses, text) => {
  // The object stays in the test's hands: deleting the entry later lets the demo club answer that
  // request again.
  const responses: Parameters<typeof withResponses>[1] = { [request]: () => refusal(400) };
  await enter([shirts], withResponses(createClub(), responses));
  for (const name of presses) await press(name);
  // Each screen opened on the way stays mounted with its own failed load. No presses give one "Try
  // again", one press gives two, and the last belongs to the screen on top.
  await waitFor(() => expect(screen.getAllByText('Try again')).toHaveLength(presses.length + 1));
  delete responses[request];
  fireEvent.click(screen.getAllByText('Try again')[presses.length]);
  // The cart has no text to wait for, so an order button that becomes enabled is the proof.
  await (text ? see(text) : press('Order'));
});

test('a shop that does not open can be left', async () => {
  // The refused search keeps the shop from opening, yet "Back" must still lead home.
  await enter([], withResponses(createClub(), { 'GET shopCommand': () => refusal(400) }));
  await press('Back');
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('HomeScreen'));
});

test('billing details that were typed outlive a failed order', async () => {
  await enter(
    [shirts],
    withResponses(createClub(), { 'POST shopPaymentLink': () => refusal(500) }),
  );
  await press('Cart 2');
  await press('Order');
  fireEvent.change(await find('Last name', 'textbox'), { target: { value: 'Okafor' } });
  await press(/I have read/, 'checkbox');
  await press('Payment');
  await press('Continue');
  // Waits until the checkout has left the screen, so that the name found at the end belongs to a
  // newly opened form.
  await waitFor(() => expect(screen.queryByText('Billing information')).toBeNull());
  await press('Order');
  await screen.findByDisplayValue('Okafor');
});

/**
 * Goes from the cart to the payment press, and therefore needs the cart on screen. The terms are
 * ticked before paying.
 */
async function order() {
  await press('Order');
  await press(/I have read/, 'checkbox');
  await press('Payment');
}

const isAtPayment = () =>
  waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PaymentScreen'));

test('an order whose response was lost is paid as if nothing had happened', async () => {
  const network = unsteadyNetwork(createClub());
  // 'unanswered' means that the club handles the request but its response doesn't arrive, so the
  // order exists although the app hasn't heard of it.
  network.decide = ({ url }) => (url.includes('shopPaymentLink') ? 'unanswered' : 'answered');
  await enter([shirts], network);
  await press('Cart 2');
  await order();
  await isAtPayment();
});

// The stored cart has 2 shirts. Setting 2 again leaves it equal to the order already made, so one
// POST is enough, while 3 calls for a second.
test.each([
  ['is paid in place of a second one', '2', 1],
  ['is not paid for a cart that has changed since', '3', 2],
])('an order that was made while the connection broke %s', async (_, quantity, orders) => {
  const network = unsteadyNetwork(createClub());
  const sent = await enter([shirts], network);
  await press('Cart 2');
  // The POST reaches the club, but with the other requests lost the app can't look up the order
  // either, and the attempt ends as a failure.
  network.decide = ({ method }) => (method === 'POST' ? 'unanswered' : 'lost');
  await order();
  await press('Continue');
  await waitFor(() => expect(screen.queryByText('Billing information')).toBeNull());
  network.decide = () => 'answered';
  await setQuantity(quantity);
  await see(`Qty: ${quantity}`);
  await order();
  await isAtPayment();
  expect(sent.filter((request) => request === 'POST shopPaymentLink')).toHaveLength(orders);
});

test('a free order counts once it has been made, and an earlier one is not taken for it', async () => {
  const club = createClub();
  // The stored line still says 2400, so waiting for 0.00 below makes sure that the check has
  // brought in the new price.
  editProduct(club.world, { clubId, key: 'shirt', price: 0 });
  const network = unsteadyNetwork(club);
  await enter([shirts], network);
  // In the first round the order is made and can be found afterwards. In the second the POST never
  // arrives, and the equal order of the first round must not pass for it.
  for (const [fate, outcome] of [
    ['unanswered', /Your order is validated/],
    ['lost', 'An error occurred'],
  ] as const) {
    await press('Cart 2');
    await see('0.00');
    network.decide = ({ method }) => (method === 'POST' ? fate : 'answered');
    await order();
    await see(outcome);
    // Ends the test after the failure, as there is no validated order to leave.
    if (fate === 'lost') return;
    await press('Exit');
    await storage.setCart([shirts], clubId);
    await act(async () => openRoute('ShopGate'));
  }
});

test('a free order is made in a club that has no list of earlier ones', async () => {
  const club = createClub();
  editProduct(club.world, { clubId, key: 'shirt', price: 0 });
  // A 204 has no body, so the search for orders brings no list at all, not even an empty one.
  const nothing = () => new Response(null, { status: 204 });
  await enter([shirts], withResponses(club, { 'GET shopCommand?': nothing }));
  await press('Cart 2');
  await see('0.00');
  await order();
  await see(/Your order is validated/);
});

/**
 * Leaves the present screen first, so that the gate opens anew and looks at the orders again.
 */
const reopen = async () => {
  act(() => navigationRef.goBack());
  await act(async () => openRoute('ShopGate'));
};

/** The member pays at the bank, and the way back from there fails. */
async function payUnseen(club: ReturnType<typeof createClub>) {
  // The search returns an array whose first entry is the promise of the orders, hence the [0]
  // before the await takes effect.
  const [{ adyenPayLinkUrl }] = await shopCommandSearch({ mainClubId: clubId, state: 'Paying' })[0];
  // Sent straight to the club, past the app's network, so the app learns nothing of the payment.
  await club.fetch(new Request(String(adyenPayLinkUrl), { method: 'POST' }));
}

test('what was paid has left the cart at the next opening, although nobody came back from the bank', async () => {
  const club = createClub();
  const network = unsteadyNetwork(club);
  await enter([shirts], network);
  await press('Cart 2');
  await order();
  await isAtPayment();
  await payUnseen(club);
  // Only requests about a single order are lost. The shop can't tell whether it was paid, and says
  // so instead of opening with a cart that may be out of date.
  network.decide = ({ url }) => (url.includes('shopCommandId') ? 'lost' : 'answered');
  await reopen();
  await see('No internet connection');
  // Nothing is pressed after this: the shop has to recover by itself once the connection is back.
  network.decide = () => 'answered';
  await find('Cart 0');
  expect(await storage.getCart(clubId)).toEqual([]);
});

test('a cart stays when its order was not paid, and when it has changed since', async () => {
  const club = createClub();
  // With the DELETE refused the order lives on at the club, so it can still be paid after the
  // member has abandoned it.
  await enter([shirts], withResponses(club, { 'DELETE shopCommand': () => refusal(500) }));
  await press('Cart 2');
  await order();
  await isAtPayment();
  await reopen();
  await press('Abandon the order');
  await press('Cart 2');
  await setQuantity('3');
  await see('Qty: 3');
  // The paid order was for 2 shirts and the cart now has 3, so the payment must not empty it.
  await payUnseen(club);
  // Leaves the cart. The goBack inside `reopen` then leaves the shop itself.
  act(() => navigationRef.goBack());
  await reopen();
  await find('Cart 3');
});

test('a member who leaves the checkout cannot change the cart, and learns that the order failed', async () => {
  // Keeps the order pending until the test resolves it, which leaves time to walk through the
  // other screens meanwhile.
  const response = Promise.withResolvers<Response>();
  await enter(
    [shirts],
    withResponses(createClub(), { 'POST shopPaymentLink': () => response.promise }),
  );
  await press('Cart 2');
  await order();
  // Leaving the checkout doesn't end the order: the cart stays busy, and neither ordering nor
  // adding a product is possible.
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('Billing information')).toBeNull());
  expect(isCartBusy()).toBe(true);
  expect((await find('Order')).ariaDisabled).toBe('true');
  act(() => navigationRef.goBack());
  await press(/Insulated tumbler/);
  expect((await find('Add to cart')).ariaDisabled).toBe('true');

  // The refusal arrives while a product page is open, so the message can't depend on the checkout
  // still being mounted.
  response.resolve(refusal(409, { restCode: 'deletedProduct' }));
  await see('A product has been deleted');
});
