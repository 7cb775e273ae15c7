/*
 * Plays the ways into the app in a browser against a demo club: signing in, creating an account,
 * resetting a password and confirming an address. A small root picks the screen from the session
 * as the tests change it, and the text "signed in" marks the end of a successful way. The club
 * object holds the mails it sent and the faults a test switches on. Session state outlives a test,
 * so it is reset after each.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef } from '@/app/links/openRoute';
import { setUsrValidated, useContextSession } from '@/app/session/session';
import { getAthleteData } from '@/stores/athleteApi';
import { getAllClubs } from '@/stores/clubApi';
import { logOutUser } from '@/stores/memberSession';
import { createClub, type DemoClub } from '../../../demo/club';
import { demoPassword } from '../../../demo/data/members';
import { renderInApp } from '../../../test/renderInApp';
import { EmailValidationScreen } from './EmailValidationScreen';
import { LoginNavigator } from './LoginNavigator';

afterEach(async () => {
  vi.useRealTimers();
  // Logging out changes the session the mounted tree listens to, hence `act`.
  await act(() => logOutUser());
  // The last test lowers this flag, and a test that fails halfway would leave it so for the next.
  setUsrValidated(true);
});

function Inside() {
  useEffect(() => {
    // Sends a request as a signed-in member; its failure is of no interest to the tests.
    getAllClubs()[0].catch(() => {});
  }, []);
  return <Text>signed in</Text>;
}

/** What the root of the app makes of the session. */
function Root() {
  const { userToken, usrValidated } = useContextSession();
  // This address is what the sign-in and the reset form are expected to show at first.
  if (!userToken) return <LoginNavigator userEmail="lea@club.test" />;
  return usrValidated ? <Inside /> : <EmailValidationScreen />;
}

/**
 * Asks for no more than `fetch`, so a test can wrap the club's answers.
 */
const openApp = (club: Pick<DemoClub, 'fetch'>) =>
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
    { club },
  );

const field = (name: string) => screen.findByRole<HTMLInputElement>('textbox', { name });
/** A hidden text has no role of its own. */
const password = async (name = 'Password') => {
  const found = await screen.findAllByLabelText<HTMLInputElement>(name);
  // Several elements can carry the label, and the last in the document is taken. The search
  // rejects when it finds none, so there is a last one.
  return found.at(-1) as HTMLInputElement;
};
const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));

async function typeCode(code: string | undefined) {
  // Matches the first of the six boxes, such as "Code received by email 1/6".
  const boxes = await screen.findAllByRole('textbox', { name: /1\/6$/ });
  await userEvent.click(boxes[0] as HTMLElement);
  // The keys go to whatever has the focus, so this relies on the boxes passing it on after each
  // digit.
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
  // Blanks and capitals are accepted: the next complaint is about the password, no longer the
  // address.
  await userEvent.fill(email, ' Noa@Club.test ');
  await press('Sign In');
  await screen.findByText('Missing password');
  await userEvent.type(await password(), 'x{Enter}');
  await screen.findByText('You must set a password with "Forgot password"');
  // The password "x" is still in its field, so the refusal is now about a wrong password.
  await userEvent.fill(email, 'lea@club.test');
  await press('Sign In');
  await screen.findByText('Invalid authentication');

  club.faults.offline = true;
  await userEvent.fill(await password(), demoPassword);
  await press('Sign In');
  await screen.findByText('No internet connection');
  // Nothing is typed again: the second press succeeds with what the failed one left in the form.
  club.faults.offline = false;
  await press('Sign In');
  await screen.findByText('signed in');
});

async function fillInAccount(email: string) {
  await press('Create a new account');
  await userEvent.type(await field('Email'), `${email}{Enter}`);
  // Enter leads from field to field and, after the last one, to the next step: address and
  // password, then names and phone, then gender.
  await userEvent.keyboard('secret{Enter}');
  await userEvent.type(await field('First name'), 'Ana{Enter}');
  await userEvent.keyboard('Lopes{Enter}061234{Enter}');
  await userEvent.click(await screen.findByText('Female'));
}

test('a new member creates an account and confirms its address', async () => {
  const club = createClub();
  openApp(club);
  await fillInAccount('lea@club.test');
  await press('Confirm');
  await screen.findByText('You may already have an account with this email address.');

  // Two steps back lead from the gender to the address, which is the one entry changed before the
  // way forward.
  await press('Back');
  await press('Back');
  await userEvent.fill(await field('Email'), 'ana@club.test');
  await press('Next');
  await press('Next');
  await press('Confirm');
  await waitFor(() => expect(club.mails).toHaveLength(1));
  await screen.findByText('ana@club.test');
  // The form was never given a birth date, so null is expected.
  expect(await getAthleteData()[0]).toMatchObject({
    firstname: 'Ana',
    lastname: 'Lopes',
    phone: '061234',
    gender: 'female',
    birthdate: null,
  });

  const code = club.mails[0]?.code;
  // Picks a code that is wrong for certain: if the mailed one happens to be 123456, 654321 is
  // typed.
  await typeCode(code === '123456' ? '654321' : '123456');
  await press('Confirm');
  await screen.findByText('Invalid code');
  await typeCode(code);
  // Enter confirms here, where the wrong code was sent with the button.
  await userEvent.keyboard('{Enter}');
  await screen.findByText('signed in');
});

test('an account whose answer got lost is signed in to at the next try', async () => {
  const club = createClub();
  let isAnswerLost = true;
  openApp({
    async fetch(request) {
      // The club handles the request before the answer is thrown away, so the account exists
      // although the app sees a network failure.
      const answer = await club.fetch(request);
      if (isAnswerLost && request.url.endsWith('athlete')) throw new TypeError('Failed to fetch');
      return answer;
    },
  });
  await fillInAccount('ana@club.test');
  await press('Confirm');
  await screen.findByText('No internet connection');
  isAnswerLost = false;
  // The address is taken by now, yet the member must reach the confirmation and not the notice
  // about an existing account.
  await press('Confirm');
  await screen.findByText('ana@club.test');
});

test('leaving the account form costs nothing that was typed', async () => {
  openApp(createClub());
  await fillInAccount('ana@club.test');
  // Leaves from the third step: two calls go back through the form, the third to the sign-in.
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

  await screen.findByText('An email has been sent to the address « lea@club.test »');
  // The same mail serves both tries: a wrong code in between must not use up the right one.
  const code = club.mails[0]?.code;
  await typeCode(code === '123456' ? '654321' : '123456');
  await userEvent.type(await password('New password'), 'new secret');
  await press('Validate');
  await screen.findByText('Invalid code');

  act(() => navigationRef.goBack());
  await press('Forgot password?');
  // The password outlives leaving the screen; the code is typed again.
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
  // Changing the hash hands the link to the running app, whose reset screen is already open with a
  // password typed in.
  location.hash = `link=com.vireloft://passwordRecovery?email=lea@club.test&code=${code}`;
  // The link is handled later than the assignment, so the first digit is awaited before
  // validating.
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
  // Slows the answers down, so that the confirmation screen stays long enough to be found.
  club.faults.latencyInMs = 200;
  // Lowers the flag in the app alone. No code is typed afterwards: the screen has to learn from
  // the club that the address is confirmed, and give way by itself.
  act(() => setUsrValidated(false));
  await screen.findByText('Validate Account');
  await screen.findByText('signed in');
});
