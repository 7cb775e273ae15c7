/*
 * Signs members in and out through the app's own session, account and device code, with a demo
 * club answering `fetch`. The stub notes each request before it looks for a replacement response,
 * so a test can force a failure and still check what was sent. Session and storage outlast a
 * single test, which is why each starts with a sign-out and an empty list. Some tests hold back an
 * answer or a permission, so that a later action overtakes an earlier one.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { demoPassword } from '@demo/data/members';
import { refusal } from '@test/connectTo';
import { toasts } from '@test/toasts';
import { beforeEach, expect, test, vi } from 'vitest';
import { initQueryManager } from '@/app/http/QueryManager';
import { initStorageManager } from '@/app/StorageManager';
import { clearSession, getSession, setUsrValidated } from '@/app/session';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { pushNotifications } from '@/platform/pushNotifications';
import { getResamaniaIdentificator, setupResamaniaIdentificator } from './accessIdentifier';
import { getAthleteData } from './athleteApi';
import { logInUser, logOutUser, updateMainClub } from './memberSession';

const storage = initStorageManager();
const lea = 'lea@club.test';
const tom = 'tom@club.test';
const { halleVapeur, quaiNeuf } = clubIdOf;

/** Every request that reached the club, such as "POST device", and its body. */
let requests: { line: string; body: Record<string, unknown> | null }[] = [];
/** Responses that replace the club's. */
let refusals: Record<string, () => Response> = {};

const linesOf = (...lines: string[]) =>
  requests.map(({ line }) => line).filter((line) => lines.includes(line));
/**
 * Taking a device off is a `POST device` too, with a null club, so these bodies show registrations
 * and removals in the order in which they were sent.
 */
const registrations = () =>
  requests.filter(({ line }) => line === 'POST device').map(({ body }) => body);

beforeEach(async () => {
  requests = [];
  refusals = {};
  const club = createClub();
  vi.stubGlobal('fetch', async (input: string, init: RequestInit) => {
    const request = new Request(input, init);
    const path = new URL(request.url).pathname.replace('/api/mobile/', '');
    const line = `${request.method} ${path}`;
    // The body is read from a clone, because the demo club still has to read the request's own.
    requests.push({
      line,
      body: await request
        .clone()
        .json()
        .catch(() => null),
    });
    return refusals[line]?.() ?? club.fetch(request);
  });
  // Lets the query manager end an expired session, with the toast that a sign-out by the member
  // does not show.
  initQueryManager().setLogOutUser(() => logOutUser(true));
  await setCurrentLocale('en-GB');
  await logOutUser();
  requests = [];
});

/**
 * A function, because a response body can be read only once and several requests may be refused.
 */
const sessionExpired = () => refusal(401);

test('a member comes back to the main club, and another finds nothing of the first', async () => {
  await logInUser(lea, demoPassword);
  expect(getSession()).toMatchObject({ mainClubId: null, athleteId: expect.any(String) });
  // The color is completed before the club is stored: 'c2410c' becomes '#c2410c'.
  await updateMainClub({ id: halleVapeur, themeColor: 'c2410c' });
  expect(await storage.getLastMainClubLogin()).toMatchObject({ themeColor: '#c2410c' });
  await setupResamaniaIdentificator(halleVapeur);
  await storage.setCalendarFilterSetting({ coach: ['ana'] });
  await storage.setCart([{ id: 'towel' }], halleVapeur);
  await storage.setCartResamania('cart-1', quaiNeuf);
  await storage.setTimerData({ timeStamp: 1, laps: [61_000] });
  expect(await getResamaniaIdentificator()).toMatchObject({ number: expect.any(Number) });

  const removeShown = vi.spyOn(pushNotifications, 'removeShown');
  await logOutUser();
  expect(removeShown).toHaveBeenCalledOnce();
  expect(getSession()).toMatchObject({ userToken: null, athleteId: null, mainClubId: null });
  expect(await storage.getLoginUserToken()).toBeNull();
  expect(await getResamaniaIdentificator()).toBeNull();
  expect(toasts()).toEqual([]);

  // The address equals the stored one, so `restoreMainClub` runs and nothing is reset. The club
  // returns only because it is still among the member's clubs.
  await logInUser(lea, demoPassword);
  expect(getSession().mainClubId).toBe(halleVapeur);
  expect(await storage.getCart(halleVapeur)).toEqual([{ id: 'towel' }]);
  expect(await storage.getCalendarFilterSetting()).toEqual({ coach: ['ana'] });

  await logOutUser();
  // A different address leads to `forgetLastMember` instead, which empties the filter, the timer
  // and both kinds of cart, whichever club they belong to.
  await logInUser(tom, demoPassword);
  expect(getSession().mainClubId).toBeNull();
  expect(await storage.getCalendarFilterSetting()).toBeNull();
  expect(await storage.getCart(halleVapeur)).toBeNull();
  expect(await storage.getCartResamania(quaiNeuf)).toBeNull();
  expect(await storage.getTimerData()).toBeNull();
});

test('where a start failed, the next member finds no card of the one before', async () => {
  await logInUser(lea, demoPassword);
  await setupResamaniaIdentificator(halleVapeur);
  // Unlike `logOutUser`, this leaves the card where it is, so the next sign-in with another
  // address has to remove it.
  await clearSession();
  await logInUser(tom, demoPassword);
  expect(await getResamaniaIdentificator()).toBeNull();
});

test('a member gets out without an answer, and in one go', async () => {
  await logInUser(lea, demoPassword);
  await updateMainClub({ id: halleVapeur });
  // Without a stored id `removeDevice` would post nothing, and the sign-out would have no
  // unanswered request to wait for.
  await vi.waitFor(async () => expect(await storage.getInstallationId()).toBeTruthy());
  // Starts from false, so that the true expected at the end proves a reset.
  setUsrValidated(false);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.stubGlobal('fetch', () => new Promise(() => {}));
  const states = new Set<string>();
  const noteState = () => {
    const { userToken, mainClubId, usrValidated } = getSession();
    states.add([userToken !== null, mainClubId !== null, usrValidated].join());
  };
  // Each of these writes notes the session as it stands in memory at that moment. A single state
  // in the set means that token, main club and validation had all changed before the first write.
  vi.spyOn(storage, 'setMainUserClubId').mockImplementation(async () => noteState());
  vi.spyOn(storage, 'setLoginUserToken').mockImplementation(async () => noteState());
  const leaving = logOutUser();
  // As long as `endSession` waits for `removeDevice`. The deletion of the session stays unanswered
  // as well, but nobody waits for it.
  await vi.advanceTimersByTimeAsync(5000);
  await leaving;
  vi.useRealTimers();
  vi.restoreAllMocks();
  expect([...states]).toEqual(['false,false,true']);
});

test('a refused sign-in tells its reason and leaves nobody signed in', async () => {
  await expect(logInUser(lea, 'wrong')).rejects.toMatchObject({ restCode: 'authFailed' });
  refusals['POST session'] = () => new Response(null, { status: 204 });
  await expect(logInUser(lea, demoPassword)).rejects.toMatchObject({ status: 204 });
  // The status is right but the token header is missing, so `startSession` throws and `logInUser`
  // signs out again.
  refusals['POST session'] = () => Response.json({}, { status: 201 });
  await expect(logInUser(lea, demoPassword)).rejects.toThrow();
  expect(getSession().userToken).toBeNull();
  expect(toasts()).toEqual([]);
});

test('a session that ends while it begins does not open the app', async () => {
  await logInUser(lea, demoPassword);
  await updateMainClub({ id: halleVapeur });
  await logOutUser();

  // Address and main club are still stored, so the sign-in asks for the member's clubs.
  // `restoreMainClub` swallows the 500, and the member merely has to choose a club again.
  refusals['GET athlete/me'] = () => refusal(500);
  await logInUser(lea, demoPassword);
  expect(getSession()).toMatchObject({ userToken: expect.any(String), mainClubId: null });
  await logOutUser();

  refusals['GET athlete/me'] = sessionExpired;
  await expect(logInUser(lea, demoPassword)).rejects.toMatchObject({ handleAction: 'Logout' });
  expect(getSession().userToken).toBeNull();
});

test('an expired session ends once, whoever notices, and never takes the next one along', async () => {
  const startShell = () =>
    Promise.allSettled(Array.from({ length: 10 }, () => getAthleteData()[0]));
  await logInUser(lea, demoPassword);
  refusals['GET athlete/me'] = sessionExpired;
  // The ten refusals share one run of the sign-out through `signOut`, hence one deletion and one
  // toast.
  await startShell();
  expect(linesOf('DELETE session/mine')).toHaveLength(1);
  expect(getSession().userToken).toBeNull();
  expect(toasts()).toEqual(['You have been logged out of the application']);

  await logInUser(tom, demoPassword);
  const refused = startShell();
  await logOutUser();
  // This address differs from the stored one, so the sign-in does not ask for `athlete/me`, which
  // is still being refused.
  await logInUser(lea, demoPassword);
  await refused;
  expect(linesOf('DELETE session/mine')).toHaveLength(2);
  expect(getSession().userToken).toEqual(expect.any(String));
});

test('the device is registered for the club chosen last, and for none after the sign-out', async () => {
  let allow = () => {};
  const asked = new Promise<void>((resolve) => {
    allow = resolve;
  });
  // While the question is open, both club choices wait for their token. Afterwards only the later
  // one still matches `latestChange`, so the first club is never sent.
  vi.spyOn(pushNotifications, 'requestPermission').mockReturnValue(asked);
  vi.spyOn(pushNotifications, 'getToken').mockResolvedValue('token-1');
  await logInUser(lea, demoPassword);
  await updateMainClub({ id: halleVapeur });
  await updateMainClub({ id: quaiNeuf });
  allow();
  await vi.waitFor(async () => expect(await storage.getInstallationId()).toBeTruthy());
  const installationId = await storage.getInstallationId();
  await logOutUser();
  expect(registrations()).toEqual([
    expect.objectContaining({
      installationId: null,
      clubObjectId: quaiNeuf,
      deviceToken: 'token-1',
      appLocaleIdentifier: 'en-GB',
    }),
    expect.objectContaining({ installationId, clubObjectId: null, deviceToken: null }),
  ]);
});

test('who leaves while the first registration is under way gets no more messages', async () => {
  const club = globalThis.fetch;
  const registering = Promise.withResolvers<void>();
  vi.stubGlobal('fetch', async (input: string, init: RequestInit) => {
    const answer = await club(input, init);
    if (!input.endsWith('/device')) return answer;
    await registering.promise;
    // Some servers number their phones.
    return Response.json({ installationId: 7 });
  });
  await logInUser(lea, demoPassword);
  await updateMainClub({ id: halleVapeur });
  await vi.waitFor(() => expect(registrations()).toHaveLength(1));
  // `removeDevice` waits for the registration under way, because its answer brings the id to take
  // off. The number 7 comes back as '7', for `postDevice` declares it as an id.
  const leaving = logOutUser();
  registering.resolve();
  await leaving;
  expect(registrations()).toEqual([
    expect.objectContaining({ installationId: null, clubObjectId: halleVapeur }),
    expect.objectContaining({ installationId: '7', clubObjectId: null }),
  ]);
});

test('a phone whose sign-out reached nobody gives its push address up as soon as it can', async () => {
  const addresses = ['first', 'second'];
  vi.spyOn(pushNotifications, 'getToken').mockImplementation(async () => addresses[0] ?? null);
  const isOnline = vi.fn(() => false);
  vi.spyOn(pushNotifications, 'deleteToken').mockImplementation(async () => {
    if (!isOnline()) throw new Error('SERVICE_NOT_AVAILABLE');
    addresses.shift();
  });
  // No id gets stored this way, so the sign-out has nothing to post, and giving up the push
  // address is the only way left to stop the messages.
  refusals['POST device'] = () => Response.error();
  await logInUser(lea, demoPassword);
  await updateMainClub({ id: halleVapeur });
  await vi.waitFor(() => expect(registrations()).toHaveLength(1));
  await logOutUser();
  await vi.waitFor(() => expect(isOnline).toHaveBeenCalledOnce());
  expect(addresses[0]).toBe('first');

  isOnline.mockReturnValue(true);
  // The address is still stored, so signing in tries the deletion again. It shares a queue with
  // the request for a new token, which therefore waits and gets 'second'.
  await logInUser(tom, demoPassword);
  await updateMainClub({ id: quaiNeuf });
  await vi.waitFor(() => expect(registrations()).toHaveLength(2));
  expect(registrations()[1]).toMatchObject({ clubObjectId: quaiNeuf, deviceToken: 'second' });
  await logOutUser();
  await vi.waitFor(() => expect(addresses).toEqual([]));
});

test('a wrong password leaves the stored session of another tab alone', async () => {
  await storage.setLoginUserToken('of the other tab');
  // The refusal is thrown before the `try` block of `logInUser`, so no sign-out follows that would
  // clear the stored token.
  await expect(logInUser(lea, 'wrong')).rejects.toMatchObject({ restCode: 'authFailed' });
  expect(await storage.getLoginUserToken()).toBe('of the other tab');
});

test('a full storage does not keep a member out', async () => {
  vi.spyOn(console, 'warn').mockReturnValueOnce();
  // Only the stored copy fails. `startSession` reports that and carries on with the token in
  // memory.
  vi.spyOn(storage, 'setLoginUserToken').mockRejectedValueOnce(new Error('Quota exceeded'));
  await logInUser(lea, demoPassword);
  expect(getSession().userToken).toEqual(expect.any(String));
});
