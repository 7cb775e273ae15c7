/*
 * Tests the access card in a real browser, from the stored card and the club's responses to what
 * is drawn. Most tests put a card in storage, choose a club, render with a fake club whose `fetch`
 * answers the requests, and then wait for the code or a text. Session, storage and the `device`
 * flags outlive a single test, so the first two are cleared before each one. Two tests run the
 * hook `useAccessCode` by itself, to see values that the screen does not spell out.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { renderInApp } from '@test/renderInApp';
import { act, renderHook, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { initStorageManager } from '@/app/StorageManager';
import { clearSession, setMainClubId } from '@/app/session';
import { AccessCardQrcode, useAccessCode } from './AccessCardQrcode';
import { MinimalQRCodeScreen } from './MinimalQRCodeScreen';

/** What the device does for the card that is in front. */
const device = vi.hoisted(() => ({ isBright: false, isPrivate: false }));
// Each fake returns its own undo, as `useFocusEffect` expects of an effect, so the flags turn back
// when the card loses focus.
vi.mock('@/platform/screen', () => ({
  brightenScreen() {
    device.isBright = true;
    return () => {
      device.isBright = false;
    };
  },
  preventScreenCapture() {
    device.isPrivate = true;
    return () => {
      device.isPrivate = false;
    };
  },
}));

/**
 * This has to be the very object that the component obtains, since a later test spies on its
 * `getInstallationId`.
 */
const storage = initStorageManager();
/**
 * There is no `noCache` here, so the card may be shown from storage.
 */
const card = { '@id': '/doors/members/65f0', number: 10001, barcodeRecommendedSize: 0.5 };
/**
 * Browsers reject a failed fetch with a TypeError, and the app recognizes being offline by it.
 */
const offline = () => {
  throw new TypeError('Failed to fetch');
};

/** A club that responds to every request for the card with `answer`. */
function openClub(answer: () => Response) {
  // Collects what follows the last slash of each URL, such as `accessCardTokenGet?clubId=halle`,
  // in the order of the requests.
  const asked: string[] = [];
  const club = {
    async fetch({ url }: Request) {
      asked.push(url.replace(/.*\//, ''));
      return answer();
    },
  };
  return { club, asked };
}

const findCode = () => screen.findByRole('button', { name: 'Access card' });
const codeWidth = async () => (await findCode()).querySelector('svg')?.clientWidth;

beforeEach(async () => {
  await clearSession();
  await storage.deleteResamaniaIdentificator();
});
// Runs after a failed test too, so fake timers cannot leak into the next one.
afterEach(() => vi.useRealTimers());

test('the card on the phone opens the door while the app still looks for its server', async () => {
  const { club, asked } = openClub(offline);
  const onSkip = vi.fn();
  await storage.setResamaniaIdentificator(JSON.stringify(card));
  const start = (isReady: boolean) => <MinimalQRCodeScreen isReady={isReady} onSkip={onSkip} />;
  const { unmount } = renderInApp(start(false), { navigation: true, club });
  await findCode();
  expect(screen.getByRole('button', { name: /Trying to connect/ })).toHaveProperty(
    'ariaDisabled',
    'true',
  );
  // Without a main club the hook shows the stored code and returns before it asks for anything.
  expect(asked).toEqual([]);

  await act(() => setMainClubId('halle'));
  await waitFor(() => expect(asked).toEqual(['accessCardTokenGet?clubId=halle']));
  // The request has failed by being offline, but a code that is already shown stays.
  await findCode();
  unmount();

  renderInApp(start(true), { navigation: true, club });
  await userEvent.click(await screen.findByRole('button', { name: 'Access the application' }));
  expect(onSkip).toHaveBeenCalledOnce();
});

/**
 * The type ends up in `resource.type`, by which the hook picks its text. A function is returned
 * because each request needs a fresh Response: a body can be read only once.
 */
const refusal = (type: string) => () =>
  Response.json({ statusCode: 403, resource: { type } }, { status: 403 });

// A card is stored in every case, so the test also proves that a refusal outranks a code at hand.
// A 204 brings no record, which the hook treats as a refusal with the general text.
test.each([
  ['this phone may not show it', refusal('InstallationId'), /This phone is not authorized/],
  ['the member has none', refusal('BadIdentificator'), /You do not have an access card/],
  ['the club hands out none', () => new Response(null, { status: 204 }), 'An error occurred.'],
])('a card gives way to the reason when %s', async (_, answer, text) => {
  await storage.setResamaniaIdentificator(JSON.stringify(card));
  await setMainClubId('halle');
  renderInApp(<AccessCardQrcode />, { navigation: true, club: openClub(answer).club });
  await screen.findByText(text);
  expect(screen.queryByRole('button', { name: 'Access card' })).toBeNull();
});

// Both failures count as temporary: the hook keeps its progress display, adds the text and tries
// again after a delay, with no tap needed.
test.each([
  ['No internet connection', offline],
  ['An error occurred.', () => new Response(null, { status: 503 })],
])(
  'without a card on the phone it reads "%s", until the card comes by itself',
  async (text, fail) => {
    let answer: () => Response = fail;
    await setMainClubId('halle');
    // The wrapper looks up `answer` at each request; passing `answer` itself would fix the first
    // response for good.
    const { club } = openClub(() => answer());
    renderInApp(<AccessCardQrcode />, { navigation: true, club });
    await screen.findByText(text);
    answer = () => Response.json(card);
    await findCode();
    expect(screen.queryByText(text)).toBeNull();
  },
);

// In a window 400 wide the code measures 200, then 320 after the tap. This holds while the width
// is at most 0.6 of the height, since the component takes the smaller of the two.
test('the code is as large as its reader wants it, and larger after a tap', async () => {
  await setMainClubId('halle');
  const { club } = openClub(() => Response.json(card));
  renderInApp(<AccessCardQrcode />, { navigation: true, club });
  expect(await codeWidth()).toBe(Math.floor(innerWidth * 0.5));
  await userEvent.click(await findCode());
  await vi.waitFor(async () => expect(await codeWidth()).toBe(Math.round(innerWidth * 0.8)));
});

// The interval starts at 300000 ms. The first response lowers it to 60000, which restarts the
// effect and fetches a second time; the second response changes nothing, so the third fetch waits
// for the timer.
test('a code that may not be kept is fetched anew for as long as it lasts', async () => {
  let fetched = 0;
  const { club } = openClub(() => {
    fetched += 1;
    const qrcodeValue = `10001-${fetched}`;
    return Response.json({ provider: 'deciplus', noCache: true, TTL: 60_000, qrcodeValue });
  });
  await storage.setResamaniaIdentificator(
    JSON.stringify({ provider: 'deciplus', noCache: true, qrcodeValue: 'old' }),
  );
  await setMainClubId('halle');
  // Only intervals are faked; the requests themselves go on in real time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  renderInApp(null, { club });
  // Gathers the value of every render, so even a brief appearance of the stored code would be
  // noticed.
  const shown = new Set<string | undefined>();
  const { result, unmount } = renderHook(() => {
    const { code } = useAccessCode();
    shown.add(code?.qrcodeValue);
    return code;
  });
  // The lifetime of the first response starts a timer of its own.
  await vi.waitFor(() => expect(result.current?.qrcodeValue).toBe('10001-2'));
  await act(() => vi.advanceTimersByTimeAsync(60_000));
  await vi.waitFor(() => expect(result.current?.qrcodeValue).toBe('10001-3'));
  expect(shown).not.toContain('old');
  unmount();
  // Ten more lifetimes pass; a timer that survived the unmount would raise the count above 3.
  await vi.advanceTimersByTimeAsync(600_000);
  expect(fetched).toBe(3);
});

// The order matters: the request for `slow` must be under way before `quai` is chosen, and may
// finish only after the code of `quai` is shown.
test('at another club the card is that club’s, also when the first one answers late', async () => {
  let answerLate = () => {};
  const late = new Promise<void>((resolve) => {
    answerLate = resolve;
  });
  const asked: (string | null)[] = [];
  const club = {
    async fetch({ url }: Request) {
      const clubId = new URL(url).searchParams.get('clubId');
      asked.push(clubId);
      if (clubId === 'closed') return refusal('BadIdentificator')();
      if (clubId === 'slow') await late;
      return Response.json({ provider: 'sportigo', value: `code of ${clubId}` });
    },
  };
  renderInApp(null, { club });
  const { result } = renderHook(useAccessCode);
  // `toEqual` ignores keys that are undefined, so `failure` need not be listed, yet a failure that
  // is set would not match.
  const findCodeOf = async (clubId: string) => {
    await act(() => setMainClubId(clubId));
    await vi.waitFor(() =>
      expect(result.current).toEqual({
        code: expect.objectContaining({ qrcodeValue: `code of ${clubId}` }),
        error: undefined,
      }),
    );
  };
  await findCodeOf('halle');
  await act(() => setMainClubId('closed'));
  await vi.waitFor(() => expect(result.current.error).toBe('errorMessageBadIdentificator'));
  await act(() => setMainClubId('slow'));
  await waitFor(() => expect(asked).toContain('slow'));
  await findCodeOf('quai');
  await act(async () => answerLate());
  // Nothing should happen now, so there is no change to wait for; the pause gives the late
  // response time to show up.
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(result.current.code?.qrcodeValue).toBe('code of quai');
  expect(await storage.getResamaniaIdentificator()).toContain('code of quai');
});

test('a club that is left while the phone’s storage is being read is not asked any more', async () => {
  const { club, asked } = openClub(() => Response.json(card));
  // Holds the first storage read open while the club changes. The mock answers once, so the read
  // for `quai` goes to the real storage.
  const reading = Promise.withResolvers<null>();
  const read = vi.spyOn(storage, 'getInstallationId').mockReturnValueOnce(reading.promise);
  await setMainClubId('halle');
  renderInApp(<AccessCardQrcode />, { navigation: true, club });
  await waitFor(() => expect(read).toHaveBeenCalled());
  await act(() => setMainClubId('quai'));
  await act(async () => reading.resolve(null));
  await findCode();
  expect(asked).toEqual(['accessCardTokenGet?clubId=quai']);
});

// Recorded from the component that drew the card's code before. Doors are known to read it.
const modulesOf12345678 = [
  '#######.#.##..#######',
  '#.....#.#...#.#.....#',
  '#.###.#.##.##.#.###.#',
  '#.###.#...#...#.###.#',
  '#.###.#.##..#.#.###.#',
  '#.....#..####.#.....#',
  '#######.#.#.#.#######',
  '.........#.##........',
  '#..########.##..#.###',
  '#.#.#..#.##.#.#.####.',
  '#.###.#..#...##.#....',
  '####.#.##.##.....####',
  '###..####.#...#..#..#',
  '........#.###..#..###',
  '#######.##..#####..#.',
  '#.....#.#.####.####..',
  '#.###.#.#..##.##....#',
  '#.###.#.#####...###..',
  '#.###.#.......#..####',
  '#.....#...#..##.#.#.#',
  '#######.#..#......##.',
];

// Each character stands for one module of a grid of 21 by 21. The drawn path uses one unit per
// module and no border, so module (0, 0) is probed at its centre, (0.5, 0.5).
test('the code has the modules that doors know, with their error correction', async () => {
  const member = { provider: 'sportigo', value: '12345678' };
  await storage.setResamaniaIdentificator(JSON.stringify(member));
  renderInApp(<AccessCardQrcode />, { navigation: true });
  const path = new Path2D((await findCode()).querySelector('path')?.getAttribute('d') ?? '');
  const canvas = document.createElement('canvas').getContext('2d');
  const drawn = modulesOf12345678.map((row, y) =>
    [...row].map((_, x) => (canvas?.isPointInPath(path, x + 0.5, y + 0.5) ? '#' : '.')).join(''),
  );
  expect(drawn).toEqual(modulesOf12345678);
});

const Stack = createStackNavigator();

// The card stays mounted beneath `HomeScreen`, so an effect bound to mounting instead of focus
// would leave both flags on.
test('the screen is bright and closed to screenshots only while the card is in front', async () => {
  await storage.setResamaniaIdentificator(JSON.stringify(card));
  renderInApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="AccessCardScreen" component={AccessCardQrcode} />
        <Stack.Screen name="HomeScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await findCode();
  expect(device).toEqual({ isBright: true, isPrivate: true });
  act(() => openRoute('HomeScreen'));
  expect(device).toEqual({ isBright: false, isPrivate: false });
  act(() => navigationRef.goBack());
  expect(device).toEqual({ isBright: true, isPrivate: true });
});
