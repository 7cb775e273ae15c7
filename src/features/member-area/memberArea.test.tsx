/*
 * Drives the member area in a rendered app, by pressing and reading as a member would, against a
 * demo club that answers the requests. Tests sign in, mostly through `enter`, and then replace
 * single responses with `withResponses` or cut the connection with `unsteadyNetwork`. The results
 * are read from the texts, the toasts, the current route and `sent`, the log of requests. Many
 * cases turn on a response that is late or lost, where the club knows more than the app. Several
 * tests alter their `responses` object after signing in, which works because it is consulted anew
 * for a request.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { offerIdOf } from '@demo/subjects/member-area/offers';
import { StackActions } from '@react-navigation/native';
import { refusal, type Server, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { initStorageManager } from '@/app/StorageManager';
import { clearSession, setMainClubId } from '@/app/session';
import { presentPaymentSheet } from '@/platform/paymentSheet';
import { getToastState } from '@/ui/shared/toast/toast';
import type { MemberAreaGateParams } from './memberAreaRoutes';

// Vitest moves this above the imports, so the app gets the replaced sheet from the start.
// Preparing it succeeds; a test that depends on how the sheet ends sets that outcome itself.
vi.mock('@/platform/paymentSheet', () => ({
  preparePaymentSheet: async () => true,
  presentPaymentSheet: vi.fn(),
}));

const shop = { nextRoute: 'ShopResamaniaProductListScreen', type: 'regular' } as const;

/**
 * Enters through the gate, as a link does. `params` name the screen to go on to, and `options` the
 * club, the member and the main club.
 */
const enter = (params?: MemberAreaGateParams, options?: Parameters<typeof openSignedIn>[1]) =>
  openSignedIn(['MemberAreaGate', params], options);
const see = (text: string | RegExp) => screen.findAllByText(text);
/**
 * Waits until the element is enabled as well, since a click on a disabled one would be lost.
 * Finding a button this way therefore also asserts that it can be pressed.
 */
const find = async (role: string, name: string | RegExp) => {
  const element = await screen.findByRole(role, { name });
  await waitFor(() => expect(element.getAttribute('aria-disabled')).toBeNull());
  return element;
};
const press = async (name: string | RegExp, role = 'button') =>
  fireEvent.click(await find(role, name));
/**
 * Compares parts of lines, so the end of `part` matters: "mandate?" does not count
 * "mandateValidation", whereas "mandate" would.
 */
const count = (sent: string[], part: string) => sent.filter((line) => line.includes(part)).length;

test('where the member area is off, a wrong secret is refused and nothing is sent', async () => {
  const { sent } = await enter({ secret: 'guess' }, { mainClubId: clubIdOf.quaiNeuf });
  await see('Access denied');
  // The text alone would not prove that the refusal came before a request for the member's
  // contact.
  expect(count(sent, 'apiMemberArea/contact')).toBe(0);
});

test('nobody is denied access while the club has not said what it offers', async () => {
  const club = withResponses(createClub(), { 'GET club/customView': () => refusal(503) });
  await enter(undefined, { club });
  // Waits for the gate first. The absence of a text would otherwise hold trivially, before
  // anything was rendered.
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('MemberAreaGate'));
  expect(screen.queryByText('Access denied')).toBeNull();
});

test('failed requests neither shut a member out nor say that they have no subscription', async () => {
  const club = createClub();
  // Refuses the first call and hands later ones to the club, so a second attempt succeeds.
  const failsOnce = (statusCode: number) =>
    vi.fn(club.fetch).mockResolvedValueOnce(refusal(statusCode));
  await enter(undefined, {
    club: withResponses(club, {
      'GET apiMemberArea/contact': failsOnce(404),
      'GET apiMemberArea/subscription': failsOnce(503),
    }),
  });
  await see('Welcome to your member area!');
  // The contact's 404 has led to the welcome page. Leaving the tab and coming back asks for the
  // contact again, and this time the club answers.
  await press('Home', 'tab');
  await press('Member Area', 'tab');

  await see('This could not be loaded');
  // The 503 says nothing about subscriptions, so it must not be shown as if the member had none.
  expect(screen.queryByText(/You do not have a subscription/)).toBeNull();
  await press('Try again');
  await see('Classic');
});

test('a member whose network was down gets into the member area without doing anything', async () => {
  const network = unsteadyNetwork(createClub());
  // Loses just the request for the contact, so the rest of the app can start.
  network.decide = ({ url }) => (url.includes('apiMemberArea/contact') ? 'lost' : 'answered');
  await enter(undefined, { club: network });
  await see('No internet connection');
  expect(screen.queryByText('Welcome to your member area!')).toBeNull();
  // Nothing is pressed from here on: the app has to notice by itself that the network is back.
  network.decide = () => 'answered';
  await see('Classic');
});

test('a change of club closes the screens of the former one', async () => {
  await enter();
  await press('Subscription Details');
  await see('View my contract');
  // The subscription on display belongs to the former club, so its screen may not stay open under
  // the new one.
  await act(() => setMainClubId(clubIdOf.halleVapeur));
  await see('Classique');
  expect(navigationRef.getCurrentRoute()?.name).toBe('MemberAreaHomeScreen');
});

test('two presses make one payment, a closed sheet keeps the cart, and a link replaces nothing', async () => {
  const { sent } = await enter({ ...shop, productToRefund: 'chosen-by-a-link' });
  await press(/^Body scan/, 'checkbox');
  await press('Add to cart');
  await press(/I have read and accept/, 'checkbox');

  vi.mocked(presentPaymentSheet).mockResolvedValue('closed');
  const pay = await find('button', 'Payment');
  // Both clicks fall into one `act`, with no render between them. A button that is disabled by the
  // next render would come too late for the second click.
  act(() => {
    pay.click();
    pay.click();
  });
  await see('An error occurred while validating your order');
  expect(count(sent, 'cardProcessor')).toBe(1);
  // The product id from the link may not appear in a request, whatever its kind.
  expect(count(sent, 'chosen-by-a-link')).toBe(0);
  await find('button', 'My Cart 1');
});

/** Holds back the responses to one request, which the club has handled, until `release`. */
function holdBack(club: Server) {
  const { promise, resolve } = Promise.withResolvers<void>();
  const respond = async (request: Request) => {
    // The club handles the request straight away and just its response waits. Its data has thus
    // changed while the app still believes that the request is running.
    const response = await club.fetch(request);
    await promise;
    return response;
  };
  // Runs inside `act`, so that the renders caused by the response are done. The promise stays
  // resolved, and later requests pass without a wait.
  return { respond, release: () => act(async () => resolve()) };
}
/**
 * Climbs from the text to the button around it and reads the present moment, without waiting. A
 * missing text throws, so it cannot pass for an enabled button.
 */
const isDisabled = (name: string) =>
  screen.getByText(name).closest('[aria-disabled=true]') !== null;

test('a cart that is left and opened again during its checkout cannot be paid a second time', async () => {
  const club = createClub();
  const checkout = holdBack(club);
  await enter(shop, {
    club: withResponses(club, { 'GET apiMemberArea/cardProcessor': checkout.respond }),
  });
  await press(/^Body scan/, 'checkbox');
  await press('Add to cart');
  await press(/I have read and accept/, 'checkbox');
  await press('Payment');
  // Closes the cart while its checkout is running. The lock therefore has to live outside the
  // screen, and it covers the list of offers as well.
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('Summary')).toBeNull());
  expect(isDisabled('Add to cart')).toBe(true);
  await press('My Cart 1');
  await see('Summary');
  expect(isDisabled('Payment')).toBe(true);
  // The lock has to end with the checkout, or the cart could no longer be paid at all.
  await checkout.release();
  await find('button', 'Payment');
});

test('a checkout that hangs over a sign-out does not hold up the next member', async () => {
  const club = createClub();
  const checkout = holdBack(club);
  // Releases the response even if the test fails halfway, so that no request is left hanging.
  onTestFinished(checkout.release);
  const slowClub = withResponses(club, { 'GET apiMemberArea/cardProcessor': checkout.respond });
  const former = await enter(shop, { club: slowClub });
  await press(/^Body scan/, 'checkbox');
  await press('Add to cart');
  await press(/I have read and accept/, 'checkbox');
  await press('Payment');
  // The checkout has to have reached the club before the sign-out; otherwise there would be
  // nothing left hanging.
  await waitFor(() => expect(count(former.sent, 'cardProcessor')).toBe(1));
  former.unmount();
  await clearSession();

  // Another member at the same demo club, this time without the held response. The lock that
  // outlives a screen must not outlive the session.
  await enter(shop, { club, member: 'ben@club.test', mainClubId: clubIdOf.summitWorks });
  await press(/^Body scan/, 'checkbox');
  await press('Add to cart');
  await press(/I have read and accept/, 'checkbox');
  await find('button', 'Payment');
});

test('a cart is not paid while an offer is on its way into it, nor on terms accepted before', async () => {
  const club = createClub();
  const { promise: isArriving, resolve: arrive } = Promise.withResolvers<void>();
  const responses: Parameters<typeof withResponses>[1] = {};
  await enter(shop, { club: withResponses(club, responses) });
  await press(/^Body scan/, 'checkbox');
  await press('Add to cart');
  await see('Summary');
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('Summary')).toBeNull());

  // Set after the first offer is in the cart, so it is the second adding that waits. The request
  // goes to the club when `arrive` is called.
  responses['POST apiMemberArea/cart/'] = (request) => isArriving.then(() => club.fetch(request));
  await press(/^Padlock/, 'checkbox');
  await press('Add to cart');
  await press('My Cart 1');
  await press(/I have read and accept/, 'checkbox');
  // The terms are accepted, so what keeps the button disabled is the offer on its way.
  expect(isDisabled('Payment')).toBe(true);
  await act(async () => arrive());
  // €19.00 for the body scan and €6.50 for the padlock. The terms were accepted for the smaller
  // cart, so the tick has to go when the sum changes.
  await see('€25.50');
  await waitFor(() => screen.getByRole('checkbox', { name: /I have read/, checked: false }));
});

test('a list that is left during a slow adding and opened again does not add a second time', async () => {
  const club = createClub();
  const adding = holdBack(club);
  // Holds back the request that creates the cart, so the app does not know yet that there is one.
  await enter(shop, { club: withResponses(club, { 'POST apiMemberArea/cart?': adding.respond }) });
  await press(/^Body scan/, 'checkbox');
  await press('Add to cart');
  act(() => navigationRef.goBack());
  // The first press is on a button and opens the list again; the second ticks the offer in it.
  await press(/^Body scan/);
  await press(/^Body scan/, 'checkbox');
  expect(isDisabled('Add to cart')).toBe(true);
  await adding.release();
  // One and not two: the second visit has added nothing, and the button is free again.
  await find('button', 'My Cart 1');
  await find('button', 'Add to cart');
});

test('after a payment that seemed to fail, dues are only offered again once the club lists them', async () => {
  const responses: Parameters<typeof withResponses>[1] = {};
  await enter(
    { nextRoute: 'MemberAreaDueScreen' },
    { club: withResponses(createClub(), responses) },
  );
  await find('button', 'Confirm payment');
  await see('€63.90');
  vi.mocked(presentPaymentSheet).mockResolvedValue('failed');
  // The sheet reports a failure, but the money may have moved. With the list refused too, the app
  // cannot tell what is still owed.
  responses['GET apiMemberArea/financial?'] = () => refusal(503);
  await press('Confirm payment');
  await see('This could not be loaded');
  // Offering the old dues here could take the same money twice.
  expect(isDisabled('Confirm payment')).toBe(true);

  // The club now lists nothing, so the dues were paid after all and may not come back.
  responses['GET apiMemberArea/financial?'] = () => Response.json([]);
  await press('Try again');
  await see('You do not have an invoice for this club');
});

test('with nothing selected the cart opens, and nothing is said to be added', async () => {
  await enter(shop);
  await press('Add to cart');
  await see('Your cart is empty');
  expect(screen.queryByText('Added to cart')).toBeNull();
});

test('a link scrolls to its offer', async () => {
  const club = createClub();
  // The id is taken from the demo club's own data, by the key of the offer, and is then passed as
  // a link would pass it.
  const [productId] = club.world.clubs
    .filter(({ record }) => record.id === clubIdOf.harbourLane)
    .map((own) => offerIdOf(own, 'locker'));
  await enter({ nextRoute: shop.nextRoute, productId }, { club });
  await waitFor(() => {
    const { top } = screen.getByText('Your own locker').getBoundingClientRect();
    // The offer has to lie in the upper half of the window: between 0 and 430 pixels if it is 860
    // high. Being rendered further down is not enough.
    expect(top > 0 && top < innerHeight / 2).toBe(true);
  });
});

test('what is typed into an incomplete mandate is posted before it is signed', async () => {
  const club = createClub();
  const incomplete = { id: 'old', holder: 'Léa Marchand', iban: 'GB29 DEMO 6016 1331 9268 19' };
  // The list gives a mandate without a BIC. A single mandate comes from the club with a bank
  // added, so that "Demo Bank" on the screen proves that the form has loaded it again.
  await enter(undefined, {
    club: withResponses(club, {
      'GET apiMemberArea/mandate?': () => Response.json([incomplete]),
      'GET apiMemberArea/mandate/': async (request) =>
        Response.json({ ...(await (await club.fetch(request)).json()), bank: 'Demo Bank' }),
    }),
  });
  await act(async () => openRoute('MemberAreaGate', { nextRoute: 'MandateListScreen' }));
  await press(/Not signed/);
  await see('Missing BIC');
  const type = async (name: string, value: string) =>
    fireEvent.change(await find('textbox', name), { target: { value } });
  await type('BIC', 'D');
  // One letter is enough for the BIC not to count as empty, so the toast has to be on its way out
  // already.
  expect(getToastState().toasts.every(({ isLeaving }) => isLeaving)).toBe(true);
  await type('BIC', 'DEMO GB 2L');
  await press('Continue');
  await press('Receive a code by sms');
  // No code has been typed yet, which the club refuses. The form stays at this step and takes the
  // right code afterwards.
  await press('Sign the mandate');
  await see('Invalid code');

  await type('Code received by sms', club.mails.at(-1)?.code ?? '');
  await press('Sign the mandate');
  await see('Date of signature');
  // The spaces that were typed are gone: the form shows what was posted.
  screen.getByDisplayValue('DEMOGB2L');
  await screen.findByDisplayValue('Demo Bank');
});

test('a signature that is accepted after the member has left does not move them', async () => {
  const club = createClub();
  const signing = holdBack({ fetch: async () => new Response(null, { status: 204 }) });
  await enter(undefined, {
    club: withResponses(club, {
      'POST apiMemberArea/mandateValidation': () => Response.json({ id: 'request' }),
      'POST apiMemberArea/mandateFinishValidation': signing.respond,
    }),
  });
  await see('Classic');
  const mandate = { id: 'new', holder: 'Léa Marchand', iban: 'GB29DEMO', bic: 'DEMOGB2L' };
  act(() =>
    navigationRef.navigate('MandateFormScreen', {
      mandate,
      routeToReturn: 'ShopCartResamaniaScreen',
    }),
  );
  await press('Receive a code by sms');
  await press('Sign the mandate');
  // The form is closed while its signature is still running. Its callback would lead to the cart,
  // so it has to see that the form is no longer in front.
  act(() => navigationRef.goBack());
  await signing.release();
  // The member still learns of the success, though the route stays the same.
  await see('Mandate successfully validated');
  expect(navigationRef.getCurrentRoute()?.name).toBe('MemberAreaHomeScreen');
});

test('a club that hides the start date sells from today, and says when the quota is reached', async () => {
  // Half past midnight on 11 March 2026, as months count from 0. In a time zone ahead of UTC it is
  // still 10 March by UTC, so a start date taken from UTC would be a day early.
  vi.setSystemTime(new Date(2026, 2, 11, 0, 30));
  onTestFinished(() => void vi.useRealTimers());
  const bodies: unknown[] = [];
  const resaCode = 'api.error.sale.quota-per-contact-reached';
  const club = withResponses(createClub(), {
    'GET club/customView': () =>
      Response.json([
        { customViewMap: { memberAreaEnabled: true, hideStartingDateCounter: true } },
      ]),
    'POST apiMemberArea/cart/': async (request) => {
      bodies.push(await request.json());
      // The code of the refusal lies deep in the body, and the app has to find it there to show
      // the right text.
      return refusal(400, { gateway: { json: { gateway: { resaCode } } } });
    },
  });
  await enter({ ...shop, type: 'counter' }, { club });
  await press(/^Taster/, 'checkbox');
  await press('Add to cart');
  await see('The purchase quantity of this item is limited, you cannot buy more');
  expect(bodies).toMatchObject([{ implementation: { startDate: '2026-03-11' } }]);
  // The offer stays ticked, since a refused one has not gone into the cart.
  expect((await find('checkbox', /^Taster/)).ariaChecked).toBe('true');
});

test('an order with nothing to pay in the app is confirmed, and empties the cart', async () => {
  // Forgets the calls of earlier tests, which would otherwise count in the check below that no
  // sheet was shown.
  vi.mocked(presentPaymentSheet).mockClear();
  const club = withResponses(createClub(), {
    'GET apiMemberArea/cardProcessor': () => Response.json({ processor: 'manualDue' }),
  });
  await enter(shop, { club });
  await press(/^Body scan/, 'checkbox');
  await press('Add to cart');
  await press(/I have read and accept/, 'checkbox');
  await press('Payment');
  await see('Your order is validated');
  expect(presentPaymentSheet).not.toHaveBeenCalled();
  await press('View the shop');
  // The count falls to 0 because an order without a payment in the app is still a finished
  // purchase.
  await find('button', 'My Cart 0');
});

test('a contact whose creation lost its response opens the member area at the next try', async () => {
  const club = createClub();
  const network = unsteadyNetwork(
    withResponses(club, {
      'GET athlete/me': async (request) => {
        const athlete = await (await club.fetch(request)).json();
        return Response.json({ ...athlete, birthdate: '1990-02-03', gender: 'male' });
      },
    }),
  );
  await enter(undefined, { club: network, member: 'sam@club.test' });
  await press('Continue');
  await press('Next');
  await find('radio', 'Man');
  await press('Next');
  // The field is found by its example text. The address has to be chosen from the suggestions, and
  // not just typed.
  fireEvent.change(await find('textbox', 'ex. 18 Rue Magenta'), {
    target: { value: '12 rue des marr' },
  });
  await press('12 Rue des Marronniers, 75012 Paris, France');

  // The POST reaches the club but its response does not come back, and other requests are lost.
  // The contact therefore exists without the app knowing.
  network.decide = ({ method }) => (method === 'POST' ? 'unanswered' : 'lost');
  await press('Confirm');
  await expectToast('An error occurred while creating your account');
  network.decide = () => 'answered';
  await press('Confirm');
  // The second try has to end in the member area, and not in an error about a contact that exists
  // already.
  await see(/You do not have a subscription/);
});

/**
 * Fills the three required fields and leaves out the bank, which is optional. The IBAN has spaces,
 * so the list later shows "GB29DEMO60161331926819".
 */
async function fillMandate() {
  for (const [name, value] of [
    ['First Name Last Name', 'Ben Ashworth'],
    ['IBAN', 'GB29 DEMO 6016 1331 9268 19'],
    ['BIC', 'DEMOGB2L'],
  ]) {
    fireEvent.change(await find('textbox', name), { target: { value } });
  }
}

test('back at the home, a new mandate is listed before it is signed, and then as signed', async () => {
  const club = createClub();
  await enter(undefined, { club, member: 'ben@club.test', mainClubId: clubIdOf.summitWorks });
  await see('You have no mandates');
  await press('Add a mandate');
  await fillMandate();
  await press('Continue');
  // Appears once the club has made the mandate. Going back earlier would leave the creation
  // unfinished.
  await find('button', 'Receive a code by sms');
  act(() => navigationRef.goBack());
  // The home has loaded its mandates again by itself, and the row opens the form at the step where
  // it was left.
  await press(/Not signed/);
  await press('Receive a code by sms');
  const code = await find('textbox', 'Code received by sms');
  fireEvent.change(code, { target: { value: club.mails.at(-1)?.code } });
  await press('Sign the mandate');
  await waitFor(() => expect(screen.queryByText('Not signed')).toBeNull());
  await see('GB29DEMO60161331926819');
});

/** The network goes down as soon as the club has received this change. */
function goDownAt(network: ReturnType<typeof unsteadyNetwork>, change: string) {
  let isDown = false;
  network.decide = ({ method, url }) => {
    // Checked first, so that the change itself still gets through as "unanswered" and what follows
    // is lost. The later lookup for the change thus fails as well.
    if (isDown) return 'lost';
    // The question mark ends the path, so "mandate" does not also match "mandateValidation".
    isDown = method === 'POST' && url.includes(`apiMemberArea/${change}?`);
    return isDown ? 'unanswered' : 'answered';
  };
  return () => {
    network.decide = () => 'answered';
  };
}

test('of two offers the one that got lost goes in at the next press, and the other not again', async () => {
  const network = unsteadyNetwork(createClub());
  await enter(shop, { club: network });
  await press(/^Body scan/, 'checkbox');
  await press(/^Padlock/, 'checkbox');
  // Counts the offers on their way into the cart. The first is answered, the second loses its
  // response, and from then on nothing gets through.
  let additions = 0;
  network.decide = ({ method, url }) => {
    if (additions === 2) return 'lost';
    additions += Number(method === 'POST' && url.includes('apiMemberArea/cart/'));
    return additions === 2 ? 'unanswered' : 'answered';
  };
  await press('Add to cart');
  await expectToast('an error occurred');
  network.decide = () => 'answered';
  // The body scan is known to be in the cart, so its tick is gone and the next press leaves it
  // out.
  screen.getByRole('checkbox', { name: /^Body scan/, checked: false });
  await press('Add to cart');
  await see('Summary');
  // Two offers were chosen, so a count of 3 would betray a double adding.
  await find('button', 'My Cart 2');
});

test('a mandate is made and signed once, although the responses were lost', async () => {
  const club = createClub();
  const network = unsteadyNetwork(club);
  const { sent } = await enter(undefined, {
    club: network,
    member: 'ben@club.test',
    mainClubId: clubIdOf.summitWorks,
  });
  await press('Add a mandate');
  await fillMandate();
  let comeBack = goDownAt(network, 'mandate');
  await press('Continue');
  await expectToast('An error has occurred.');
  comeBack();
  // The same details are sent again. The club already holds a mandate with them that waits for its
  // signature, and the form has to go on with that one.
  await press('Continue');

  await press('Receive a code by sms');
  const code = await find('textbox', 'Code received by sms');
  fireEvent.change(code, { target: { value: club.mails.at(-1)?.code } });
  comeBack = goDownAt(network, 'mandateFinishValidation');
  await press('Sign the mandate');
  await expectToast('An error has occurred.');
  comeBack();
  await press('Sign the mandate');
  await expectToast('Mandate successfully validated');
  // A second creation would give a second row with this IBAN.
  expect(await see('GB29DEMO60161331926819')).toHaveLength(1);
  // The second press found the mandate signed, so it succeeded without posting the code again.
  expect(count(sent, 'POST apiMemberArea/mandateFinishValidation')).toBe(1);
});

test('a mandate that one club has made unseen is not taken for that of the next club', async () => {
  const network = unsteadyNetwork(createClub());
  const { sent } = await enter(undefined, { club: network });
  const add = async () => {
    await act(async () => openRoute('MemberAreaGate', { nextRoute: 'MandateListScreen' }));
    await press('Add a mandate');
    await fillMandate();
    await press('Continue');
  };
  const comeBack = goDownAt(network, 'mandate');
  // The first club makes the mandate, but the app does not learn its id.
  await add();
  await expectToast('An error has occurred.');
  comeBack();
  await act(() => setMainClubId(clubIdOf.halleVapeur));
  // Uses the same bank details on purpose: the club is then all that tells the two mandates apart.
  await add();
  await find('button', 'Receive a code by sms');
  // One for each club. A count of 1 would mean that the second club never received its mandate.
  expect(count(sent, 'POST apiMemberArea/mandate?')).toBe(2);
});

// After the lost response the member either presses again or goes back to the home. Both ways have
// to bring out that the cancellation went through.
test.each([
  ['the next press', () => press('Cancel my subscription'), 'Your subscription is cancelled'],
  [
    'the home',
    async () => {
      act(() => navigationRef.dispatch(StackActions.popToTop()));
    },
    /Will be cancelled on/,
  ],
])('%s tells of a cancellation that lost its response', async (_, goOn, text) => {
  const network = unsteadyNetwork(createClub());
  const { sent } = await enter(undefined, { club: network });
  await press('Subscription Details');
  await press('Cancel my subscription');
  await press('Proceed with the termination');
  await press('I am moving away', 'radio');
  await press('Confirm to continue');
  await see('Are you sure?');
  const comeBack = goDownAt(network, 'cancellation');
  await press('Cancel my subscription');
  await expectToast('An error occurred during cancellation. Please try again.');
  comeBack();
  await goOn();
  await see(text);
  // Pressing again must find the cancellation that exists, and not send another.
  expect(count(sent, 'POST apiMemberArea/cancellation')).toBe(1);
});

/** Puts an offer into the cart and accepts the terms. What the club responds can be changed later. */
async function fillCart(club = createClub()) {
  // Handed back to the test, which adds and removes entries while the app is running.
  const responses: Parameters<typeof withResponses>[1] = {};
  const { sent } = await enter(shop, { club: withResponses(club, responses) });
  await press(/^Body scan/, 'checkbox');
  await press('Add to cart');
  await press(/I have read and accept/, 'checkbox');
  return { club, responses, sent };
}

/**
 * Fails as `fetch` does when the connection breaks, which differs from a response with an error
 * status.
 */
const loseResponse = () => {
  throw new TypeError('Failed to fetch');
};
/**
 * Waits for the payment page, since going back too early would close the cart instead. `pay` runs
 * while the page is still open.
 */
const leavePage = async (pay?: () => Promise<void>) => {
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('PayLinePaymentScreen'));
  await pay?.();
  act(() => navigationRef.goBack());
};

test('what gets into the cart after the terms were accepted is shown before it is paid', async () => {
  const { club, responses, sent } = await fillCart();
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('Summary')).toBeNull());
  let arrive: () => unknown = () => {};
  // Keeps the request and does not pass it on, so the app sees a failure. `arrive` delivers it to
  // the club later, as a slow network might.
  responses['POST apiMemberArea/cart/'] = (request) => {
    arrive = () => club.fetch(request);
    return loseResponse();
  };
  await press(/^Padlock/, 'checkbox');
  await press('Add to cart');
  await expectToast('an error occurred');
  await press('My Cart 1');
  await press(/I have read and accept/, 'checkbox');
  // The app knows of nothing new at this point, so it rightly lets the member pay.
  await find('button', 'Payment');

  await arrive();
  // The press reads the cart again before the checkout. It finds €25.50 in place of €19.00, so it
  // shows the new sum and clears the tick instead of going on.
  await press('Payment');
  await see('€25.50');
  await waitFor(() => screen.getByRole('checkbox', { name: /I have read/, checked: false }));
  expect(isDisabled('Payment')).toBe(true);
  expect(count(sent, 'cardProcessor')).toBe(0);
});

test('the error of a promo code goes when its discount arrives', async () => {
  const { club, responses } = await fillCart();
  let arrive: () => unknown = () => {};
  responses['POST apiMemberArea/specialCode'] = (request) => {
    arrive = () => club.fetch(request);
    return loseResponse();
  };
  fireEvent.change(await find('textbox', 'Enter a promo code'), { target: { value: 'WELCOME10' } });
  await press('Use');
  await see('An error occurred');
  await arrive();
  // The code has reached the club in the meantime. Pressing reads the cart anew, which now carries
  // the discount: €1.90, a tenth of €19.00.
  await press('Payment');
  await see('-€1.90');
  expect(screen.queryByText('An error occurred')).toBeNull();
});

test.each<[string, respond: () => Response, leave?: () => Promise<void>]>([
  ['was refused', () => refusal(404)],
  ['ended with a closed card sheet', () => Response.json({ processor: 'stripe' })],
  ['lost its response', loseResponse],
  [
    'was left on its page',
    () => Response.json({ processor: 'payline', redirectUrl: 'about:blank' }),
    leavePage,
  ],
])('a cart that the club has dropped is not bought: the payment %s', async (_, respond, leave) => {
  // Matters to the case with the card sheet; the others end before a sheet is shown.
  vi.mocked(presentPaymentSheet).mockResolvedValue('closed');
  const { club, responses } = await fillCart();
  // The cart is there until the checkout and gone right after it. A missing cart can also follow a
  // purchase, so the app has to look for an invoice before it speaks of success.
  responses['GET apiMemberArea/cardProcessor'] = () => {
    responses['GET apiMemberArea/cart/'] = () => refusal(404);
    // The month's debit is no purchase.
    responses['GET apiMemberArea/invoice?'] = async (request) => {
      const invoices = await (await club.fetch(request)).json();
      return Response.json([...invoices, { id: 'debit', type: 'Mandate' }]);
    };
    return respond();
  };
  await press('Payment');
  await leave?.();
  await see('Your cart is empty');
  // The new entry among the invoices has the type "Mandate", and must not be taken for the
  // purchase of this cart.
  expect(getToastState().toasts.map(({ message }) => message)).not.toContain(
    'Your order is validated',
  );
});

type UnclearEnd = 'lost' | 'payline' | 'stripe';

/**
 * Sends the held checkout to the club and then pays with exactly what the club answered, as the
 * card page would.
 */
async function payCard(club: Server, checkOut: Request) {
  const body = await (await club.fetch(checkOut)).text();
  await club.fetch(new Request('http://club.test/demo/cardPayment', { method: 'POST', body }));
}

test.each(['before', 'during'])(
  'a payment that reaches the club late, %s the next press, is told by that',
  async (moment) => {
    const { club, responses } = await fillCart();
    const { promise: isPaid, resolve } = Promise.withResolvers<void>();
    let arrive = async () => {};
    // The checkout does not reach the club yet. `arrive` delivers it later together with the
    // payment, and `isPaid` resolves once both are through.
    responses['GET apiMemberArea/cardProcessor'] = (request) => {
      arrive = () => payCard(club, request).then(resolve);
      return loseResponse();
    };
    // What was bought before is known by now, and nobody can tell any more.
    responses['GET apiMemberArea/invoice?'] = () => refusal(503);
    await press('Payment');
    await expectToast('An error occurred');
    await find('button', 'Payment');

    // The list of invoices waits for the payment, so the app cannot read it too early and miss the
    // purchase.
    responses['GET apiMemberArea/invoice?'] = (request) => isPaid.then(() => club.fetch(request));
    delete responses['GET apiMemberArea/cardProcessor'];
    if (moment === 'before') await arrive();
    // Applies to a single reading, as it removes itself first. The cart is read before the payment
    // arrives, so the app gets one that still looks unpaid.
    responses['GET apiMemberArea/cart/'] = async (request) => {
      delete responses['GET apiMemberArea/cart/'];
      const response = await club.fetch(request);
      await arrive();
      return response;
    };
    await press('Payment');
    await expectToast('Your order is validated');
    await see('Your cart is empty');
  },
);

test('a member who pays for a cart that the club has dropped hears that it failed', async () => {
  const { responses, sent } = await fillCart();
  // The cart vanishes before the checkout, so nothing can have been paid and the press has to end
  // in an error.
  responses['GET apiMemberArea/cart/'] = () => refusal(404);
  await press('Payment');
  await expectToast('An error occurred');
  await see('Your cart is empty');
  expect(count(sent, 'cardProcessor')).toBe(0);
});

test('a stored cart that can never be read can be emptied', async () => {
  const storage = initStorageManager();
  const responses = { 'GET apiMemberArea/cart/': () => refusal(403) };
  await enter(undefined, { club: withResponses(createClub(), responses) });
  // Stored for the second club before the change to it, so that the app finds the cart there.
  await storage.setCartResamania('/sales/1', clubIdOf.halleVapeur);
  await act(() => setMainClubId(clubIdOf.halleVapeur));
  await act(async () => openRoute('MemberAreaGate', shop));
  // The count stays at 0, since the cart's content cannot be read; the cart can be opened all the
  // same.
  await press('My Cart 0');
  await see('This could not be loaded');
  await press('Empty the cart');
  await press('Empty');
  await see('Your cart is empty');
  // The stored id has to go too, or the unreadable cart would be back at the next visit.
  expect(await storage.getCartResamania(clubIdOf.halleVapeur)).toBeNull();
});

/** Pays the cart, whereupon the app learns neither that nor what has become of the cart. */
async function payUnseen(end: UnclearEnd) {
  const { club, responses } = await fillCart();
  let payment = {};
  // Pays first and then makes the cart and the invoices fail, so the club knows of the purchase
  // while the app has no means to learn of it.
  const pay = async () => {
    const init = { method: 'POST', body: JSON.stringify(payment) };
    await club.fetch(new Request('http://club.test/demo/cardPayment', init));
    responses['GET apiMemberArea/cart/'] = () => refusal(503);
    responses['GET apiMemberArea/invoice?'] = () => refusal(503);
  };
  responses['GET apiMemberArea/cardProcessor'] = async (request) => {
    payment = await (await club.fetch(request)).json();
    // Here the payment happens within the checkout. For the other two it happens on the page or in
    // the sheet, with the club's own data but a different processor.
    if (end === 'lost') return pay().then(loseResponse);
    return Response.json({ ...payment, processor: end, redirectUrl: 'about:blank' });
  };
  // The sheet reports a failure although the payment has gone through.
  vi.mocked(presentPaymentSheet).mockImplementation(() => pay().then(() => 'failed'));
  await press('Payment');
  if (end === 'payline') await leavePage(pay);
  await see('This could not be loaded');
  // The caller decides when the club can be read again, and can check first what the app does
  // while it is in doubt.
  return () => {
    delete responses['GET apiMemberArea/cart/'];
    delete responses['GET apiMemberArea/invoice?'];
  };
}

test.each<[string, UnclearEnd]>([
  ['a checkout that lost its response', 'lost'],
  ['a page that was left', 'payline'],
  ['a card sheet that failed', 'stripe'],
])('a cart that was paid with %s is not paid again', async (_, end) => {
  const comeBack = await payUnseen(end);
  // The cart could not be read after the payment, and paying again might charge it twice.
  expect(isDisabled('Payment')).toBe(true);
  comeBack();
  await press('Try again');
  await expectToast('Your order is validated');
  await see('Your cart is empty');
});

test('a member who approves the payment in the bank’s app does not have the cart read too early', async () => {
  const { sent } = await fillCart();
  const countReadings = () => count(sent, 'GET apiMemberArea/cart/');
  const readings: number[] = [];
  vi.mocked(presentPaymentSheet).mockImplementation(async () => {
    readings.push(countReadings());
    // Imitates the return from another app while the sheet is still open. The cart may not be read
    // in between, because the payment is not decided yet.
    await act(async () => document.dispatchEvent(new Event('visibilitychange')));
    readings.push(countReadings());
    return 'closed';
  });
  await press('Payment');
  await see('An error occurred while validating your order');
  expect(readings[1]).toBe(readings[0]);
});

test('a member who waits at the home sees there what was bought', async () => {
  const comeBack = await payUnseen('lost');
  act(() => navigationRef.dispatch(StackActions.popToTop()));
  const invoice = { name: /€19.00\s*Body scan/ };
  await see('This could not be loaded');
  // The invoices are not known yet, so the purchase may not be listed; it appears without a press
  // once they can be read.
  expect(screen.queryAllByRole('button', invoice)).toHaveLength(0);
  comeBack();
  await expectToast('Your order is validated');
  await waitFor(() => expect(screen.getAllByRole('button', invoice)).toHaveLength(2));
});

test('on a narrow phone a book of tickets shows the whole day on which it expires', async () => {
  // Registered before the window is narrowed, so that the size is restored even after a failure.
  onTestFinished(() => page.viewport(412, 860));
  await page.viewport(320, 860);
  await openSignedIn(['ProductScreen']);
  const [period] = await see(/^\d+ \w+ \d{4} - /);
  // Equal heights mean that no line is cut off, and equal widths below that no text runs out at
  // the side.
  await waitFor(() => expect(period?.scrollHeight).toBe(period?.clientHeight));
  expect(period?.scrollWidth).toBe(period?.clientWidth);
});
