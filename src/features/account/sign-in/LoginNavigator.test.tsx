/*
 * Drives sign-in, account creation, address confirmation and password recovery through the real
 * screens, in a browser, against a demo club that answers the requests and collects its mails.
 * Root switches between the screens by the session alone, so the text "signed in" shows that a
 * whole flow has come through. Failures are staged by the club's faults, by loseAnswer, by
 * unsteadyNetwork or by a fetch written on the spot. Session and clock outlive a single test, and
 * afterEach therefore puts them back.
 */
import { createClub, type DemoClub } from '@demo/club';
import { demoPassword } from '@demo/data/members';
import { NavigationContainer } from '@react-navigation/native';
import { expectToast } from '@test/expectToast';
import { press } from '@test/press';
import { renderInApp } from '@test/renderInApp';
import { type Fate, unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef } from '@/app/navigation/openRoute';
import { initStorageManager } from '@/app/StorageManager';
import { setUsrValidated, useContextSession } from '@/app/session';
import { getAthleteData } from '@/stores/account/athleteApi';
import { logOutUser } from '@/stores/account/memberSession';
import { getAllClubs } from '@/stores/club/clubApi';
import { EmailValidationScreen } from './EmailValidationScreen';
import { LoginNavigator } from './LoginNavigator';

afterEach(async () => {
  // One test replaces Date, and it must be real again even when that test fails.
  vi.useRealTimers();
  await act(() => logOutUser());
  // A test can end on the confirmation screen, with this flag false; the next one expects to get
  // past it.
  setUsrValidated(true);
});

function Inside() {
  useEffect(() => {
    getAllClubs()[0].catch(() => {});
  }, []);
  return <Text>signed in</Text>;
}

/** What the root of the app makes of the session. */
function Root() {
  const { userToken, usrValidated } = useContextSession();
  if (!userToken) return <LoginNavigator userEmail="lea@club.test" />;
  return usrValidated ? <Inside /> : <EmailValidationScreen />;
}

/**
 * Needs no more than fetch, so a test can put a wrapper around the club.
 */
const openApp = (club: Pick<DemoClub, 'fetch'>) =>
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
    { club },
  );

/**
 * findByRole waits for the field and passes over hidden ones, so a hidden screen with a field of
 * the same name does not interfere.
 */
const field = (name: string) => screen.findByRole<HTMLInputElement>('textbox', { name });
/** A hidden text has no role of its own. */
const password = async (name = 'Password') => {
  const found = await screen.findAllByLabelText<HTMLInputElement>(name);
  // A label is also matched in screens that are hidden; the last match in the document is taken
  // for the screen on top.
  return found.at(-1) as HTMLInputElement;
};

async function typeCode(code: string | undefined) {
  const boxes = await screen.findAllByRole('textbox', { name: /1\/6$/ });
  await userEvent.click(boxes[0] as HTMLElement);
  await userEvent.keyboard(code ?? '');
}

test('each refused sign-in says why and keeps what was typed', async () => {
  const club = createClub();
  openApp(club);
  const email = await field('Email address');
  expect(email.value).toBe('lea@club.test');
  await userEvent.clear(email);
  await press('Sign In');
  await screen.findByText('Invalid email address');
  // Spaces and capitals are tolerated: the next complaint is about the password, not the address.
  await userEvent.fill(email, ' Noa@Club.test ');
  await press('Sign In');
  await screen.findByText('Missing password');
  await userEvent.type(await password(), 'x{Enter}');
  await screen.findByText('You must set a password with "Forgot password"');
  // The "x" is still in the password field; had it been emptied, the answer would be "Missing
  // password".
  await userEvent.fill(email, 'lea@club.test');
  await press('Sign In');
  await screen.findByText('Invalid authentication');

  club.faults.offline = true;
  await userEvent.fill(await password(), demoPassword);
  await press('Sign In');
  await screen.findByText('No internet connection');
  club.faults.offline = false;
  await press('Sign In');
  await screen.findByText('signed in');
});

test.each([
  [{ statusCode: 401 }, 'Invalid authentication'],
  [{ statusCode: 500, restCode: 'serverError' }, /error/i],
])('a sign-in that ends in %j reads %s', async (body, text) => {
  // Every request gets the same answer, whose HTTP status is read from the body: statusCode 500
  // gives a response with status 500.
  openApp({ fetch: async () => Response.json(body, { status: body.statusCode }) });
  await userEvent.type(await password(), 'wrong{Enter}');
  await screen.findByText(text);
});

async function fillInAccount(email: string) {
  await press('Create a new account');
  await userEvent.type(await field('Email'), `${email}{Enter}`);
  // No field is clicked here: Enter has moved the focus on to the password, and the next Enter
  // opens the second step.
  await userEvent.keyboard('secret{Enter}');
  await userEvent.type(await field('First name'), 'Ana{Enter}');
  // Last name and phone number follow in one go; the last Enter leads to the third step, where the
  // gender is asked.
  await userEvent.keyboard('Lopes{Enter}061234{Enter}');
  await userEvent.click(await screen.findByText('Female'));
}

test('a new member creates an account and confirms its address', async () => {
  const club = createClub();
  openApp(club);
  await fillInAccount('lea@club.test');
  await press('Confirm');
  await screen.findByText('You may already have an account with this email address.');

  // Two steps back lead from the third step to the address, and the two presses on Next show that
  // the rest is still filled in.
  await press('Back');
  await press('Back');
  await userEvent.fill(await field('Email'), 'Ana@club.test');
  await press('Next');
  await press('Next');
  await press('Confirm');
  await waitFor(() => expect(club.mails).toHaveLength(1));
  await screen.findByText('ana@club.test');
  expect(await initStorageManager().getLoginUserEmail()).toBe('ana@club.test');
  expect(await getAthleteData()[0]).toMatchObject({
    firstname: 'Ana',
    lastname: 'Lopes',
    phone: '061234',
    gender: 'female',
    birthdate: null,
  });

  const code = club.mails[0]?.code;
  // Always a wrong code: a mailed 123456 is answered with 654321, any other with 123456.
  await typeCode(code === '123456' ? '654321' : '123456');
  await press('Confirm');
  await screen.findByText('Invalid code');
  await typeCode(code);
  await userEvent.keyboard('{Enter}');
  await screen.findByText('signed in');
});

/** A club that does what the first such request asks, while its response never arrives. */
function loseAnswer(
  club: DemoClub,
  method: string,
  path: string,
  status?: number,
): Pick<DemoClub, 'fetch'> {
  let isLost = false;
  return {
    async fetch(request) {
      const answer = await club.fetch(request);
      // The club has acted by now. Only the first match is lost; other requests and a later retry
      // get their real answer.
      if (isLost || request.method !== method || !request.url.includes(path)) return answer;
      isLost = true;
      // This answer is HTML in place of JSON; without a status the call fails as fetch does when
      // there is no network.
      if (status) return new Response('<h1>Gateway Timeout</h1>', { status });
      throw new TypeError('Failed to fetch');
    },
  };
}

test.each([
  ['No internet connection', undefined],
  [/error/i, 504],
])('an account whose answer got lost is signed in to at the next try: %s', async (text, status) => {
  openApp(loseAnswer(createClub(), 'POST', '/athlete', status));
  await fillInAccount('ana@club.test');
  await press('Confirm');
  await expectToast(text);
  // The account exists since the first try, so this one meets a duplicate and has to end in a
  // sign-in, not in the notice about an existing account.
  await press('Confirm');
  await screen.findByText('ana@club.test');
});

test('who comes back for a mail that never arrived gets another one', async () => {
  const club = createClub();
  openApp(club);
  await press('Forgot password?');
  await press('Receive a reset code');
  await field('Code received by email 1/6');
  act(() => navigationRef.goBack());
  // The screens slide by this clock, so it must not stand still.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 61_000, shouldAdvanceTime: true });
  await press('Forgot password?');
  // The screen opens at the code step, as the draft knows the address, and 61 seconds are long
  // enough for Resend to work.
  await press('Resend');
  await screen.findByText('A new email has been sent to you');
  expect(club.mails).toHaveLength(2);
});

test('an address that was typed for a recovery need not be typed again', async () => {
  openApp(createClub());
  await userEvent.clear(await field('Email address'));
  await press('Forgot password?');
  await userEvent.type(await field('Email address'), 'tom@club.test{Enter}');
  await field('Code received by email 1/6');
  act(() => navigationRef.goBack());
  // The sign-in field was left empty, so the address can only come from the draft; it is filled
  // in, yet the step for the address is shown first.
  await press('Forgot password?');
  expect((await field('Email address')).value).toBe('tom@club.test');
});

test('an account whose answer got lost is no duplicate when the sign-in gets lost, too', async () => {
  const network = unsteadyNetwork(createClub());
  // The club makes the account, but the app does not hear of it.
  network.decide = ({ url }) => (url.endsWith('/athlete') ? 'unanswered' : 'answered');
  openApp(network);
  await fillInAccount('ana@club.test');
  await press('Confirm');
  await expectToast('No internet connection');
  network.decide = ({ url }) => (url.endsWith('/session') ? 'lost' : 'answered');
  await press('Confirm');
  await expectToast('No internet connection');
  // The second try fails at the sign-in; that must read as a lost connection, not as an address
  // that is taken.
  expect(screen.queryByText(/You may already have an account/)).toBeNull();
});

test('a new password whose answer got lost signs in as soon as there is a network', async () => {
  const club = createClub();
  const network = unsteadyNetwork(club);
  // PATCH sets the password: it takes effect and uses the code up, while the app sees a failure.
  network.decide = ({ method }) => (method === 'PATCH' ? 'unanswered' : 'answered');
  openApp(network);
  await press('Forgot password?');
  await press('Receive a reset code');
  await userEvent.type(await password('New password'), 'new secret');
  await typeCode(club.mails[0]?.code);
  await press('Validate');
  await screen.findByText('No internet connection');

  // Holds the sign-in open, so that the old notice can be seen to vanish before the same text
  // comes up anew.
  const signIn = Promise.withResolvers<Fate>();
  network.decide = ({ url }) => (url.endsWith('/session') ? signIn.promise : 'answered');
  await press('Validate');
  await waitFor(() => expect(screen.queryByText('No internet connection')).toBeNull());
  signIn.resolve('lost');
  await screen.findByText('No internet connection');
  expect(screen.queryByText('The code is no longer valid')).toBeNull();
  network.decide = () => 'answered';
  await press('Validate');
  await screen.findByText('signed in');
});

test('a sign-in that fails behind the member closes no other screen', async () => {
  const club = createClub();
  const signIn = Promise.withResolvers<Response>();
  const fetch = vi.fn((request: Request) =>
    request.url.endsWith('/session') ? signIn.promise : club.fetch(request),
  );
  openApp({ fetch });
  await press('Forgot password?');
  await press('Receive a reset code');
  await userEvent.type(await password('New password'), 'new secret');
  await typeCode(club.mails[0]?.code);
  await press('Validate');
  // The request for /session follows the accepted password, so leaving now happens in the middle
  // of the sign-in.
  await waitFor(() => expect(fetch.mock.lastCall?.[0].url).toMatch(/session$/));
  act(() => navigationRef.goBack());
  await press('Create a new account');
  signIn.reject(new TypeError('Failed to fetch'));
  await screen.findByText('No internet connection');
  // A goBack of the recovery screen would have closed this one.
  expect(navigationRef.getCurrentRoute()?.name).toBe('CreateAccountScreen');
});

test('leaving the account form costs nothing that was typed', async () => {
  openApp(createClub());
  await fillInAccount('ana@club.test');
  for (const _ of ['step 2', 'step 1', 'sign-in']) act(() => navigationRef.goBack());
  await press('Create a new account');
  expect([(await field('Email')).value, (await password()).value]).toEqual([
    'ana@club.test',
    'secret',
  ]);
  await press('Next');
  expect((await field('Phone number')).value).toBe('061234');
});

test('a forgotten password is set anew with the mailed code', async () => {
  const club = createClub();
  openApp(club);
  await press('Forgot password?');
  const email = await field('Email address');
  expect(email.value).toBe('lea@club.test');
  await userEvent.fill(email, 'nobody@club.test');
  await press('Receive a reset code');
  await screen.findByText('Invalid email address');
  await userEvent.fill(email, 'lea@club.test');
  await userEvent.keyboard('{Enter}');

  // The address is set between no-break spaces on the screen; Testing Library turns whitespace
  // into plain spaces before it compares.
  await screen.findByText('An email has been sent to the address « lea@club.test »');
  const code = club.mails[0]?.code;
  await typeCode(code === '123456' ? '654321' : '123456');
  await userEvent.type(await password('New password'), 'new secret');
  await press('Validate');
  await screen.findByText('Invalid code');

  act(() => navigationRef.goBack());
  await press('Forgot password?');
  // Even a refused code leaves the draft in place, and the screen opens right at the code step.
  expect((await password('New password')).value).toBe('new secret');
  await typeCode(code);
  await press('Validate');
  await screen.findByText('signed in');
});

test("the mail's link fills the code in, also where the app is already waiting for it", async () => {
  const club = createClub();
  openApp(club);
  await press('Forgot password?');
  await press('Receive a reset code');
  await userEvent.type(await password('New password'), 'new secret');
  const code = club.mails[0]?.code;
  location.hash = `link=com.vireloft://passwordRecovery?email=lea@club.test&code=${code}`;
  // The first box turns from empty to the first digit of the code. The password is not typed
  // again, so Validate also shows that the link left it alone.
  await waitFor(async () =>
    expect((await field('Code received by email 1/6')).value).toBe(code?.[0]),
  );
  await press('Validate');
  await screen.findByText('signed in');
});

test('an address that was confirmed elsewhere needs no code', async () => {
  const club = createClub();
  openApp(club);
  await userEvent.fill(await field('Email address'), 'lea@club.test');
  await userEvent.type(await password(), `${demoPassword}{Enter}`);
  await screen.findByText('signed in');
  // Slows the answers down, so that the confirmation screen can be seen before the refused mail
  // request lets the member in again.
  club.faults.latencyInMs = 200;
  act(() => setUsrValidated(false));
  await screen.findByText('Validate Account');
  await screen.findByText('signed in');
});
