import type { RequestPair } from '@/app/http/QueryManager';
import {
  createKeepUnchanged,
  isCancelError,
  mapAnswer,
  type ReadPair,
} from '@/app/loading/pending';
import { getSession } from '@/app/session';
import type { ProviderId, Seance } from '@/stores/seance/seanceApi';
import type { StoreSlot, StoreSlotOptions } from '@/stores/storeSlot';
import { showToast } from '@/ui/shared/toast/toast';
import {
  type Booking,
  bookingSearch,
  bookOpenSlot,
  bookSeance,
  deleteBookingSeance,
} from './bookingApi';
import type { BookingMessage } from './bookingRefusals';

export type Bookings = {
  bookings: Booking[];
  /** By the id of the class, as a text. Of two bookings of one class it holds the later. */
  bookingMap: ReadonlyMap<string, Booking>;
};

type OnRefusal = (message: BookingMessage) => unknown;

/** Clear of the system's bar, the tabs and the large button that has just been pressed. */
const toastOptions = { position: -176 };

const indexBookings = (bookings: Booking[]): Bookings => ({
  bookings,
  bookingMap: new Map(bookings.map((booking) => [String(booking.seance.id), booking])),
});

export function createBookingSlotOptions(): StoreSlotOptions<Bookings> {
  const keepUnchanged = createKeepUnchanged<Booking>();
  return {
    dependsOn: ['athleteId'],
    load: () => mapAnswer(bookingSearch(), (bookings) => indexBookings(keepUnchanged(bookings))),
  };
}

/** The reads of the member's bookings, and the three actions, which run one at a time. */
export function createBookingStore(slot: StoreSlot<Bookings>, countBooking: () => Promise<void>) {
  let isBusy = false;

  /** Sends a change and reloads. Resolves with the response to the change. */
  function act<T>(send: () => RequestPair<T>, apply?: (held: Bookings) => Bookings): ReadPair<T> {
    if (isBusy) return [Promise.reject(), { cancel() {} }];
    isBusy = true;
    const request = send();
    const [reloaded, handle] = slot.change(request, apply);
    const ended = reloaded.finally(() => {
      isBusy = false;
    });
    return [ended.then(() => request[0]), handle];
  }

  function announce(
    [text, handle]: ReadPair<string>,
    onError?: OnRefusal,
    onSuccess?: () => void,
  ): ReadPair<unknown> {
    const { athleteId } = getSession();
    const isSameMember = () => getSession().athleteId === athleteId;
    const announced = text.then(
      (success) => {
        if (!isSameMember()) return;
        onSuccess?.();
        void showToast(success, toastOptions);
      },
      (failure: BookingMessage | undefined) => {
        if (!failure || isCancelError(failure) || !onError || !isSameMember()) throw failure;
        if (failure.isOutdated) slot.readAfterChange()[0].catch(() => {});
        return onError(failure);
      },
    );
    return [announced, handle];
  }

  return {
    getStoreBooking: (force = false): ReadPair<Booking[]> =>
      mapAnswer(slot.read(force), ({ bookings }) => bookings),

    getStoreBookingSeance: (seanceId: ProviderId): ReadPair<Booking | null> =>
      mapAnswer(slot.read(), ({ bookingMap }) => bookingMap.get(String(seanceId)) ?? null),

    addStoreBookingListener: slot.addListener,

    createBooking: (seance: Seance, waiting: boolean, onError?: OnRefusal) =>
      announce(
        act(() => bookSeance(seance, waiting)),
        onError,
        () => countBooking().catch(() => {}),
      ),

    deleteBooking: (booking: Booking, onError?: OnRefusal) =>
      announce(
        act(
          () => deleteBookingSeance(booking),
          ({ bookings }) => indexBookings(bookings.filter(({ id }) => id !== booking.id)),
        ),
        onError,
      ),

    createOpenSlotBooking: (...slotToBook: Parameters<typeof bookOpenSlot>) =>
      act(() => bookOpenSlot(...slotToBook)),
  };
}
