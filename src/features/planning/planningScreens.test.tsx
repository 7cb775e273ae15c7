/*
 * Runs the planning, booking, court and gate screens in a browser against a demo club, whose
 * responses the tests replace, refuse or hold back by the start of a request. Each test signs in
 * on a route and then waits for what the screen shows. Only `Date` is faked, so the same Monday
 * decides what is past or coming while timers and promises run as usual.
 */
import { clubIdOf } from '@demo/data/clubs';
import { openClub } from '@demo/openClub';
import { refusal, withResponses } from '@test/connectTo';
import { expectToast } from '@test/expectToast';
import { inFront, openSignedIn } from '@test/renderSignedIn';
import { watchRenders } from '@test/watchRenders';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { setMainClubId } from '@/app/session';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLSeanceLine } from './classes/PVLSeanceLine';

// A Monday morning, on the device as in the demo club.
beforeEach(
  () =>
    void vi.useFakeTimers({
      toFake: ['Date'],
      now: new Date('2030-05-06T11:00:00'),
      shouldAdvanceTime: true,
    }),
);
// Also drops the day that a test has set with `setSystemTime`, so the next test starts on Monday
// again.
afterEach(() => void vi.useRealTimers());

/** A demo club that holds back the responses to some requests until the test lets them go. */
function holdBack(start: string) {
  const { club } = openClub();
  // Stays resolved after the release, so a matching request that comes later is passed on without
  // a wait.
  const held = Promise.withResolvers<void>();
  // The request itself reaches the demo club only after the release, so a held POST has changed
  // nothing there until then.
  const respond = (request: Request) => held.promise.then(() => club.fetch(request));
  return {
    club: withResponses(club, { [start]: respond }),
    // `act` lets React work off the updates that the release brings about before the test goes on.
    release: () => act(async () => held.resolve()),
  };
}

const pressDay = async (day: RegExp) =>
  userEvent.click(await screen.findByRole('tab', { name: day }));
/**
 * `closest` starts at the list itself and climbs, so the mark may sit on the list or on anything
 * around it.
 */
const isCovered = () => screen.getByTestId('seances').closest('[aria-busy=true]') !== null;
/**
 * `findByText` fails on a second match, so the time has to be unique on the screen. The queries
 * that come back see this one row only.
 */
const rowAt = async (time: string) =>
  within((await screen.findByText(time)).closest('[data-testid=seance]') as HTMLElement);

test('running through the days ends on the classes of the marked one', async () => {
  // The date in the key holds back Tuesday alone; Wednesday's request is answered at once.
  const { club, release } = holdBack(
    `GET seance?clubs=${clubIdOf.harbourLane}&date_min=2030-05-07`,
  );
  await openSignedIn(['PlanningScreen'], { club });
  await pressDay(/Tuesday 7/);
  await pressDay(/Wednesday 8/);
  await (await rowAt('06:30')).findByText('Spin');
  // Tuesday's classes arrive last, when Wednesday is already marked and listed. They must not take
  // the place of Wednesday's rows, which the opened class then proves by its date.
  await release();
  await userEvent.click((await rowAt('06:30')).getByText('Spin'));
  await screen.findByText('Wednesday 8 May');
});

test('the last day of a week keeps clear of the screen’s edge', async () => {
  await openSignedIn(['PlanningScreen'], { club: openClub().club });
  const sunday = await screen.findByRole('tab', { name: /Sunday 12/ });
  // The gap between the tab and the window's right edge is 13 pixels. A precision of 0 accepts a
  // difference of less than half a pixel, and the wait leaves time for the layout to settle.
  await waitFor(() => expect(innerWidth - sunday.getBoundingClientRect().right).toBeCloseTo(13, 0));
});

test('a planning that was left open starts with today when the app is opened the next day', async () => {
  await openSignedIn(['PlanningScreen'], { club: openClub().club });
  await pressDay(/Wednesday 8/);
  await rowAt('06:30');
  // The pattern tells the tabs of days from other tabs, and `getByRole` fails unless exactly one
  // of them is selected.
  const chosenDay = () => screen.getByRole('tab', { name: /\w+day \d/, selected: true });
  // The app learns of its return to the front from this event; nothing has to be hidden for real.
  const comeBack = () => act(async () => document.dispatchEvent(new Event('visibilitychange')));

  // A return on the same day keeps the chosen Wednesday. Only after the clock has moved on to
  // Tuesday does a return choose today, which shows that the change of date matters and not the
  // return alone.
  await comeBack();
  expect(chosenDay()).toHaveAccessibleName(/Wednesday 8/);
  vi.setSystemTime(new Date('2030-05-07T08:00:00'));
  await comeBack();
  await waitFor(() => expect(chosenDay()).toHaveAccessibleName(/Tuesday 7/));
  await rowAt('12:15');
});

test('a failed day stays covered, and the next one can still be chosen', async () => {
  const responses = {
    [`GET seance?clubs=${clubIdOf.harbourLane}&date_min=2030-05-07`]: () => refusal(404),
  };
  const { sent } = await openSignedIn(['PlanningScreen'], {
    club: withResponses(openClub().club, responses),
  });
  // Monday's rows have to be there first, so that the failing Tuesday has a list to cover.
  await rowAt('12:15');
  await pressDay(/Tuesday 7/);
  // The press alone does not prove that Tuesday was asked for, so the test looks for its date
  // among the requests sent.
  await waitFor(() => expect(sent.join()).toContain('2030-05-07'));
  expect(isCovered()).toBe(true);
  // Wednesday has no replaced response, so its classes arrive and the cover goes.
  await pressDay(/Wednesday 8/);
  await rowAt('06:30');
  expect(isCovered()).toBe(false);
});

test('a booking renders its own row again and no other, not even a booked one', async () => {
  // A picture that fails to load renders its row, and so does a long list that is still filling.
  const demo = openClub().club;
  const rowCount = 9;
  const club = withResponses(demo, {
    'GET seance?': async (request) => {
      // Asks the demo club itself for the day, then trims the answer.
      const day: Seance[] = await (await demo.fetch(request)).json();
      // Times in this format sort as text: '2030-05-06T12:15:00' comes after '2030-05-06T11:15'
      // and stays, while a class at 10:00 is dropped. The cut to nine keeps the list short enough
      // to be filled before renders are counted.
      const coming = day.filter(({ starts }) => starts >= '2030-05-06T11:15').slice(0, rowCount);
      return Response.json(coming.map((each) => ({ ...each, display: null, coachPicture: null })));
    },
  });
  await openSignedIn(['PlanningScreen'], { club, member: 'sam@club.test' });
  await waitFor(() => expect(screen.getAllByTestId('seance')).toHaveLength(rowCount));
  async function book(time: string) {
    const row = await rowAt(time);
    // Kept from before the booking, since its disappearance is the sign that the row's count of
    // places has been renewed.
    const places = (await row.findByText(/available/)).textContent;
    fireEvent.click(row.getByText('Book')); // A mouse would also render the row that it leaves.
    await row.findByText('Registered');
    // 'Registered' alone is too early a sign: the places must have changed and the cover must be
    // gone, or late renders of this booking would fall into the next count.
    await waitFor(() => expect([row.queryByText(places), isCovered()]).toEqual([null, false]));
  }

  // Makes 13:15 a booked row before the watch starts, so that the second booking could be caught
  // rendering it again.
  await book('13:15');
  const listRendered = watchRenders(screen.getByTestId('seances'), PVLSeanceLine);
  await book('12:15');
  // One entry means that 12:15 rendered once, and that neither the booked 13:15 nor another row
  // rendered with it.
  expect(listRendered().map(({ item }) => item.starts)).toEqual(['2030-05-06T12:15:00']);
});

// Each case names the route, the start of the request that is refused, and a text that appears
// only once the request succeeds.
test.each([
  ['PlanningScreen', 'GET seance?', 'Technique Clinic'],
  ['PlanningScreen', 'GET booking', 'Technique Clinic'],
  ['BookingScreen', 'GET booking', 'Candlelit Yin'],
  ['OpenSlotScreen', 'GET openSlot', 'Squash'],
  ['LivePlanningScreen', 'GET live?', 'Studio Stream'],
] as const)('%s tells of a refused %s, and tries again', async (route, request, content) => {
  // The test keeps hold of this object, because taking the entry out again is what lets the second
  // attempt reach the demo club.
  const responses: Parameters<typeof withResponses>[1] = { [request]: () => refusal(403) };
  await openSignedIn([route], { club: withResponses(openClub().club, responses) });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // A refusal must not pass for an empty list, whose message would begin with 'No'.
  expect(screen.queryByText(/^No /, inFront)).toBeNull();
  delete responses[request];
  fireEvent.click(retry); // At once: from here on any other load would remove the button.
  await screen.findAllByText(content, inFront);
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test('a booking offers its cancellation only once its class has turned out to be missing', async () => {
  const held = Promise.withResolvers<Response>();
  // A response's body can be read only once, so each request gets a clone of the held one.
  const club = withResponses(openClub().club, {
    'GET seance/': () => held.promise.then((response) => response.clone()),
  });
  await openSignedIn(['BookingScreen'], { club });
  const row = await screen.findByRole('button', { name: /21:00.*50min/ });
  // While the class is still unanswered, nobody can tell whether the booking has a class to open,
  // and the row stays disabled.
  expect(row).toHaveAttribute('aria-disabled', 'true');

  // The 404 settles that the class is missing; from here on a press on the row offers the
  // cancellation.
  await act(async () => held.resolve(refusal(404)));
  await waitFor(() => expect(row).not.toHaveAttribute('aria-disabled'));
  await userEvent.click(row);
  const cancel = await screen.findByRole('button', { name: 'Cancel the booking' });
  await userEvent.click(cancel);
  await expectToast('Your reservation is canceled.');
  await waitFor(() => expect(row).not.toBeInTheDocument());
});

test('a booking shows its own name for a class that comes without one', async () => {
  const demo = openClub().club;
  const club = withResponses(demo, {
    'GET seance/': async (request) => {
      // Takes the name out of the class and passes on the rest as the demo club gave it.
      const { name: _, ...seance } = await (await demo.fetch(request)).json();
      return Response.json(seance);
    },
  });
  await openSignedIn(['BookingScreen'], { club });
  const row = await screen.findByRole('button', { name: /21:00.*50min/ });
  // Without this wait the name could be one that the row shows only until its class arrives.
  await waitFor(() => expect(within(row).queryByRole('progressbar')).toBeNull());
  within(row).getByText('Candlelit Yin');
});

test('a booking of the past whose class is missing offers nothing', async () => {
  const club = withResponses(openClub().club, { 'GET seance/': () => refusal(404) });
  await openSignedIn(['BookingScreen'], { club });
  await userEvent.click(await screen.findByRole('tab', { name: 'Past' }));
  // A duration such as '50min' in the name marks a booking's row; the first one in front is
  // enough.
  const [row] = await screen.findAllByRole('button', { name: /\dmin/, ...inFront });
  // A row is disabled during its load as well, so only the state after the progress has gone says
  // something about the missing class.
  await waitFor(() => expect(within(row).queryByRole('progressbar')).toBeNull());
  expect(row).toHaveAttribute('aria-disabled', 'true');
});

test('the slots of the former day cannot be booked while those of the next are on their way', async () => {
  // Holds back Tuesday's slots only; Monday's load as usual and put Squash on the screen.
  const { club, release } = holdBack(
    `GET openSlot?clubs=${clubIdOf.harbourLane}&dateMin=2030-05-07`,
  );
  await openSignedIn(['OpenSlotScreen'], { club });
  await userEvent.click(await screen.findByRole('button', { name: 'Search, Squash' }));
  await pressDay(/Tuesday 7/);
  // Tuesday's answer is still held here, so Squash can only have gone because Monday's slots were
  // cleared.
  await waitFor(() => expect(screen.queryByText('Squash')).toBeNull());
  await release();
  await screen.findByRole('button', { name: 'Search, Squash' });
});

test('a court that two clubs offer is booked at the club of the chosen one', async () => {
  // Both clubs get the same activity at the same time, and only the ids of club and court tell the
  // offers apart.
  const offer = (club: string) => ({
    vlClub: { id: club },
    resource: { id: `${club} court`, name: `${club} court` },
    activities: [{ id: 1, name: 'Padel' }],
    timeSlots: [{ startTime: '2030-05-06T18:00:00', duration: 60 }],
  });
  const bodies: unknown[] = [];
  const club = withResponses(openClub().club, {
    'GET openSlot': () => Response.json([offer('North'), offer('South')]),
    'POST openSlot': async (request) => {
      bodies.push(await request.json());
      return new Response(null, { status: 201 });
    },
  });
  await openSignedIn(['OpenSlotScreen'], { club });
  // The order is that of the screen: the activity opens the choice of a court, and the booking
  // comes last. The anchored patterns keep 'South court' and 'Book' from matching longer names.
  for (const name of ['Search, Padel', /^Choose your playground/, /^South court$/, /^Book$/]) {
    await userEvent.click(await screen.findByRole('button', { name }));
  }
  await screen.findByText('Your class is booked.');
  // The list must match in length too, so this also proves that exactly one booking was sent.
  expect(bodies).toMatchObject([{ clubId: 'South', resourceId: 'South court' }]);
});

test('somebody who has left the courts meanwhile still learns that theirs is booked', async () => {
  const { club, release } = holdBack('POST openSlot');
  await openSignedIn(['OpenSlotScreen'], { club });
  for (const name of ['Search, Table tennis', /^Select your time slot/, /30 minutes/, /^Book$/]) {
    // Several slots can match a name, and the first one will do.
    await userEvent.click((await screen.findAllByRole('button', { name }))[0]);
  }
  // Leaves the screen while the booking is still held, so the message has to come from something
  // that outlives the screen.
  act(() => navigationRef.goBack());
  await waitFor(() => expect(screen.queryByText('Table tennis')).toBeNull());
  await release();
  await screen.findByText('Your class is booked.');
});

test('a link that is followed from under the message of a booked court leads to classes to book', async () => {
  await openSignedIn(['OpenSlotScreen'], { club: openClub().club, member: 'sam@club.test' });
  for (const name of ['Search, Table tennis', /^Select your time slot/, /30 minutes/, /^Book$/]) {
    await userEvent.click((await screen.findAllByRole('button', { name }))[0]);
  }
  await screen.findByText('Your class is booked.');
  // Follows the link while the message is still up; the planning below has to be usable
  // nonetheless, down to a finished booking.
  act(() => openRoute('PlanningScreen'));
  const row = await rowAt('13:15');
  await userEvent.click(row.getByText('Book'));
  await row.findByText('Registered');
});

test('a gate gives way to the provider’s page or to the app’s own screen', async () => {
  await openSignedIn(['BookingWebGate'], { club: openClub().club });
  await screen.findByText('My bookings');
  // The gate has replaced itself, so going back leads past it to the home screen instead of into
  // it again.
  act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeScreen');

  // The second club's bookings are on a web page, so the same gate now leads to the web view.
  await act(() => setMainClubId(clubIdOf.atelierGaronne));
  act(() => openRoute('BookingWebGate'));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('BookingWebViewScreen'));
});

test('an outside link opens inside of the planning’s own tab, filled in for the member', async () => {
  // The second address has places to fill in: `§clubName§` becomes Harbour and `§athleteLastname§`
  // becomes Marchand, as the opened address below shows.
  const links = [
    { title: 'Harbour swims', link: 'https://club.example/swims' },
    { link: 'https://club.example/§clubName§/§athleteLastname§' },
  ];
  const directory = [{ id: clubIdOf.harbourLane, name: 'Harbour', externalLinks: links }];
  const club = withResponses(openClub().club, { 'GET club?': () => Response.json(directory) });
  await openSignedIn(['PlanningScreen'], { club });
  await rowAt('12:15');
  // This button belongs to the planning and opens the sheet. The button of the same name within
  // the sheet is the link without a title.
  await userEvent.click(await screen.findByRole('button', { name: 'Booking' }));
  const sheet = within(await screen.findByRole('dialog'));
  sheet.getByRole('button', { name: 'Harbour swims' });
  // The other link has no title of its own.
  await userEvent.click(sheet.getByRole('button', { name: 'Booking' }));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'webviewScreen',
      params: { url: 'https://club.example/Harbour/Marchand' },
    }),
  );
  act(() => navigationRef.goBack());
  // The web page was laid over the planning, so going back uncovers it.
  expect(navigationRef.getCurrentRoute()?.name).toBe('PlanningScreen');
});
