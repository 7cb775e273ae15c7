/*
 * Reads and changes the member's bookings, all held in one slot. The three actions share a lock in
 * runAlone, so a press made while a request runs is rejected at once. Booking or cancelling a
 * class goes through slot.change and then announce, which shows a toast or hands the refusal to
 * the caller. A court goes through bookOpenSlotOnce and ends in one displayed message plus a
 * reload. In each case the lock is released before the message is shown.
 */
import { createKeepUnchanged, isCalledOff, mapAnswer, type ReadPair } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import { getSession } from '@/app/session';
import { DateUtils } from '@/localization/DateUtils';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import type { ProviderId, Seance } from '@/stores/seance/seanceApi';
import type { StoreSlot, StoreSlotOptions } from '@/stores/storeSlot';
import { showToast } from '@/ui/shared/toast/toast';
import {
  type Booking,
  bookingSearch,
  bookOpenSlot,
  bookSeance,
  deleteBookingSeance,
  type SlotToBook,
} from './bookingApi';
import {
  _resultBooking,
  _resultBookingOpenSlot,
  _resultDeleteBooking,
  type BookingMessage,
  isOutdatedBy,
} from './bookingRefusals';

export type Bookings = {
  bookings: Booking[];
  /** By the id of the class, as a text. Of two bookings of one class it holds the later. */
  bookingMap: ReadonlyMap<string, Booking>;
};

/** Shows why it was refused. What it returns is awaited. */
type OnRefusal = (message: BookingMessage) => unknown;
/** Shows a message, and resolves when the member has closed it. */
export type DisplayMessage = (message: BookingMessage) => Promise<unknown>;

/**
 * A Map keeps the last value for a repeated key, so bookings 'a' and 'c' of class 7 leave 'c'
 * under '7', while the list still holds both.
 */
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

const getTexts = () => getCurrentTranslations().BookingApi;

type Outcome = {
  getText: () => string;
  toMessage: (failure: unknown) => BookingMessage;
  onSuccess?: () => void;
};

/** The reads of the member's bookings, and the three actions, which run one at a time. */
export function createBookingStore(slot: StoreSlot<Bookings>, countBooking: () => Promise<void>) {
  let isBusy = false;

  function runAlone<T>(start: () => ReadPair<T>): ReadPair<T> {
    if (isBusy) return [Promise.reject(), { cancel() {} }];
    // Set before the request starts, so a second press in the same tick already finds it.
    isBusy = true;
    const [ended, handle] = start();
    const end = () => {
      isBusy = false;
    };
    // Callers get the promise that `finally` returns, so the lock is free by the time their
    // handlers run.
    return [ended.finally(end), handle];
  }

  function announce(
    [done, handle]: ReadPair<unknown>,
    { getText, toMessage, onSuccess }: Outcome,
    onError?: OnRefusal,
  ): ReadPair<unknown> {
    const { athleteId } = getSession();
    const isSameMember = () => getSession().athleteId === athleteId;
    const announced = done.then(
      () => {
        if (!isSameMember()) return;
        onSuccess?.();
        void showToast(getText());
      },
      (failure) => {
        // Without onError the failure goes on to the caller. With it, the action resolves once the
        // result of onError has resolved.
        if (isCalledOff(failure) || !onError || !isSameMember()) throw failure;
        // Not awaited, and its own failure is dropped: the refusal is shown whether or not the
        // bookings can be read again.
        if (isOutdatedBy(failure)) slot.readAfterChange()[0].catch(() => {});
        return onError(toMessage(failure));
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

    // Counts as done only when the class's booking has `canceled` exactly false; a missing flag is
    // not enough.
    createBooking: (seance: Seance, waiting: boolean, onError?: OnRefusal) =>
      announce(
        runAlone(() =>
          slot.change(
            bookSeance(seance, waiting),
            ({ bookingMap }) => bookingMap.get(String(seance.id))?.canceled === false,
          ),
        ),
        {
          getText: () =>
            getTexts()[
              seance.bookable?.type === 'waitingList' ? 'successWaitingList' : 'successBooked'
            ],
          toMessage: (failure) => _resultBooking(failure, seance),
          onSuccess: () => countBooking().catch(() => {}),
        },
        onError,
      ),

    // Counts as done when the booking is gone or listed as cancelled. The last function gives the
    // bookings without it, for when the reload fails.
    deleteBooking: (booking: Booking, onError?: OnRefusal) =>
      announce(
        runAlone(() =>
          slot.change(
            deleteBookingSeance(booking),
            ({ bookings }) => !bookings.some(({ id, canceled }) => id === booking.id && !canceled),
            ({ bookings }) => indexBookings(bookings.filter(({ id }) => id !== booking.id)),
          ),
        ),
        {
          getText: () => getTexts()[booking.waiting === true ? 'deleteWaitingList' : 'deleteDone'],
          toMessage: _resultDeleteBooking,
        },
        onError,
      ),

    /** Every outcome ends as one message. While it is open, the store is free for the next press. */
    createOpenSlotBooking(slotToBook: SlotToBook, display: DisplayMessage): ReadPair<unknown> {
      const [booked, handle] = runAlone(() => bookOpenSlotOnce(slotToBook));
      // The message and the reload start together, and a failed reload is ignored. `booked` has
      // settled by then, so an open message does not hold the lock.
      const conclude = (message: BookingMessage) =>
        Promise.all([display(message), slot.readAfterChange()[0].catch(() => {})]);
      const concluded = booked.then(
        (held) => conclude(toSuccess(held, slotToBook)),
        (failure) => {
          if (isCalledOff(failure)) throw failure;
          return conclude(_resultBookingOpenSlot(failure));
        },
      );
      return [concluded, handle];
    },
  };
}

/**
 * Resolves with what the member has got. When the response for another court of that day was lost,
 * this may be that one: nobody is to hold two without knowing.
 */
function bookOpenSlotOnce(slotToBook: SlotToBook): ReadPair<SlotToBook> {
  const { clubId, resourceName, startDate } = slotToBook;
  const isBooked = ({ vlClub, room, seance, canceled }: Booking) =>
    canceled === false &&
    vlClub?.id === clubId &&
    room?.name === resourceName &&
    DateUtils.date(seance.starts).isSame(startDate);
  // The key holds only the day: courts at 10:00 and 11:00 on 2030-05-08 both get 'openSlot
  // 2030-05-08'. An unsettled earlier try is therefore found, and its own check answers with its
  // own slot, which may differ from the one asked for.
  return sendOnce(
    `openSlot ${DateUtils.format(startDate, 'YYYY-MM-DD')}`,
    () => mapAnswer(bookOpenSlot(slotToBook), () => slotToBook),
    () =>
      mapAnswer(bookingSearch(), (bookings) => (bookings.some(isBooked) ? slotToBook : undefined)),
  );
}

const describe = ({ resourceName, startDate }: SlotToBook) =>
  [resourceName, DateUtils.format(startDate, 'LLLL')].filter(Boolean).join(', ');

/**
 * The title appears only when name or time differ; spreading `false` adds nothing.
 */
const toSuccess = (held: SlotToBook, slotToBook: SlotToBook): BookingMessage => ({
  ...(describe(held) !== describe(slotToBook) && { title: describe(held) }),
  text: getTexts().successBooked,
});
