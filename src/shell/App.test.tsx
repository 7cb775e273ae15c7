// @ownPage: it watches how the app starts.

import { createClub, type DemoClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { demoPassword } from '@demo/data/members';
import { connectTo, refusal, type Server, withResponses } from '@test/connectTo';
import { renderRoot } from '@test/renderInApp';
import { toasts } from '@test/toasts';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { initQueryManager } from '@/app/http/QueryManager';
import { initStorageManager } from '@/app/StorageManager';
import {
  clearSession,
  type Session,
  setForceUpdate,
  setMainClubId,
  setUserToken,
  setUsrValidated,
} from '@/app/session';
import { crashTrail } from '@/platform/crashTrail';
import { pushNotifications } from '@/platform/pushNotifications';
import { getAthleteData } from '@/stores/account/athleteApi';
import { getToastState, hideToast } from '@/ui/shared/toast/toast';
import { App } from './App';
// Loaded ahead, or the first test would wait for all screens of the signed-in area.
import './signed-in/CoreApp';

const storage = initStorageManager();
const { halleVapeur, preau } = clubIdOf;
const email = 'lea@club.test';
const loggedOut = 'You have been logged out of the application';
/**
 * 31 days, or 2,678,400,000 ms. Added to `clubTime`, it takes the club past the end of a session
 * opened in `beforeEach`.
 */
const month = 31 * 24 * 60 * 60 * 1000;

let club: DemoClub;
/**
 * The club reads this through a function, so a test moves the club's clock by adding to it, while
 * the page's own clock stays as it is.
 */
let clubTime: number;
/** Of a session that the club has opened for Léa, a member of Halle Vapeur. */
let token: string;

// Each test gets a new club and a session opened by a real sign-in. The club answers this request
// directly, before the app is rendered, and the token comes in a response header.
beforeEach(async () => {
  clubTime = Date.now();
  club = createClub({ now: () => clubTime });
  const body = JSON.stringify({ email, password: demoPassword });
  const signIn = new Request(`${location.origin}/api/mobile/session`, { method: 'POST', body });
  token = (await club.fetch(signIn)).headers.get('set-authorization') as string;
});

// Real timers come back first, or the waits below could hang on a stopped clock. Toasts, the query
// manager's token and the session live outside the rendered app, so they would otherwise reach the
// next test.
afterEach(async () => {
  vi.useRealTimers();
  await Promise.all(getToastState().toasts.map(hideToast));
  initQueryManager().setJWTToken(null);
  await act(() => clearSession());
  setForceUpdate(false);
});

type Phone = { token?: string; email?: string; clubId?: string };

/** Starts the app on a phone that has kept this from its last run. */
async function startApp(phone: Phone = {}, server: Server = club) {
  // The writes are awaited before the render, so the start finds them complete. A field left out
  // writes nothing.
  if (phone.token) await storage.setLoginUserToken(phone.token);
  if (phone.email) await storage.setLoginUserEmail(phone.email);
  if (phone.clubId) await storage.setMainUserClubId(phone.clubId);
  renderRoot(<App />, { club: server });
}

/**
 * Waiting for this field also proves that the login is on the screen.
 */
const readLogin = async () =>
  (await screen.findByRole<HTMLInputElement>('textbox', { name: 'Email address' })).value;

// Each row overrides a signed-in, confirmed member without a club. The rows also fix which screen
// wins: the unconfirmed member has no club either but sees the email notice, and nobody sees the
// login although a club is set.
test.each<[string, Partial<Session>, string]>([
  ['a member', { mainClubId: halleVapeur }, 'Léa!'],
  ['a member without a club', {}, 'Select a club'],
  ['an unconfirmed address', { usrValidated: false }, 'An email has been sent to the address'],
  ['nobody', { userToken: null, usrValidated: false, mainClubId: halleVapeur }, 'Sign In'],
  ['an app too old', { userToken: null, forceUpdate: true }, 'An update is available!'],
])('the session of %s has its own screen', async (_, session, text) => {
  await startApp();
  // The login shows that the start on an empty phone is over, so it cannot interfere with the
  // session set by hand below.
  await readLogin();
  initQueryManager().setJWTToken(token);
  // Léa's address is confirmed, as any response of the club would say.
  if (session.usrValidated === false) connectTo({ fetch: () => new Promise(() => {}) });
  await act(async () => {
    setForceUpdate(session.forceUpdate ?? false);
    setUsrValidated(session.usrValidated ?? true);
    void setMainClubId(session.mainClubId ?? null);
    // Only an explicit null means signed out; a row that leaves `userToken` out gets Léa's token.
    // It is set last, when the other values are in place.
    await setUserToken(session.userToken === null ? null : token);
  });
  await screen.findByText(text);
});

// No request matches "nothing", so that row runs against a healthy club. In the other the
// directory fails too, and the choice must still appear.
test.each(['nothing', 'GET club?'])(
  'a phone whose member has left the club asks for another, while %s fails',
  async (request) => {
    const server = withResponses(club, { [request]: () => refusal(500) });
    await startApp({ token, email, clubId: preau }, server);
    await screen.findByText('Select a club');
  },
);

test('a phone whose club has left the directory asks for another', async () => {
  // The directory lists only the other club, so Léa's membership of Halle Vapeur is not enough to
  // keep it.
  const directory = withResponses(club, { 'GET club?': () => Response.json([{ id: preau }]) });
  await startApp({ token, email, clubId: halleVapeur }, directory);
  await screen.findByText('Select a club');
});

test.each([`GET club/${halleVapeur}`, 'GET club?', 'GET athlete/me'])(
  'a server that goes on failing at %s keeps nobody out of the club of last time',
  async (request) => {
    const server = withResponses(club, { [request]: () => refusal(500) });
    await startApp({ token, email, clubId: halleVapeur }, server);
    await screen.findByRole('tab', { name: 'Home' });
    // The failure must also stay silent: the member gets in without a toast.
    expect(toasts()).toEqual([]);
  },
);

test('what a start has asked for is not asked again, by the home nor by the tabs behind it', async () => {
  const sent: string[] = [];
  const fetch = (request: Request) => {
    // Keeps only what follows the API's root, so ".../api/mobile/athlete/me" is noted as
    // "athlete/me".
    sent.push(request.url.replace(/.*\/api\/mobile\//, ''));
    return club.fetch(request);
  };
  await startApp({ token, email, clubId: halleVapeur }, { fetch });
  await screen.findByText('Léa!');
  // Without this wait the list could be checked before the later requests were sent, and a repeat
  // among them would go unnoticed.
  await waitFor(() => expect(sent.join()).toContain('workoutPack?'));
  // A banner's focus checks the dues anew.
  const others = sent.filter((path) => !path.includes('financialSituation'));
  // `indexOf` finds the first place of a path, so only repeats remain: of a, b, a the last one is
  // left.
  expect(others.filter((path, place) => others.indexOf(path) !== place)).toEqual([]);
});

// The phones are functions because `token` gets its value in `beforeEach`, after this table is
// built. The second row has a token but no email, which is not enough to resume a session.
test.each<[string, () => Phone, string]>([
  ['nothing', () => ({}), ''],
  ['a session of nobody', () => ({ token, clubId: halleVapeur }), ''],
  ['a session that cannot be read', () => ({ token: 'x.y.z', email }), email],
])('a phone with %s starts with the login', async (_, getPhone, prefilled) => {
  await startApp(getPhone());
  expect(await readLogin()).toBe(prefilled);
  expect(toasts()).toEqual([]);
});

test('a phone without a member gives up the push address of the last one', async () => {
  const deleteToken = vi.spyOn(pushNotifications, 'deleteToken');
  await storage.setNotificationToken('of the last member');
  await startApp({ email });
  // Both sides must let go: the address kept in storage, and the platform's own token through
  // `deleteToken`.
  await waitFor(async () => expect(await storage.getNotificationToken()).toBeNull());
  expect(deleteToken).toHaveBeenCalledOnce();
});

test('an expired session ends at the start', async () => {
  clubTime += month;
  await startApp({ token, email, clubId: halleVapeur });
  await waitFor(() => expect(toasts()).toEqual([loggedOut]));
  // The email outlives the session and fills the login, while the token is removed from storage.
  expect(await readLogin()).toBe(email);
  expect(await storage.getLoginUserToken()).toBeNull();
});

test('a session that expires while the app is used leads to the login', async () => {
  await startApp({ token, email, clubId: halleVapeur });
  await screen.findByText('Léa!');
  clubTime += month;
  // Ten requests meet the expired session together, yet one toast is expected, so the logout must
  // happen once. `allSettled` keeps their failures from surfacing as unhandled rejections.
  void Promise.allSettled(Array.from({ length: 10 }, () => getAthleteData()[0]));
  await waitFor(() => expect(toasts()).toEqual([loggedOut]));
  expect(await readLogin()).toBe(email);
});

/** On its fake clock Testing Library's own waiting stalls. `vi.waitFor` moves the clock as it polls. */
async function keepCard() {
  const card = { '@id': '/doors/members/65f0', number: 10001 };
  await storage.setResamaniaIdentificator(JSON.stringify(card));
  // Only these two are faked, so dates go on in real time. The card is stored before that, while
  // timers still run by themselves.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
}

async function startOfflineUntilCard() {
  await keepCard();
  club.faults.offline = true;
  await startApp({ token, email, clubId: halleVapeur });
  // The toast comes first. The card is looked for only after 3 more seconds on the fake clock.
  await vi.waitFor(() => expect(toasts()).toEqual(['No internet connection']));
  await act(() => vi.advanceTimersByTimeAsync(3000));
  await vi.waitFor(() => screen.getByRole('button', { name: 'Access card' }));
}

test('without network a phone shows its card, and stops saying why', async () => {
  await startOfflineUntilCard();
  await act(() => vi.advanceTimersByTimeAsync(8000));
  expect(toasts()).toEqual([]);
});

test('the card of the start goes with a session that the club refuses', async () => {
  await startOfflineUntilCard();
  // The session expires before the network returns, so the first answer the app gets is a refusal.
  // The 4 seconds let the start try again by itself.
  clubTime += month;
  club.faults.offline = false;
  await act(() => vi.advanceTimersByTimeAsync(4000));
  await vi.waitFor(() => screen.getByRole('button', { name: 'Sign In' }));
});

test('a phone with a card and a quick network never shows it unasked', async () => {
  await keepCard();
  club.faults.latencyInMs = 100;
  await startApp({ token, email, clubId: halleVapeur });
  // The start ends with this write, whose time on the disk is none of the network's.
  vi.spyOn(storage, 'setLoginUserToken').mockResolvedValue();
  await vi.waitFor(() => screen.getByText('Léa!'));
  // Passes the same 3 seconds that bring up the card offline. `getByText` throws when the text is
  // gone, so the last line checks that the home is still there.
  await act(() => vi.advanceTimersByTimeAsync(3000));
  screen.getByText('Léa!');
});

test('a link that comes during the start opens its screen, and leaves no secret behind', async () => {
  const network = unsteadyNetwork(club);
  // Holds the responses back until `respond` is called, which keeps the app in its start while the
  // link arrives.
  const respond = network.stall();
  await startApp({ token, email, clubId: halleVapeur }, network);
  await waitFor(() => expect(document.querySelector('svg')).not.toBeNull()); // the splash
  location.hash = 'link=com.vireloft://memberArea?secret=abc';
  // The emptied hash shows that the link has been taken, though no tab is there yet. Responding
  // earlier could let the start finish before the link came.
  await waitFor(() => expect(location.hash).toBe(''));
  expect(screen.queryByRole('tab')).toBeNull();
  respond();
  const memberArea = await screen.findByRole('tab', { name: 'Member Area' });
  await waitFor(() => expect(memberArea.ariaSelected).toBe('true'));
  // The trail may hold other entries, but the one for this change must carry the parameter masked,
  // without "abc".
  expect(crashTrail.breadcrumbs).toContainEqual({
    message: 'Screen changed',
    type: 'navigation',
    metadata: { from: 'HomeScreen', to: 'MemberAreaGate', params: { secret: '********' } },
  });
});
