/*
 * Runs the signed-in area against a demo club whose responses a test can replace path by path.
 * openShell renders first, then logs a member in and picks the club, so each test sees the loading
 * from its beginning. Promises held open and faked timers let a test decide when a response
 * arrives or a delay ends. The checks read the tabs, the splash and visible texts, and cover the
 * club's view, the restricted area and the retries after a refusal.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { demoPassword } from '@demo/data/members';
import { NavigationContainer } from '@react-navigation/native';
import { refusal } from '@test/connectTo';
import { press } from '@test/press';
import { renderInApp } from '@test/renderInApp';
import { act, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { navigationRef } from '@/app/navigation/openRoute';
import { getSession } from '@/app/session';
import { logInUser, logOutUser, updateMainClub } from '@/stores/account/memberSession';
import { CoreApp } from './CoreApp';

const { canopee, preau } = clubIdOf;

/** Responses that replace the club's, by the beginning of the path. */
type Answers = Record<string, () => Response | Promise<Response>>;

/** Opens the signed-in area at one of a member's two clubs. Canopée has a restricted area. */
async function openShell(clubId: string, answers: Answers) {
  // The answers are looked up at each request, so a test can change or delete an entry after the
  // render. The first matching beginning wins: "client/me" also catches "client/me/" followed by a
  // club's id. Other paths go to the demo club.
  const club = createClub();
  const fetch = async (request: Request) => {
    const path = new URL(request.url).pathname.replace('/api/mobile/', '');
    const answer = Object.entries(answers).find(([start]) => path.startsWith(start))?.[1];
    return answer ? answer() : club.fetch(request);
  };
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <CoreApp />
    </NavigationContainer>,
    { club: { fetch } },
  );
  // The club is chosen after the login, and each step has its own act, so that its updates are
  // applied before the next one.
  await act(() => logInUser('tom@club.test', demoPassword));
  await act(() => updateMainClub({ id: clubId }));
}

afterEach(async () => {
  // Real timers return first, so that the logout does not run on a clock that no one moves.
  vi.useRealTimers();
  await act(() => logOutUser());
});

const tabNames = () => screen.queryAllByRole('tab').map((tab) => tab.ariaLabel);
/**
 * Compares the whole list in order. Without names it waits until there are no tabs.
 */
const findTabs = (...names: string[]) => waitFor(() => expect(tabNames()).toEqual(names));
const hasSplash = () => screen.queryByTestId('splash') !== null;
const refuse = () => refusal(500);

test.each([
  ['the club has said how it wants the app', () => Response.json([{}])],
  ['it turns out that the club cannot say so', refuse],
])('the splash stays until %s', async (_, answer) => {
  const { promise, resolve } = Promise.withResolvers<Response>();
  const bookings = vi.fn(() => Response.json([]));
  await openShell(preau, { 'club/customView': () => promise, booking: bookings });
  await waitFor(() => expect(bookings).toHaveBeenCalled()); // The stores load meanwhile.
  expect(hasSplash()).toBe(true);
  expect(tabNames()).toEqual([]);
  resolve(answer());
  // An empty view and a refused one both end in these five tabs.
  await findTabs('Home', 'Training', 'News', 'Notifications', 'Menu');
});

test.each<[string, (respond: (response: Response) => void) => unknown]>([
  ['it knows what it shows', (respond) => respond(Response.json([]))],
  ['a second has passed', () => vi.advanceTimersByTimeAsync(1000)],
])('the splash stays over the home until %s', async (_, end) => {
  // The faked clock stands still until a test moves it, so in the first case the response ends the
  // splash and not the timeout.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { promise, resolve } = Promise.withResolvers<Response>();
  await openShell(preau, { live: () => promise });
  await expect.poll(tabNames).toContain('Home');
  expect(hasSplash()).toBe(true);
  await act(async () => end(resolve));
  await expect.poll(hasSplash).toBe(false);
});

test.each([
  [['planning', ''], ['Planning']],
  [
    ['memberArea', 'blog'],
    ['Member Area', 'News'],
  ],
  [['menu', 'sauna'], []],
])('a club that asks for the tabs %j gets %j', async (names, shown) => {
  // The last row sends home, training, menu, sauna, menu: the extra menu and the unknown name are
  // dropped, which leaves Home, Training and Menu.
  const tabs = ['home', 'training', ...names, 'menu'].map((name) => ({ name }));
  await openShell(preau, {
    'club/customView': () => Response.json([{ customBottomTabs: { tabs } }]),
  });
  await findTabs('Home', 'Training', ...shown, 'Menu');
});

/**
 * Returns a function, so that each request gets a new Response: a body can be read only once.
 */
const member = (state: { isRestrictedAccess?: boolean }) => () => Response.json(state);

test('only a club with a restricted area keeps a member there', async () => {
  await openShell(canopee, { 'client/me': member({ isRestrictedAccess: true }) });
  await screen.findByText('Your registration has been successfully recorded!');
  expect(tabNames()).toEqual([]);
  // The answer still says restricted at the second club, so the club's own setting is what lets
  // the member in.
  await act(() => updateMainClub({ id: preau }));
  await screen.findByRole('tab', { name: 'Home' });
});

test.each([
  [true, 'Your registration has been successfully recorded!'],
  [false, 'Planning'],
])(
  'the splash stays until the member’s area is known; restricted: %s',
  async (isRestrictedAccess, text) => {
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    const { promise, resolve } = Promise.withResolvers<Response>();
    await openShell(canopee, { 'client/me': () => promise });
    // That of the splash, and behind it that of the area.
    await expect.poll(() => screen.queryAllByRole('progressbar').length).toBe(2);
    expect(hasSplash()).toBe(true);
    resolve(Response.json({ isRestrictedAccess }));
    await expect.poll(() => screen.queryAllByText(text).length).toBeGreaterThan(0);
    await expect.poll(hasSplash).toBe(false);
  },
);

test('while a club cannot say whether a member is restricted, nobody gets in', async () => {
  const answers: Answers = { 'client/me': member({ isRestrictedAccess: false }) };
  await openShell(preau, answers);
  await screen.findByRole('tab', { name: 'Home' });

  // The area asks again by setInterval, so that is what the test takes over. It does so only once
  // the first club's tabs are there.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  answers['client/me'] = refuse;
  await act(() => updateMainClub({ id: canopee }));
  await findTabs();
  await screen.findByRole('progressbar');
  await act(() => vi.advanceTimersByTimeAsync(4000));
  expect(tabNames()).toEqual([]);
  answers['client/me'] = member({}); // A record that does not say so is not restricted.
  await vi.waitFor(() => screen.getByRole('tab', { name: 'Home' })); // It moves the clock on.
});

test.each<[string, Answers[string]]>([
  ['refuses to say', () => refusal(403)],
  ['never says', () => new Promise(() => {})],
])('a member can leave a club that %s whether they are restricted', async (_, answer) => {
  // Only this club's record is replaced. The other club's comes from the demo club, so the way out
  // can succeed.
  await openShell(canopee, { [`client/me/${canopee}`]: answer });
  await press(/^Hello/);
  await screen.findByRole('button', { name: 'Logout' });
  expect(tabNames()).toEqual([]);
  // Leaves the screen with the logout button, to reach the choice of club from the area itself.
  act(() => navigationRef.goBack());
  await press('Change club', 'Le Préau');
  await screen.findByRole('tab', { name: 'Home' });
  expect(getSession().mainClubId).toBe(preau);
});

test.each([
  [true, 'Your registration has been successfully recorded!'],
  [false, 'Planning'],
])('a failed view is asked for again; restricted: %s', async (isRestrictedAccess, text) => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const [view, client] = [vi.fn(refuse), vi.fn(member({ isRestrictedAccess }))];
  const answers: Answers = { 'club/customView': view, 'client/me': client };
  await openShell(canopee, answers);
  // The void makes the right side undefined, so the wait goes on, 4000 ms further at each check,
  // until the view has been asked for twice.
  await vi.waitUntil(() => view.mock.calls.length >= 2 || void vi.advanceTimersByTime(4000));
  // While the view is missing, an unrestricted member already has the tabs, but a restricted one
  // still waits.
  await vi.waitFor(() => expect(tabNames().includes('Home')).toBe(!isRestrictedAccess));
  // From here the demo club answers for the view. Planning is not among the default tabs, so
  // finding it shows that the club's own view has arrived.
  delete answers['club/customView'];
  await vi.waitFor(() => {
    vi.advanceTimersByTime(4000);
    screen.getAllByText(text);
  });
});
