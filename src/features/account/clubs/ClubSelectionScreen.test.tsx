/*
 * Plays the choice of a club in a browser against a demo club, from signing in until the session
 * has a main club. `Root` replaces the screen with a text once that happens, so 'in club …' is the
 * tests' proof of a join. Several tests wrap the demo club's `fetch` to hold, count or fail chosen
 * requests, and pass the wrapper to `openChoice` before anyone signs in.
 */
import { createClub, type DemoClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { demoPassword } from '@demo/data/members';
import { expectToast } from '@test/expectToast';
import { renderInApp } from '@test/renderInApp';
import { act, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { config } from '@/app/config/config';
import { useContextSession } from '@/app/session';
import { getApplicationId } from '@/platform/device';
import { DevicePosition } from '@/platform/position';
import { getAthleteClubs } from '@/stores/account/athleteApi';
import { logInUser, logOutUser } from '@/stores/account/memberSession';
import { ClubSelectionScreen } from './ClubSelectionScreen';

/**
 * Held by reference, so a mode set on it shows in the configuration itself if the app has an entry
 * there.
 */
const edition = config.bundleConfig[getApplicationId()] ?? {};

// The mode and the session would otherwise carry over into the next test.
afterEach(async () => {
  vi.restoreAllMocks();
  delete edition.clubSelectionJoinCodeMode;
  await act(() => logOutUser());
});

/** What the root of the app makes of the session. */
function Root() {
  const { userToken, mainClubId } = useContextSession();
  if (!userToken) return <Text>signed out</Text>;
  return mainClubId ? <Text>{`in club ${mainClubId}`}</Text> : <ClubSelectionScreen />;
}

async function openChoice(club: Pick<DemoClub, 'fetch'>) {
  renderInApp(<Root />, { club });
  await act(() => logInUser('ines@club.test', demoPassword));
}

/**
 * A body can be read only once, so a clone is read and the request can still be passed on.
 */
const isAbout = async (request: Request, clubId: string) =>
  (await request.clone().text()).includes(clubId);

/**
 * Reverses the switch, so its effect depends on how many calls came before.
 */
const switchNearby = async () =>
  userEvent.click(await screen.findByRole('checkbox', { name: 'Nearby' }));

/**
 * Only the start has to match, as a row's name may go on after the club's.
 */
const press = async (name: string) =>
  userEvent.click(await screen.findByRole('button', { name: new RegExp(`^${name}`) }));

test('a member finds a club by its name, and learns why another one cannot be joined', async () => {
  const club = createClub();
  await openChoice(club);
  await press('Canopée');
  await expectToast('You need an active subscription to join this club');

  // Typed without its accent, the name still finds 'Le Préau'.
  await userEvent.type(screen.getByRole('textbox', { name: 'Search' }), 'preau');
  await screen.findByText('1 result');
  club.faults.offline = true;
  await press('Le Préau');
  await expectToast('No internet connection');
  club.faults.offline = false;
  // A failed join must free the row, or this press would be ignored as a repeated one.
  await press('Le Préau');
  await screen.findByText(`in club ${clubIdOf.preau}`);
});

test('a club that is pressed twice is joined once, while its row waits', async () => {
  const club = createClub();
  const joining = Promise.withResolvers<void>();
  let joins = 0;
  await openChoice({
    // Holds the join open, so the second press is sure to fall within the first one's wait.
    fetch: async (request) => {
      if (request.method === 'POST' && request.url.endsWith('/client')) {
        joins += 1;
        await joining.promise;
      }
      return club.fetch(request);
    },
  });
  const row = await screen.findByRole('button', { name: /^Le Préau/ });
  await userEvent.dblClick(row);
  expect(row.getAttribute('aria-busy')).toBe('true');
  joining.resolve();
  await screen.findByText(`in club ${clubIdOf.preau}`);
  expect(joins).toBe(1);
});

test('a club that takes long to join gives way to the one pressed after it', async () => {
  const club = createClub();
  const joining = Promise.withResolvers<void>();
  await openChoice({
    fetch: async (request) => {
      // Only the join of 'Le Préau' is held; the one for 'Halle Vapeur' goes through at once.
      const isFirst = request.method === 'POST' && (await isAbout(request, clubIdOf.preau));
      if (isFirst) await joining.promise;
      return club.fetch(request);
    },
  });
  await press('Le Préau');
  await press('Halle Vapeur');
  await screen.findByText(`in club ${clubIdOf.halleVapeur}`);
  joining.resolve();
  // Waits until the late join has reached the account. Checked any earlier, the last line would
  // pass before that join could have changed the main club.
  await waitFor(async () =>
    expect((await getAthleteClubs()[0]).map(({ id }) => id)).toContain(clubIdOf.preau),
  );
  screen.getByText(`in club ${clubIdOf.halleVapeur}`);
});

test('a member finds the nearest club, also after refusing to tell the position', async () => {
  const askPosition = vi.spyOn(DevicePosition, 'askCurrentPosition');
  // The single refusal is used up by the first question, and later ones get the position.
  askPosition.mockRejectedValueOnce(new Error('Refused'));
  askPosition.mockResolvedValue({ coords: { latitude: 45.77, longitude: 4.88 } });
  await openChoice(createClub());
  await switchNearby();
  await expectToast('Permission denied for geolocation');
  // With the switch on and no distances known, the clubs are not listed.
  expect(screen.queryByText('Halle Vapeur')).toBeNull();

  await switchNearby();
  await screen.findByText('Antenne, le club à distance');
  await switchNearby();
  await screen.findByText('2 results');
  // Each distance starts with 'At ', and its parent's text also holds the club's name, so this
  // reads the rows in their order, nearest first.
  const rows = () => screen.getAllByText(/^At /).map((row) => row.parentElement?.textContent);
  await waitFor(() =>
    expect(rows()).toEqual([
      expect.stringContaining('Le Préau'),
      expect.stringContaining('Halle Vapeur'),
    ]),
  );

  await switchNearby();
  await switchNearby();
  await press('Le Préau');
  await screen.findByText(`in club ${clubIdOf.preau}`);
  // One refusal and one answer: the last switching on finds the distances already there.
  expect(askPosition).toHaveBeenCalledTimes(2);
});

test('a code opens its club, and says what is wrong with it otherwise', async () => {
  edition.clubSelectionJoinCodeMode = true;
  const club = createClub();
  await openChoice(club);
  const submit = async (code: string) => {
    await userEvent.click(screen.getByRole('textbox', { name: '1/6' }));
    await userEvent.keyboard(code);
    await press('Validate');
  };
  await screen.findByText('The club will appear here once the code is validated');
  // Four of the six characters are typed, so the message is about the length.
  await submit('prea');
  await screen.findByText(/^Invalid code. The code must be 6 characters long/);
  club.faults.offline = true;
  await submit('preau3');
  await expectToast('No internet connection');
  club.faults.offline = false;
  // The code stays in its boxes after the failure and is sent again without retyping.
  await press('Validate');
  await screen.findByText('No club found with this code');

  // Only the last character is replaced, which turns 'preau3' into 'preau2'.
  await userEvent.click(screen.getByRole('textbox', { name: '6/6' }));
  await userEvent.keyboard('2{Enter}');
  await press('Le Préau');
  await screen.findByText(`in club ${clubIdOf.preau}`);
});

test('a large directory starts from its top again with every search', async () => {
  const demo = createClub();
  // Places 0 to 1999 give 'Even 1000' to 'Odd 2999', half of them odd. Four digits throughout keep
  // the order by name the same as the order by number, with 'Even 1000' on top.
  const directory = Array.from({ length: 2000 }, (_, place) => ({
    id: `${place}`,
    name: `${place % 2 ? 'Odd' : 'Even'} ${place + 1000}`,
  }));
  await openChoice({
    fetch: async (request) =>
      new URL(request.url).pathname.endsWith('/club')
        ? Response.json(directory)
        : demo.fetch(request),
  });
  let list: Element = await screen.findByText('Even 1000');
  // Climbs from the row to the first ancestor whose content is at least 50,000 pixels taller than
  // its visible part, which is the scrolling one.
  while (list.scrollHeight < list.clientHeight + 50_000) list = list.parentElement as Element;
  list.scrollTop = 40_000;
  // The row leaves the document once scrolled far away, which proves that the list has really
  // moved.
  await waitFor(() => expect(screen.queryByText('Even 1000')).toBeNull());

  await userEvent.type(screen.getByRole('textbox', { name: 'Search' }), 'odd');
  await screen.findByText('1000 results');
  await screen.findByText('Odd 1001');
  expect(list.scrollTop).toBe(0);
});

test('the clubs come by themselves once there is a network', async () => {
  const club = createClub();
  let hasNetwork = false;
  await openChoice({
    fetch: async (request) => {
      // `fetch` reports a lost network as a `TypeError`; requests without '/club' in their address
      // still pass.
      if (!hasNetwork && request.url.includes('/club')) throw new TypeError();
      return club.fetch(request);
    },
  });
  await screen.findByText('No internet connection');
  hasNetwork = true;
  // Nothing is pressed in between, so the loading must have been repeated by itself.
  await screen.findByText('Halle Vapeur');
});

test('a member sees which account is signed in, and leaves it', async () => {
  await openChoice(createClub());
  // This press only shows the account; the second one, on the same words, signs out.
  await press('Return to the login screen');
  await screen.findByText('Inès Ferreira');
  await screen.findByText('ines@club.test');
  await userEvent.click(screen.getByText('Return to the login screen'));
  await screen.findByText('signed out');
});
