/*
 * Runs the booking store against a demo club and checks which requests go out, what listeners hear
 * and which messages appear. Every test starts from openStore, which returns the store with two
 * shared objects: `responses`, where a key such as 'POST booking' replaces the club's reply until
 * it is deleted, and `sent`, the log of requests. Real court times come from findCourts. Tests
 * about a lost response begin with bookCourtUnseen, after which the club holds a booking that the
 * app does not know of.
 */
import { clubIdOf } from '@demo/data/clubs';
import { openClub } from '@demo/openClub';
import { refusal, withResponses } from '@test/connectTo';
import { signIn } from '@test/signIn';
import { toasts } from '@test/toasts';
import { expect, onTestFinished, test, vi } from 'vitest';
import { clearSession } from '@/app/session';
import { DateUtils } from '@/localization/DateUtils';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { type Seance, seanceSearch } from '@/stores/seance/seanceApi';
import { createStoreSlot } from '@/stores/storeSlot';
import { getToastState, hideToast } from '@/ui/shared/toast/toast';
import { openSlotSearch } from './bookingApi';
import { createBookingSlotOptions, createBookingStore } from './bookingStore';

async function openStore() {
  await setCurrentLocale('en-GB');
  // Stays empty here. The club wrapper is given this same object, so a key that a test sets later
  // takes effect on the requests that follow.
  const responses: Parameters<typeof withResponses>[1] = {};
  const { club } = openClub();
  const sent = await signIn({
    club: withResponses(club, responses),
    member: 'sam@club.test',
  });
  const slot = createStoreSlot(createBookingSlotOptions());
  const countBooking = vi.fn(async () => {});
  const store = createBookingStore(slot, countBooking);
  const classes = await seanceSearch(clubIdOf.harbourLane, { dateMin: '2030-05-08' })[0];
  await store.getStoreBooking()[0];
  // Signing in and the first reads have filled the log. Emptied in place, it shows a test only the
  // requests that the test itself causes.
  sent.length = 0;
  // Toasts live outside the store, so one left open would turn up in the next test's toasts().
  onTestFinished(async () => {
    slot.clear();
    await Promise.all(
      getToastState().toasts.map((toast) => hideToast({ ...toast, animation: false })),
    );
  });
  const at = (time: string) => classes.find(({ starts }) => starts.includes(time)) as Seance;
  return { club, store, sent, responses, countBooking, at };
}

test('two presses send one request, and listeners have the booking before the toast shows', async () => {
  const { store, sent, countBooking, at } = await openStore();
  const heard: unknown[] = [];
  store.addStoreBookingListener(({ bookings }) => heard.push([bookings.length, toasts()]));
  const onError = vi.fn();

  // The first call takes the lock before it returns, so the second is turned away although it is
  // for another class. It rejects with undefined and never reaches onError.
  const [first] = store.createBooking(at('18:00'), true, onError);
  await expect(store.createBooking(at('09:30'), false, onError)[0]).rejects.toBeUndefined();
  await first;

  expect(sent).toEqual(['POST booking', 'GET booking']);
  // The first entry is the empty list from before the booking. The second already has the booking
  // while no toast is up, which fixes the order: bookings first, message after.
  expect(heard).toEqual([
    [0, []],
    [1, []],
  ]);
  // The text follows the class's bookable type, not the `waiting` argument.
  expect(toasts()).toEqual(['You have joined the waiting list.']);
  expect(countBooking).toHaveBeenCalledOnce();
  expect(onError).not.toHaveBeenCalled();
});

test('a refusal, also one with the status 200, frees the store before its message is closed', async () => {
  const { store, sent, responses, at } = await openStore();
  responses['POST booking'] = () => Response.json({ reason: 'CLOSE_CLUB' });
  const closed = Promise.withResolvers();
  const onError = vi.fn(() => closed.promise);
  // `closed` is never resolved, so this action's promise stays pending to the end of the test. The
  // later booking succeeds only because the lock goes when the request ends, not when onError
  // does.
  store.createBooking(at('09:30'), false, onError);
  await vi.waitFor(() => expect(onError).toHaveBeenCalledWith({ text: 'This club is closed.' }));
  expect([sent, toasts()]).toEqual([['POST booking'], []]);

  delete responses['POST booking'];
  await store.createBooking(at('09:30'), false)[0];
  expect(await store.getStoreBookingSeance(at('09:30').id)[0]).toMatchObject({ waiting: false });
});

test('a class counts as booked or cancelled although the response was lost', async () => {
  const { club, store, responses, at } = await openStore();
  // The club carries out the request before the error is thrown, so its state changes while the
  // app sees a network failure.
  const loseResponse = async (request: Request) => {
    await club.fetch(request);
    throw new TypeError('Failed to fetch');
  };
  Object.assign(responses, { 'POST booking': loseResponse, 'DELETE booking': loseResponse });
  const onError = vi.fn();
  await store.createBooking(at('09:30'), false, onError)[0];
  const [booking] = await store.getStoreBooking()[0];
  await store.deleteBooking(booking, onError)[0];
  expect(await store.getStoreBooking()[0]).toEqual([]);
  expect(toasts()).toEqual(['Your class is booked.', 'Your reservation is canceled.']);
  expect(onError).not.toHaveBeenCalled();
});

test('a class that the member has booked elsewhere shows as booked once the app hears of it', async () => {
  const { store, responses, at } = await openStore();
  // The booking below reaches the club, but the reload that follows it gets an empty list, so the
  // store does not know of it.
  responses['GET booking'] = () => Response.json([]);
  await store.createBooking(at('09:30'), false)[0];
  delete responses['GET booking'];
  const counts: number[] = [];
  store.addStoreBookingListener(({ bookings }) => counts.push(bookings.length));
  const onError = vi.fn();
  await store.createBooking(at('09:30'), false, onError)[0];
  expect(onError.mock.lastCall).toMatchObject([{ text: expect.stringContaining('Don’t stress') }]);
  // The refusal starts a reload that the action does not wait for, hence the polling.
  await vi.waitFor(() => expect(counts).toEqual([0, 1]));
});

test('an accepted change is a success even when the reload fails', async () => {
  const { store, responses, at } = await openStore();
  responses['GET booking'] = () => refusal(503);
  await store.createBooking(at('09:30'), false)[0];
  expect(toasts()).toEqual(['Your class is booked.']);

  delete responses['GET booking'];
  const [booking] = await store.getStoreBooking()[0];
  // With the reload failing again, the empty list below can only come from the store's own removal
  // of the booking.
  responses['GET booking'] = () => refusal(503);
  const listener = vi.fn();
  store.addStoreBookingListener(listener);
  await store.deleteBooking(booking)[0];
  expect(listener).toHaveBeenLastCalledWith({ bookings: [], bookingMap: new Map() });
  expect(toasts()).toContain('Your reservation is canceled.');
});

test('a booking that ends after the member has left says nothing to the next one', async () => {
  const { store, responses, at } = await openStore();
  const response = Promise.withResolvers<Response>();
  responses['POST booking'] = () => response.promise;
  const [booked] = store.createBooking(at('09:30'), false);
  await clearSession();
  response.resolve(new Response(null, { status: 201 }));
  // The action still resolves. Only the toast is dropped, since the session's athleteId is no
  // longer the one noted at the press.
  await booked;
  expect(toasts()).toEqual([]);
});

test.each([
  [new Response('', { status: 201 }), 'Your class is booked.'],
  [Response.json({ reason: 'NO_BOOKING' }), 'The course does not accept reservations.'],
  [refusal(409, { reason: 'FULL_BEFORE' }), 'Sorry, this course is already full.'],
])('an open slot ends with one message and a reload: %#', async (response, text) => {
  const { store, sent, responses } = await openStore();
  responses['POST openSlot'] = () => response;
  const display = vi.fn(async () => {});
  const startDate = '2030-05-08T10:00:00';
  const slotToBook = { clubId: 'club', resourceId: 1, activityId: 2, startDate, length: 45 };
  await store.createOpenSlotBooking(slotToBook, display)[0];
  expect(display.mock.calls).toEqual([[{ text }]]);
  // The reload follows refusals as well, and the message goes through display alone, so no toast
  // appears.
  expect([sent, toasts()]).toEqual([['POST openSlot', 'GET booking'], []]);
});

test('a message that is never closed keeps nobody from booking the next class', async () => {
  const { store, at } = await openStore();
  const [court] = await findCourts();
  const display = vi.fn(() => new Promise(() => {}));
  store.createOpenSlotBooking(court, display);
  await vi.waitFor(() => expect(display).toHaveBeenCalledWith({ text: 'Your class is booked.' }));
  await store.createBooking(at('18:00'), true)[0];
  expect(await store.getStoreBooking()[0]).toHaveLength(2);
});

/** The free times of the courts, as the member would book them. */
async function findCourts() {
  const courts = await openSlotSearch([clubIdOf.harbourLane], { dateMin: '2030-05-08' })[0];
  // Gives one entry per free time: a court with three times becomes three slots, each with the
  // court's first activity.
  return courts.flatMap(({ vlClub, resource, activities, timeSlots }) =>
    timeSlots.map(({ startTime, duration }) => ({
      clubId: vlClub?.id,
      resourceId: resource?.id,
      resourceName: resource?.name,
      activityId: activities[0].id,
      startDate: startTime,
      length: duration,
    })),
  );
}

const lose = () => Promise.reject(new TypeError('Failed to fetch'));

test('another booking at the same hour is not taken for the court', async () => {
  const { store, responses } = await openStore();
  const [court] = await findCourts();
  const { clubId, startDate: starts } = court;
  const seance = { id: 'yoga', name: 'Yoga', starts };
  // Club, hour and state match the court. Only the room name differs, and that alone must keep
  // this booking from counting as the court.
  const yoga = { id: 1, seance, vlClub: { id: clubId }, room: { name: 'Studio' }, canceled: false };
  Object.assign(responses, { 'POST openSlot': lose, 'GET booking': () => Response.json([yoga]) });
  const display = vi.fn(async () => {});
  await store.createOpenSlotBooking(court, display)[0];
  expect(display).toHaveBeenLastCalledWith({ title: 'Error', text: 'An error has occurred' });

  delete responses['POST openSlot'];
  await store.createOpenSlotBooking(court, display)[0];
  expect(display).toHaveBeenLastCalledWith({ text: 'Your class is booked.' });
});

/** The member's first try for a court: it is theirs, but no response says so. */
async function bookCourtUnseen() {
  const opened = await openStore();
  const { club, store, sent, responses } = opened;
  const courts = await findCourts();
  const display = vi.fn(async () => {});
  // The request reaches the club and its response is dropped. The bookings cannot be read either,
  // so the store cannot find out that the court is taken and reports an error.
  Object.assign(responses, {
    'POST openSlot': (request: Request) => club.fetch(request).then(lose),
    'GET booking': lose,
  });
  await store.createOpenSlotBooking(courts[0], display)[0];
  expect(display).toHaveBeenLastCalledWith({ title: 'Error', text: 'An error has occurred' });

  delete responses['POST openSlot'];
  delete responses['GET booking'];
  sent.length = 0;
  const isAtSameTime = ({ startDate }: (typeof courts)[0]) => startDate === courts[0].startDate;
  // `later` starts at another time than the first court. `neighbour` is the second slot at the
  // same time, so it differs by court.
  const [later] = courts.filter((court) => !isAtSameTime(court));
  const [, neighbour] = courts.filter(isAtSameTime);
  return { ...opened, first: courts[0], later, neighbour, display };
}

test.each(['later', 'neighbour'] as const)(
  'who tries another court after a lost response learns which one is theirs: %s',
  async (choice) => {
    const { store, sent, first, display, ...others } = await bookCourtUnseen();
    // Both slots fall on the first one's day and so share its sendOnce key. The store looks up the
    // unsettled first try before it posts anything.
    await store.createOpenSlotBooking(others[choice], display)[0];
    const title = `${first.resourceName}, ${DateUtils.format(first.startDate, 'LLLL')}`;
    expect(display).toHaveBeenLastCalledWith({ title, text: 'Your class is booked.' });
    expect(sent).not.toContain('POST openSlot');
    expect(await store.getStoreBooking()[0]).toHaveLength(1);

    await store.createOpenSlotBooking(others.later, display)[0];
    expect(display).toHaveBeenLastCalledWith({ text: 'Your class is booked.' });
    expect(await store.getStoreBooking()[0]).toHaveLength(2);
  },
);

test('a court that was cancelled since is not taken for the next one', async () => {
  const { club, store, responses, later, display } = await bookCourtUnseen();
  const [court] = await store.getStoreBooking(true)[0];
  await store.deleteBooking(court)[0];
  // Some clubs go on listing what was cancelled.
  responses['GET booking'] = async (request) => {
    const held = await (await club.fetch(request)).json();
    // The cancelled court is listed first and matches in club, room and hour, so only its
    // `canceled` flag keeps it from being taken for a booking.
    return Response.json([{ ...court, canceled: true }, ...held]);
  };
  await store.createOpenSlotBooking(later, display)[0];
  expect(display).toHaveBeenLastCalledWith({ text: 'Your class is booked.' });
  expect(await store.getStoreBooking()[0]).toHaveLength(2);
});

test('a booking without a class is left out, and of two for one class the later counts', async () => {
  const { store, responses } = await openStore();
  const seance = { id: 7 };
  // 'a' and 'c' remain. 'b' and the null entry must go before indexing, which reads the id of the
  // class. Asking for 7 finds 'c', as a later entry replaces an earlier one under the same key.
  responses['GET booking'] = () =>
    Response.json([{ id: 'a', seance }, { id: 'b', seance: null }, null, { id: 'c', seance }]);
  expect(await store.getStoreBooking(true)[0]).toHaveLength(2);
  expect(await store.getStoreBookingSeance(7)[0]).toMatchObject({ id: 'c' });
});
