/*
 * Drives the cart against a demo club and checks what it holds when responses are lost, refused,
 * late or overtaken by a change of club. `openShop` signs in, reads the offers and starts a cart;
 * `startApp` builds another one from the same session and storage, which stands for a restart of
 * the app. Faults come from `withResponses`, for single paths, or from `unsteadyNetwork`, for
 * whatever is sent. Most tests first fill a cart while all is well and set the fault afterwards,
 * so that it meets only the step under test.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { refusal, type Server, withResponses } from '@test/connectTo';
import { signIn } from '@test/signIn';
import { type Fate, unsteadyNetwork } from '@test/unsteadyNetwork';
import { expect, onTestFinished, test, vi } from 'vitest';
import { retryDelayInMs } from '@/app/http/QueryManager';
import { initStorageManager } from '@/app/StorageManager';
import { getSession, setMainClubId } from '@/app/session';
import {
  getCurrentTranslations,
  restoreLanguage,
  setCurrentLocale,
} from '@/localization/currentLanguage';
import { clearToasts, getToastState } from '@/ui/shared/toast/toast';
import { cartResamaniaCreate, shopProductResamaniaSearchByClub } from './cartApi';
import { createCart, describeCart } from './createCart';
import { subscriptionResamaniaSearch } from './subscriptionApi';

const { harbourLane, halleVapeur } = clubIdOf;
const storage = initStorageManager();

/** The cart as a start of the app finds it. */
async function startApp() {
  // Bound to this club: once the session's main club is another one, the cart's requests are
  // called off.
  const cart = createCart(getSession().athleteId, harbourLane);
  // As the provider does, for which a failed reading is repeated.
  cart.slot.subscribe(() => {});
  // `read` does not reject, so a start without a network still returns a cart, which is then
  // marked as outdated.
  await cart.operations.read();
  const get = () => describeCart(cart.own.get(), cart.slot.getState());
  const names = () => get().cartData?.articles.map(({ name }) => name);
  const isRead = () => vi.waitUntil(() => !get().isOutdated);
  return { ...cart.operations, get, names, isRead };
}

/** Passes the pauses between two tries. */
function skipPauses(): void {
  // `setInterval` stays real and drives the faked clock: every 20 real milliseconds, one whole
  // retry delay passes.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const pause = setInterval(() => vi.advanceTimersByTime(retryDelayInMs), 20);
  // Both are undone together, as an interval left running would go on advancing timers that are no
  // longer faked.
  onTestFinished(() => {
    clearInterval(pause);
    vi.useRealTimers();
  });
}

/**
 * Tests add and delete entries after handing the record over, and later requests follow the
 * change. In the keys, `cart?` is the creation of a cart, while `cart/` is followed by the id of
 * an existing one.
 */
type Responses = Parameters<typeof withResponses>[1];

async function openShop(club: Server = createClub()) {
  const sent = await signIn({ club });
  // Stored cart ids and toasts outlive a test, and would otherwise be found by the next one.
  onTestFinished(storage.resetCarts);
  onTestFinished(clearToasts);
  const offers = await shopProductResamaniaSearchByClub(harbourLane)[0];
  const line = (name: string) => {
    const { id = '', productId = '' } = offers.find((offer) => offer.name === name) ?? {};
    // The date is fixed, so the same name gives the same offer each time. The cart recognises a
    // lost offer by its JSON text, which has to match exactly.
    return { offerId: id, productId, implementation: { startDate: '2030-05-06' } };
  };
  return { sent, line, cart: await startApp() };
}

test('offers join one cart, which withdraws the accepted terms and outlives the app', async () => {
  const { cart, line } = await openShop();
  await cart.addOfferToCart(line('Padlock'));
  cart.setCgvAccepted(true);
  await cart.addOfferToCart(line('Guest day'));
  expect(cart.get().cgvAccepted).toBe(false);

  const restarted = createCart(getSession().athleteId, harbourLane);
  // Not awaited on purpose: the offer has to wait for the stored id by itself, or it would go into
  // a second cart.
  void restarted.operations.read();
  await restarted.operations.addOfferToCart(line('Body scan'));
  const later = await startApp();
  await later.isRead();
  expect(later.names()).toEqual(['Padlock', 'Guest day', 'Body scan']);
});

test('offers that are added at the same time go into one cart', async () => {
  const { cart, line } = await openShop();
  // Both start before there is a cart. `inOrder` holds the second back until the first is done, so
  // it finds the id that the first one created.
  await Promise.all(['Padlock', 'Guest day'].map((name) => cart.addOfferToCart(line(name))));
  expect(cart.names()?.sort()).toEqual(['Guest day', 'Padlock']);
});

test('a cart that is emptied while an offer is on its way stays empty, and nothing was added', async () => {
  const network = unsteadyNetwork(createClub());
  const { cart, line, sent } = await openShop(network);
  await cart.addOfferToCart(line('Padlock'));
  const goOn = network.stall();
  // Emptied in place, since the wait below looks for the first request after the stall.
  sent.length = 0;
  const added = cart.addOfferToCart(line('Guest day'));
  await vi.waitUntil(() => sent.length > 0);
  // After the response `putIn` compares ids. The cart's id is null by then and no longer the one
  // the offer was sent to, so the offer fails although the club has answered it.
  cart.deleteCartId();
  goOn();
  await expect(added).rejects.toThrow('The cart is gone');
  await cart.isRead();
  expect(cart.get()).toMatchObject({ cartId: null, cartData: null });
});

test('a stored cart that meets no network at the start takes no new one’s place, and comes back', async () => {
  const network = unsteadyNetwork(createClub());
  const { cart, line } = await openShop(network);
  await cart.addOfferToCart(line('Padlock'));

  skipPauses();
  network.decide = () => 'lost';
  const restarted = await startApp();
  // The reading before the offer fails, and so no cart is created whose id would overwrite the
  // stored one.
  await expect(restarted.addOfferToCart(line('Body scan'))).rejects.toThrow('Network');
  expect(restarted.get()).toMatchObject({ cartData: null, isOutdated: true });
  network.decide = () => 'answered';
  // No call is needed here: the slot has a subscriber, so it repeats the failed reading by itself.
  await restarted.isRead();
  expect(restarted.names()).toEqual(['Padlock']);
});

test.each([
  ['once it has been read', false],
  ['from the start', true],
])('a cart that a busy club refuses %s takes the next offer later', async (_, isRestarted) => {
  const responses: Responses = {};
  const first = await openShop(withResponses(createClub(), responses));
  await first.cart.addOfferToCart(first.line('Padlock'));
  responses['GET apiMemberArea/cart/'] = () => refusal(429);
  // A restarted cart knows its id but has no content yet, so it counts as empty. Only the
  // exception for status 429 keeps `addOfferToCart` from deleting it like a dead cart.
  const cart = isRestarted ? await startApp() : first.cart;
  await cart.read();
  const guestDay = first.line('Guest day');
  await expect(cart.addOfferToCart(guestDay)).rejects.toMatchObject({ statusCode: 429 });
  delete responses['GET apiMemberArea/cart/'];
  await cart.addOfferToCart(guestDay);
  expect(cart.names()).toEqual(['Padlock', 'Guest day']);
});

test.each([
  ['is refused', () => refusal(403), false],
  ['is answered with nothing', () => new Response(null, { status: 204 }), false],
  ['is refused after it was shown as empty', () => refusal(403), true],
])(
  'an old cart that %s fails one offer, and the next gets a new cart',
  async (_, respond, isShown) => {
    const responses: Responses = {};
    const { line } = await openShop(withResponses(createClub(), responses));
    // Created and stored without the cart's operations, as if left by an earlier run of the app.
    const { '@id': id } = await cartResamaniaCreate(harbourLane)[0];
    await storage.setCartResamania(id, harbourLane);
    // The key names this one id, so the cart that replaces it is answered by the club as usual.
    const path = `GET apiMemberArea/cart/${encodeURIComponent(id)}`;
    // When shown, the first reading succeeds with no articles, and the refusal starts only
    // afterwards.
    if (!isShown) responses[path] = respond;
    const cart = await startApp();
    responses[path] = respond;
    await cart.read();
    // A final failure on an empty cart deletes its id. The next offer then finds none and creates
    // a cart.
    await expect(cart.addOfferToCart(line('Padlock'))).rejects.toBeDefined();
    await cart.addOfferToCart(line('Padlock'));
    expect(cart.names()).toEqual(['Padlock']);
  },
);

/**
 * Offers are sent with POST and the cart is read with GET, so a row can give each its own fate.
 */
const isChange = ({ method }: Request) => method === 'POST';

test.each<[string, (request: Request) => Fate, isAdded: boolean]>([
  ['the request', (request) => (isChange(request) ? 'lost' : 'answered'), false],
  ['the response', (request) => (isChange(request) ? 'unanswered' : 'answered'), true],
  [
    'the response, then the network',
    (request) => (isChange(request) ? 'unanswered' : 'lost'),
    false,
  ],
  ['the network after the response', (request) => (isChange(request) ? 'answered' : 'lost'), true],
])(
  'an offer that loses %s leaves the cart as it was, and gets in once',
  async (_, fate, isAdded) => {
    const network = unsteadyNetwork(createClub());
    const { cart, line } = await openShop(network);
    await cart.addOfferToCart(line('Padlock'));

    skipPauses();
    network.decide = fate;
    const added = cart.addOfferToCart(line('Body scan')).then(() => true);
    expect(await added.catch(() => false)).toBe(isAdded);
    // A failed reading keeps the former content, so the screen does not lose its articles
    // meanwhile.
    expect(cart.names()).toContain('Padlock');

    network.decide = () => 'answered';
    await cart.isRead();
    await cart.addOfferToCart(line('Guest day'));
    // If the club got the offer but the reading failed too, this press sends nothing. Padlock
    // makes `countWithoutLost` 1 and Guest day makes it 2, while the club has 3 articles: the one
    // too many is taken for the lost Body scan.
    if (!isAdded) await cart.addOfferToCart(line('Body scan'));
    expect(cart.names()?.sort()).toEqual(['Body scan', 'Guest day', 'Padlock']);
  },
);

// Each row is wrapped once more, so that the whole list reaches the test as one argument.
test.each([[[]], [['Guest day']], [['Guest day', 'Guest day']]])(
  'an offer that arrives late is not put in twice by the same press, after others: %j',
  async (others) => {
    const club = createClub();
    const responses: Responses = {};
    const { cart, line } = await openShop(withResponses(club, responses));
    await cart.addOfferToCart(line('Padlock'));
    let arrive: () => unknown = () => {};
    responses['POST apiMemberArea/cart/'] = (request) => {
      // Keeps the request for later delivery while the app already sees a network failure.
      arrive = () => club.fetch(request);
      throw new TypeError('Failed to fetch');
    };
    await expect(cart.addOfferToCart(line('Body scan'))).rejects.toThrow('Network');
    delete responses['POST apiMemberArea/cart/'];
    for (const name of others) await cart.addOfferToCart(line(name));
    expect(cart.names()).toEqual(['Padlock', ...others]);

    await arrive();
    // With no others, the club now has 2 articles against a `countWithoutLost` of 1, so the press
    // is settled without sending. The count becomes 2 and no lost offer is left, which is why the
    // same press below adds a second one.
    await cart.addOfferToCart(line('Body scan'));
    expect(cart.names()).toEqual(['Padlock', ...others, 'Body scan']);
    await cart.addOfferToCart(line('Body scan'));
    expect(cart.names()).toEqual(['Padlock', ...others, 'Body scan', 'Body scan']);
  },
);

/** Three seconds are enough, whatever else the club is slow with. */
async function checkOutInTime(cart: Awaited<ReturnType<typeof startApp>>) {
  // Accepted for the present content; without this the check-out would be called off.
  cart.setCgvAccepted(true);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  // Not awaited yet: a pause within the check-out ends only when the faked clock is moved on.
  const payment = cart.checkOut();
  await vi.advanceTimersByTimeAsync(3000);
  return payment.finally(() => vi.useRealTimers());
}

/**
 * Pays at the club directly, past the cart, which therefore hears nothing of it.
 */
async function pay(club: Server, payment: unknown): Promise<void> {
  const init = { method: 'POST', body: JSON.stringify(payment) };
  const { status } = await club.fetch(new Request('http://club.test/demo/cardPayment', init));
  expect(status).toBe(204);
}

test.each<[string, (club: Server) => Responses]>([
  [
    'whose articles come in another order each time',
    (club) => {
      let count = 0;
      const respond = async (request: Request) => {
        const { articles, ...cart } = await (await club.fetch(request)).json();
        count += 1;
        // Every second response is reversed. The terms stay accepted because the article ids are
        // sorted before they are compared.
        return Response.json({ ...cart, articles: count % 2 ? articles : articles.reverse() });
      };
      return { 'GET apiMemberArea/cart/': respond };
    },
  ],
  [
    'although the club never says what was bought before',
    () => ({ 'GET apiMemberArea/invoice?': () => new Promise(() => {}) }),
  ],
])('a cart can be paid %s', async (_, respond) => {
  const club = createClub();
  const { cart, line } = await openShop(withResponses(club, respond(club)));
  for (const name of ['Padlock', 'Guest day']) await cart.addOfferToCart(line(name));
  expect(await checkOutInTime(cart)).toMatchObject({ processor: 'stripe' });
});

test('after a payment that the app has not heard of, an offer goes into a new cart', async () => {
  await restoreLanguage();
  const club = createClub();
  const { cart, line } = await openShop(club);
  await cart.addOfferToCart(line('Padlock'));
  cart.setCgvAccepted(true);
  await pay(club, await cart.checkOut());
  // The check-out has marked the payment as begun, so the cart is read again before the offer is
  // sent. The club no longer has it, its id is forgotten, and a new cart is created.
  await cart.addOfferToCart(line('Guest day'));
  expect(cart.names()).toEqual(['Guest day']);
});

test('a payment that the app has not heard of is told at the next press, even if the first list of purchases is slow', async () => {
  await restoreLanguage();
  const club = createClub();
  const { promise: isListed, resolve: list } = Promise.withResolvers<void>();
  const responses: Responses = {
    'GET apiMemberArea/invoice?': async (request) => {
      // Removes itself, so only the first list is held back and later ones are answered normally.
      delete responses['GET apiMemberArea/invoice?'];
      // Fetched before the wait: however late it arrives, the list shows the purchases as they
      // were when it was asked for.
      const response = await club.fetch(request);
      return isListed.then(() => response);
    },
    'GET apiMemberArea/cart/': async (request) => {
      const response = await club.fetch(request);
      // The list is let go only after the paid cart was found gone, so telling of the purchase has
      // to wait for it.
      if (response.status === 404) setTimeout(list, 100);
      return response;
    },
  };
  const { cart, line } = await openShop(withResponses(club, responses));
  await cart.addOfferToCart(line('Padlock'));
  await pay(club, await checkOutInTime(cart));
  // A cart that is gone without a purchase to tell of would fail with "The cart is gone" instead.
  // This error means the member has already been told.
  await expect(cart.checkOut()).rejects.toThrow('cancelled');
  expect(getToastState().toasts).toMatchObject([
    { message: getCurrentTranslations().ShopCartResamaniaScreen.orderConfirmed },
  ]);
});

test('an upgrade is credited, and does not come back without the subscription it replaces', async () => {
  const network = unsteadyNetwork(createClub());
  const { cart, line } = await openShop(network);
  await cart.addOfferToCart(line('Premium'));
  // Nothing is replaced yet, so the amount is 0 without a request.
  expect(await cart.getAmountToRefund(new Date())).toBe(0);

  const subscriptions = await subscriptionResamaniaSearch(harbourLane)[0];
  cart.addSubToCancel(subscriptions.find(({ name }) => name === 'Classic')?.id ?? '');
  expect(await cart.getAmountToRefund(new Date())).toBeGreaterThan(0);
  // Naming the replaced subscription removes the stored id, so a restart finds no cart.
  expect((await startApp()).get().cartId).toBeNull();

  network.decide = () => 'lost';
  // A lost offer normally leaves the cart alone. With a subscription to replace, any failure
  // deletes it, or a later purchase would cancel that subscription.
  await expect(cart.addOfferToCart(line('Padlock'))).rejects.toThrow('Network');
  expect(cart.get()).toMatchObject({ cartId: null, subToCancel: null });
});

test('an upgrade whose cart cannot be created replaces nothing', async () => {
  const { cart, line } = await openShop(
    withResponses(createClub(), { 'POST apiMemberArea/cart?': () => refusal(503) }),
  );
  // Set before there is a cart, so the failed creation has to clear it again.
  cart.addSubToCancel('classic');
  await expect(cart.addOfferToCart(line('Premium'))).rejects.toMatchObject({ statusCode: 503 });
  expect(cart.get()).toMatchObject({ subToCancel: null, isChanging: false });
});

test('a refused offer forgets the cart of this club, and of no other', async () => {
  const { cart, line } = await openShop();
  // Only the id stored for the cart's own club may be removed by the refusal below.
  await storage.setCartResamania('/sales/1', halleVapeur);
  await cart.addOfferToCart(line('Taster: 3 tickets'));
  await expect(cart.addOfferToCart(line('Taster: 3 tickets'))).rejects.toMatchObject({
    gateway: { json: { gateway: { resaCode: 'api.error.sale.quota-per-contact-reached' } } },
  });
  expect(cart.get().cartData).toBeNull();
  expect(await storage.getCartResamania(harbourLane)).toBeNull();
  expect(await storage.getCartResamania(halleVapeur)).toBe('/sales/1');
});

test('a promo code lowers the total, and every refused one has a text', async () => {
  await restoreLanguage();
  // The texts are compared in English, so the language must not depend on the device.
  await setCurrentLocale('en-GB');
  const { cart, line, sent } = await openShop(
    withResponses(createClub(), {
      // The key includes the code, so the other codes still reach the club.
      [`POST apiMemberArea/specialCode?clubId=${harbourLane}&code=DOWN`]: () => refusal(500),
    }),
  );
  await cart.addOfferToCart(line('Guest day'));
  expect(await cart.addSpecialCodeToCart('A &#B')).toEqual({
    errorMessage: 'This code is unknown or has expired.',
  });
  // Unencoded, the `&` and `#` would cut the code short within the query.
  expect(sent.some((line) => line.includes('&code=A%20%26%23B&'))).toBe(true);
  expect(await cart.addSpecialCodeToCart('DOWN')).toEqual({ errorMessage: 'An error occurred' });
  expect(await cart.addSpecialCodeToCart('WELCOME10')).toBeUndefined();
  // A discount of 120 cents leaves 1080 of 1200.
  expect(cart.get().cartData).toMatchObject({ discount: 120, totalTI: 1080 });
});

test('a cart that is created while the club changes is neither filled nor stored', async () => {
  const club = createClub();
  const { cart, line, sent } = await openShop(
    withResponses(club, {
      'POST apiMemberArea/cart?': (request) =>
        setMainClubId(halleVapeur).then(() => club.fetch(request)),
    }),
  );
  // The session is checked again after the creation, before the id is kept or stored. The last
  // request sent is therefore the creation, and no offer follows it.
  await expect(cart.addOfferToCart(line('Padlock'))).rejects.toThrow('cancelled');
  expect(sent.at(-1)).toBe(`POST apiMemberArea/cart?clubId=${harbourLane}`);
  expect(await storage.getCartResamania(harbourLane)).toBeNull();
});

test('a promo code whose response was lost counts as used when it brings its discount', async () => {
  const network = unsteadyNetwork(createClub());
  const { cart, line } = await openShop(network);
  await cart.addOfferToCart(line('Guest day'));
  cart.setCgvAccepted(true);
  network.decide = (request) => (isChange(request) ? 'unanswered' : 'answered');
  // The lost response is a temporary failure, but the reading after it shows a discount that was
  // not there before. That is taken as success, so no error text is returned.
  expect(await cart.addSpecialCodeToCart('WELCOME10')).toBeUndefined();
  // The total is part of what the terms were accepted for, so the discount alone withdraws the
  // acceptance.
  expect(cart.get()).toMatchObject({ cartData: { discount: 120 }, cgvAccepted: false });
});
