/*
 * Renders the club's own home in a browser, signed in to a demo club, and checks what its widgets
 * show and request. Each test hands openHome a template and a table of responses, and the home is
 * then driven by clicks, by leaving and returning, or by a change of club. The table is shared
 * with the running home, so replacing an entry changes what the server says next. Tests that
 * depend on the time set the clock before the home is opened.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { refusal, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { renderSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { getURLPicturePath } from '@/app/media/webAddresses';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import type { Routes } from '@/app/navigation/routes';
import { setMainClubId } from '@/app/session';
import { HomeCustomScreen } from './HomeScreen';

const Stack = createStackNavigator<Routes>();
/**
 * A top inset this large makes it plain whether the header has made room for it.
 */
const insets = { top: 100, right: 0, bottom: 0, left: 0 };
const Home = () => (
  <SafeAreaInsetsContext value={insets}>
    <HomeCustomScreen />
  </SafeAreaInsetsContext>
);
/**
 * An empty screen to go to. The stack keeps the home mounted beneath it, so the home loses its
 * focus but not its state.
 */
const Elsewhere = () => null;

type Responses = Parameters<typeof withResponses>[1];
/**
 * Builds a new Response at each call, because a body can be read only once.
 */
const json = (body: unknown) => () => Response.json(body);

/** `responses` may change while the home is shown. */
function openHome(components: unknown[], responses: Responses = {}, customViewMap = {}) {
  // Written into the caller's own object and not a copy, so that later changes by the test reach
  // the home.
  responses['GET club/customView'] = json([{ customViewMap, customHomeTemplate: { components } }]);
  return renderSignedIn(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator
        screenOptions={{ headerShown: false, animation: 'none', cardStyle: { flex: 1 } }}
      >
        <Stack.Screen name="HomeScreen" component={Home} />
        <Stack.Screen name="BookingWebGate" component={Elsewhere} />
      </Stack.Navigator>
    </NavigationContainer>,
    { club: withResponses(createClub(), responses) },
  );
}

// This also puts back the real date after the tests that have set the clock.
afterEach(() => void vi.useRealTimers());

test('a template with wrong types and script addresses renders the rest and runs nothing', async () => {
  // If this address ever ran, it would change the document's title, which the last line of the
  // test looks at.
  const url = 'javascript:document.title="ran"';
  await openHome([
    { name: 'TimerButton', props: { title: { text: 'Chrono' }, subTitle: ['a'], style: 3 } },
    { name: 'VideoCategoryWidget', props: { categories: 'all' } },
    { name: 'Label', props: { children: 'Welcome', href: url } },
    { name: 'ButtonLabelLink', props: { url, title: 'Press me' } },
    'img https://nowhere.invalid/a.png',
    'ButtonImageNavigation',
  ]);
  // The title in the template is an object, not a text, so the tile shows its own.
  await screen.findByText('Timer');
  screen.getByText('Videos');
  // The label keeps its text but doesn't become a link.
  expect(screen.getByText('Welcome').closest('a')).toBeNull();
  const button = screen.getByRole('button', { name: 'Press me' });
  // The press is answered by a message, and nothing is opened.
  await userEvent.click(button);
  await expectToast(/link/i);
  expect(document.title).not.toBe('ran');
});

test('tiles take what the club gives, and fall back as each is meant to', async () => {
  const entry = (name: string, props: object) => ({ name, props });
  await openHome([
    entry('MemberAreaButton', { title: '' }),
    entry('AccessCardButton', { title: '' }),
    entry('ScanQrCodeButtonLabel', { subTitle: null }),
    entry('BlogButton', { subTitle: 'Read us' }),
    entry('InbodyButton', { title: '' }),
  ]);
  // An empty title falls back to the tile's own here, and the blog tile shows its count of new
  // articles whatever second line the club gives.
  for (const text of ['My account', 'Scan', /● \d+ new article/, 'Inbody'])
    await screen.findByText(text);
  // For the access card an empty title means none, and a null second line removes that of the scan
  // tile.
  for (const text of ['Access Card', 'Machine QRCode', 'Read us']) {
    expect(screen.queryByText(text)).toBeNull();
  }
});

test('the booking tile counts the classes to come, or leads to the provider', async () => {
  const booking = (id: string, year: number, canceled?: boolean) => ({
    id,
    canceled,
    seance: { id, starts: `${year}-01-01T10:00:00Z` },
  });
  // One class is long past, one is to come and one is to come but cancelled, which leaves a count
  // of 1.
  const bookings = [booking('a', 2001), booking('b', 2999), booking('c', 2999, true)];
  await openHome(['BookingButton'], { 'GET booking': json(bookings) });
  await screen.findByText('1 upcoming booking');

  // This club books through an outside provider, so the same tile now shows the provider's name
  // and leads to the web gate.
  await act(() => setMainClubId(clubIdOf.atelierGaronne));
  await userEvent.click(await screen.findByText('Heitz'));
  expect(navigationRef.getCurrentRoute()?.name).toBe('BookingWebGate');
});

test("another club's home opens at its top", async () => {
  // A hundred lines make the home taller than the window, so that showing the last one scrolls the
  // greeting out of sight.
  await openHome(Array.from({ length: 100 }, (_, line) => `txt Line ${line}`));
  const last = await screen.findByText('Line 99');
  last.scrollIntoView();
  const top = () => screen.getByText('Hello').getBoundingClientRect().top;
  // Makes sure that the home really has scrolled, as the check after the change of club would
  // otherwise prove nothing.
  expect(top()).toBeLessThan(0);
  await act(() => setMainClubId(clubIdOf.quaiNeuf));
  await waitFor(() => expect(top()).toBeGreaterThan(0));
});

test("the member's workouts come first, and those of the former club do not stay", async () => {
  // The duration of 61 shows as 2 minutes, and the missing ones as 0 minutes.
  const responses: Responses = {
    'GET workout?client': json([{ id: 'own', name: 'Mine', clientId: 'c', duration: 61 }]),
    'GET workout?clubs': json([
      { id: 'a', name: 'Ours' },
      { id: 'b', name: 'One too many' },
    ]),
    'GET workoutPack': () => refusal(403),
  };
  // With room for two, the member's own workout takes the first place and leaves one for the
  // club's, so "One too many" is dropped.
  await openHome(
    ['WorkoutPackWidget', { name: 'WorkoutWidgetHeap', props: { numberOfItems: 2 } }],
    responses,
  );
  await screen.findByText('Ours');
  expect(screen.getAllByRole('button', { name: /minutes/ }).map((row) => row.textContent)).toEqual([
    expect.stringContaining('Sessions Received2 minutesMine'),
    expect.stringContaining('Club0 minutesOurs'),
  ]);
  // The packs were refused, so their widget shows no heading either.
  expect(screen.queryByText('Your programs')).toBeNull();

  // Both lists are emptied before the club changes, so any workout still shown would be a leftover
  // of the former club.
  Object.assign(responses, { 'GET workout?client': json([]), 'GET workout?clubs': json([]) });
  await act(() => setMainClubId(clubIdOf.quaiNeuf));
  await screen.findByText('No workouts available');
});

const nextSession = 'GET workoutReport/_nextPlanned';
/**
 * Stands for coming back to the app: the page announces a change of visibility while it is
 * visible.
 */
const comeBack = () => act(async () => document.dispatchEvent(new Event('visibilitychange')));

// All three answers mean the same to the home: the session shown before has to go.
test.each([
  ['no content', () => new Response(null, { status: 204 })],
  ['an empty text', () => new Response('')],
  ['a server error', () => refusal(500)],
])('the next session goes when the server says with %s that it has none', async (_, respond) => {
  // Months count from 0, so this is 11 March at 22:30. The session is at midnight on 13 March,
  // only 25.5 hours later, yet "in 2 days" is expected, because calendar days are counted.
  vi.setSystemTime(new Date(2026, 2, 11, 22, 30));
  const plannedAt = new Date(2026, 2, 13).toISOString();
  const responses: Responses = { [nextSession]: json({ id: 'next', name: 'Leg day', plannedAt }) };
  const { sent } = await openHome(['WorkoutReportNextPlannedWidget'], responses);
  await screen.findByText('Scheduled in 2 days');
  // The request asks from the start of the local day and not from the present moment, so a session
  // planned for earlier today is still found.
  const midnight = new Date(2026, 2, 11).toISOString();
  expect(sent).toContain(`${nextSession}?plannedAtGte=${encodeURIComponent(midnight)}`);

  responses[nextSession] = respond;
  // Leaving and coming back gives the home its focus again, which makes it ask for the next
  // session.
  await act(async () => openRoute('BookingWebGate'));
  await act(async () => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('Leg day')).toBeNull());
  screen.getByText('See my programs');
});

test('a lost request leaves the next session where it is, and is sent again', async () => {
  const responses: Responses = { [nextSession]: json({ id: 'next', name: 'Leg day' }) };
  await openHome(['WorkoutReportNextPlannedWidget'], responses);
  await screen.findByText('Leg day');
  let shownAtNextTry: Element | null = null;
  // The first request puts the second answer in place and then throws as fetch does when the
  // network fails. The second notes whether the old session is still on screen at that moment,
  // before it replies with the new one.
  responses[nextSession] = () => {
    responses[nextSession] = () => {
      shownAtNextTry = screen.queryByText('Leg day');
      return Response.json({ id: 'later', name: 'Arm day' });
    };
    throw new TypeError('Failed to fetch');
  };
  await comeBack();
  await screen.findByText('Arm day');
  // Had the lost request cleared the session, the retry would have found nothing on screen.
  expect(shownAtNextTry).not.toBeNull();
});

test('after a night the home offers the session of the day, and no workout of the evening before', async () => {
  // The evening before: the workout was last touched at 20:30, half an hour before the home is
  // opened.
  vi.setSystemTime(new Date(2026, 2, 11, 21));
  const updatedAt = new Date(2026, 2, 11, 20, 30).toISOString();
  // A spy, so that the test can tell how often the home closes the old workout.
  const close = vi.fn(json({}));
  const responses: Responses = {
    [nextSession]: json({ id: 'next', name: 'Leg day', plannedAt: updatedAt }),
    'GET workoutReport?isInProgress': json([{ id: 'begun', name: 'Stretching', updatedAt }]),
    'PATCH workoutReport/begun': close,
  };
  await openHome(['WorkoutReportNextPlannedWidget'], responses);
  await screen.findByText('Leg day');
  await screen.findByText('Stretching');

  // It is now 8:00 on the next day, and the home was never unmounted. Only the return to the app
  // can bring the change.
  vi.setSystemTime(new Date(2026, 2, 12, 8));
  responses[nextSession] = json({ id: 'later', name: 'Arm day' });
  await comeBack();
  await screen.findByText('Arm day');
  await waitFor(() => expect(screen.queryByText('Stretching')).toBeNull());
  // Removing the workout from view is not enough: it must also be closed on the server, and only
  // once.
  expect(close).toHaveBeenCalledOnce();
});

test('the attendance is renewed every five minutes while the home is in front', async () => {
  // Only intervals are faked, so the five minutes can be skipped while timeouts and responses go
  // on in real time. This has to come before the home opens, or its timer would be a real one.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const responses: Responses = { 'GET attendance': json({ current: 12, max: 80 }) };
  const { sent } = await openHome(['txt Hi'], responses);
  const wait = () => act(() => vi.advanceTimersByTimeAsync(300_000));
  await screen.findByText('12/80');
  // This answer has no maximum, so the count stands alone as "13".
  responses['GET attendance'] = json({ current: 13 });
  await wait();
  await screen.findByText('13');
  // A failed renewal removes the count, as an old number would pass for the present one.
  responses['GET attendance'] = () => refusal(500);
  await wait();
  await waitFor(() => expect(screen.queryByText('13')).toBeNull());

  await act(async () => openRoute('BookingWebGate'));
  // Emptied in place, since the array that records the requests is the one held here. What follows
  // then counts only requests sent while the home is behind another screen.
  sent.length = 0;
  await wait();
  expect(sent.filter((request) => request.startsWith('GET attendance'))).toEqual([]);
});

test('a due that gets no banner leaves the header below the status bar', async () => {
  // The member area isn't switched on here, so the due is known but no banner may appear.
  const late = vi.fn(json({ late: 900 }));
  await openHome(
    ['txt Hi'],
    { 'GET apiMemberArea/financialSituation': late },
    { resamaniaDueEnabled: true },
  );
  // The second request follows from the first response.
  await waitFor(() => expect(late.mock.calls.length).toBeGreaterThan(1));
  expect(screen.queryByText('You have unpaid invoices')).toBeNull();
  // The header must keep the inset of 100 itself, as no banner is there to take it up.
  expect(screen.getByText('Hello').getBoundingClientRect().top).toBeGreaterThan(insets.top);
});

test('a pinned article finds its picture by the file name', async () => {
  const article = {
    id: 'a',
    title: 'Sauna',
    pinnedDate: '2026-01-01',
    pictureFileName: 'sauna.png',
  };
  // Collects each address that appears in the page, because the picture may be gone again by the
  // time the test looks.
  const added: string[] = [];
  // A picture that fails to load is removed again.
  const observer = new MutationObserver(() => {
    // The attribute holds the address as written, whereas the src property would give it resolved
    // against the page.
    added.push(...[...document.images].map((image) => image.getAttribute('src') ?? ''));
  });
  observer.observe(document.body, { childList: true, subtree: true });
  await openHome(['BlogStarWidget'], {
    'GET blogArticle': json([article, { id: 'b', title: 'Plain' }]),
  });
  await waitFor(() => expect(added).toContain(getURLPicturePath('sauna.png')));
  observer.disconnect();
  // The second article has no pinned date, so this widget must leave it out.
  expect(screen.queryByText('Plain')).toBeNull();
});

test('an invoice without a title is named by its kind, and a failed download says so', async () => {
  // Without a title the row is named by its date and kind: "11 March 2026 mandat".
  const invoice = { id: 'i', type: 'Mandate', createdAt: '2026-03-11T12:00:00', totalTI: 4500 };
  await openHome(['InvoiceWidget'], {
    'GET apiMemberArea/invoicePdf': () => refusal(500),
    'GET apiMemberArea/invoice': json([invoice]),
  });
  const row = await screen.findByText('11 March 2026 mandat');
  await userEvent.click(row);
  await expectToast('Error downloading the invoice');
});

// Each row names a widget, the request that fails first and the fields that make its record show
// "Loaded".
test.each([
  ['WorkoutWidget', 'GET workout?clubs', { name: 'Loaded' }],
  ['InvoiceWidget', 'GET apiMemberArea/invoice', { title: 'Loaded' }],
  ['BlogWidget', 'GET blogArticle', { title: 'Loaded' }],
  ['BlogStarWidget', 'GET blogArticle', { title: 'Loaded', pinnedDate: '2026-01-01' }],
])('%s says that its load has failed, and tries again', async (widget, path, record) => {
  // The member's own workouts load well but are empty, so for the workout widget the failure is
  // that of the club's list alone.
  const responses: Responses = { 'GET workout?client': json([]), [path]: () => refusal(403) };
  await openHome([widget], responses);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // The answer is replaced before the press, so the retry is the first request to succeed.
  responses[path] = json([{ id: 'a', ...record }]);
  await userEvent.click(retry);
  // More than one match is allowed, as a widget may write the title more than once.
  await screen.findAllByText(/Loaded/);
});

test('a ticket count that has failed is asked for again at the next visit', async () => {
  const path = 'GET apiMemberArea/product';
  // A spy, so the test can wait until the refusal has been given before it changes the answer.
  const refuse = vi.fn(() => refusal(500));
  const responses: Responses = {
    'GET booking': json([{ id: 'a', seance: { id: 'a' } }]),
    'GET apiMemberArea/productAvailable': json([
      { id: 'book', productId: 'tickets', type: 'counter' },
    ]),
    [path]: refuse,
  };
  await openHome(['txt Hi'], responses, { memberAreaEnabled: true });
  await waitFor(() => expect(refuse).toHaveBeenCalled());

  responses[path] = json([{ id: 'book', credits: { initial: 100, remaining: 97 } }]);
  // The refusal may still be on its way at the first visit.
  const visit = async () => {
    // Each visit goes away and comes back, since a new focus is what makes the home ask again.
    await act(async () => openRoute('BookingWebGate'));
    await act(async () => navigationRef.goBack());
    return screen.queryByText('97');
  };
  // The visits are repeated until the count of 97 shows, which allows for a first one that comes
  // too early.
  await expect.poll(visit).not.toBeNull();
});
