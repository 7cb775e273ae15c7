import { clubIdOf } from '@demo/data/clubs';
import { openClub } from '@demo/openClub';
import { refusal, withResponses } from '@test/connectTo';
import { signIn } from '@test/signIn';
import { toasts } from '@test/toasts';
import { expect, onTestFinished, test, vi } from 'vitest';
import { clearSession } from '@/app/session';
import { setCurrentLocale } from '@/localization/LocalizationProvider';
import { type Seance, seanceSearch } from '@/stores/seance/seanceApi';
import { createStoreSlot } from '@/stores/storeSlot';
import { getToastState, hideToast } from '@/ui/shared/toast/toast';
import { createBookingSlotOptions, createBookingStore } from './bookingStore';

async function openStore() {
  await setCurrentLocale('en-GB');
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
  sent.length = 0;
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

  const [first] = store.createBooking(at('18:00'), true, onError);
  await expect(store.createBooking(at('09:30'), false, onError)[0]).rejects.toBeUndefined();
  await first;

  expect(sent).toEqual(['POST booking', 'GET booking']);
  expect(heard).toEqual([
    [0, []],
    [1, []],
  ]);
  expect(toasts()).toEqual(['You have joined the waiting list.']);
  expect(countBooking).toHaveBeenCalledOnce();
  expect(onError).not.toHaveBeenCalled();
});

test('a refusal, also one with the status 200, frees the store before its message is closed', async () => {
  const { store, sent, responses, at } = await openStore();
  responses['POST booking'] = () => Response.json({ reason: 'CLOSE_CLUB' });
  const closed = Promise.withResolvers();
  const onError = vi.fn(() => closed.promise);
  store.createBooking(at('09:30'), false, onError);
  await vi.waitFor(() => expect(onError).toHaveBeenCalledWith({ text: 'This club is closed.' }));
  expect([sent, toasts()]).toEqual([['POST booking'], []]);

  delete responses['POST booking'];
  await store.createBooking(at('09:30'), false)[0];
  expect(await store.getStoreBookingSeance(at('09:30').id)[0]).toMatchObject({ waiting: false });
});

test('a booking whose response was lost shows as booked, without anybody asking', async () => {
  const { club, store, responses, at } = await openStore();
  responses['POST booking'] = async (request) => {
    await club.fetch(request);
    throw new TypeError('Failed to fetch');
  };
  const counts: number[] = [];
  store.addStoreBookingListener(({ bookings }) => counts.push(bookings.length));
  const onError = vi.fn();
  await store.createBooking(at('09:30'), false, onError)[0];
  expect(onError).toHaveBeenCalledOnce();
  await vi.waitFor(() => expect(counts).toEqual([0, 1]));
});

test('a class that the member has booked elsewhere shows as booked once the app hears of it', async () => {
  const { store, responses, at } = await openStore();
  responses['GET booking'] = () => Response.json([]);
  await store.createBooking(at('09:30'), false)[0];
  delete responses['GET booking'];
  const counts: number[] = [];
  store.addStoreBookingListener(({ bookings }) => counts.push(bookings.length));
  const onError = vi.fn();
  await store.createBooking(at('09:30'), false, onError)[0];
  expect(onError.mock.lastCall).toMatchObject([{ text: expect.stringContaining('Don’t stress') }]);
  await vi.waitFor(() => expect(counts).toEqual([0, 1]));
});

test('an accepted change is a success even when the reload fails', async () => {
  const { store, responses, at } = await openStore();
  responses['GET booking'] = () => refusal(503);
  await store.createBooking(at('09:30'), false)[0];
  expect(toasts()).toEqual(['Your class is booked.']);

  delete responses['GET booking'];
  const [booking] = await store.getStoreBooking()[0];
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
  await store.createOpenSlotBooking('club', 1, 2, '2030-05-08T10:00:00', 45, display)[0];
  expect(display.mock.calls).toEqual([[{ text }]]);
  expect([sent, toasts()]).toEqual([['POST openSlot', 'GET booking'], []]);
});

test('a booking without a class is left out, and of two for one class the later counts', async () => {
  const { store, responses } = await openStore();
  const seance = { id: 7 };
  responses['GET booking'] = () =>
    Response.json([{ id: 'a', seance }, { id: 'b', seance: null }, null, { id: 'c', seance }]);
  expect(await store.getStoreBooking(true)[0]).toHaveLength(2);
  expect(await store.getStoreBookingSeance(7)[0]).toMatchObject({ id: 'c' });
});
