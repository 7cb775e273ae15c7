/*
 * Gives a class's controls their status, their booking and the actions behind them. The status and
 * the booking are read from the booking store through subscriptions, and the actions decide from
 * them which request or dialog comes next. Booking goes straight to the store, which gets a
 * callback for explaining a refusal, while cancelling asks for confirmation first. The two actions
 * share one busy flag for the caller.
 */
import { useSyncExternalStore } from 'react';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { Booking } from '@/stores/booking/bookingApi';
import type { BookingMessage } from '@/stores/booking/bookingRefusals';
import { useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { openURL } from '@/ui/shared/links/openURL';
import { clearToasts } from '@/ui/shared/toast/toast';
import { getMinutes } from '../seanceFacts';
import { type BookingStatus, bookingStatus } from './bookingStatus';

/**
 * Needs nothing from the class, so it stays outside the hook and keeps one identity across
 * renders.
 */
const handleOpenLive = () =>
  openRoute('IntegratedVideoPlayerScreen', { provider: { name: 'live' } });

/** What the member can do with a class. Only the control whose action runs is busy. */
export function useSeanceBooking(seance: Seance) {
  const { localText } = useTranslation('useSeanceBooking');
  const { createBooking, createOpenSlotBooking, deleteBooking } = useStoreBooking();
  const { memberAreaEnabled } = useContextCustomView().customViewMap;
  const { displayAlert, displayConfirm } = useContextModal();
  // Within this hook the name bookingStatus is the current value and hides the imported function.
  const [bookingStatus, bookingSeance] = useBookingStatus(seance);

  // The shop opens only after the alert's promise has fulfilled, and only where the club has its
  // member area enabled.
  async function explainRefusal({ title, text, forwardToShop }: BookingMessage) {
    await displayAlert({ title, text });
    if (forwardToShop && memberAreaEnabled) {
      openRoute('MemberAreaGate', { nextRoute: 'ShopResamaniaProductListScreen' });
    }
  }

  // An open slot is booked by its resource, activity, start and length, any other class by the
  // class itself. The second argument of createBooking is true only when the status is 'queue',
  // that is, when the member joins the waiting list.
  const [book, isBooking] = useAction(() => {
    const { seanceType, vlClub, room, activity, starts } = seance;
    return seanceType === 'ressource'
      ? createOpenSlotBooking(
          {
            clubId: vlClub?.id,
            resourceId: room?.id,
            resourceName: room?.name,
            activityId: activity?.id,
            startDate: starts,
            length: getMinutes(seance),
          },
          displayAlert,
        )
      : createBooking(seance, bookingStatus === 'queue', explainRefusal);
  });

  const [cancel, isCancelling] = useAction(async () => {
    if (!bookingSeance) return;
    // Every status other than 'booked' gets the waiting list's wording.
    const { title, text, cancelLabel } =
      bookingStatus === 'booked'
        ? localText.validationCancelBooking
        : localText.validationCancelWaiting;
    const when = ['LL', 'LT'].map((pattern) => DateUtils.format(seance.starts, pattern));
    // "Your class is booked" may still be there, over the dialog's buttons.
    clearToasts();
    // The text is filled in order with the name, the date and the time. If this promise rejects,
    // the deletion below is not reached.
    await displayConfirm({ title, text: fillString(text, [seance.name, ...when]), cancelLabel });
    await deleteBooking(bookingSeance, displayAlert)[0];
  });

  return {
    bookingStatus,
    bookingSeance,
    isFetching: isBooking || isCancelling,
    handleCreateBooking: book,
    handleDeleteBooking: cancel,
    handleOpenLive,
    handleExternalBooking: () => void openURL(seance.bookable?.externalLink),
  };
}

/** The status of one class. A change to another class's booking does not render the caller again. */
export function useBookingStatus(seance: Seance): [BookingStatus, Booking | undefined] {
  const { slot } = useStoreBooking();
  // The map's keys are strings, so a class with id 1 is found under "1".
  const getBooking = () => slot.getState().value?.bookingMap.get(String(seance.id));
  // Returns a plain string, which React compares by value, so a store change that leaves the
  // status equal causes no render. The clock is read each time React takes this snapshot, on a
  // render or a store change.
  const getStatus = () =>
    slot.getState().value ? bookingStatus(seance, getBooking(), Date.now()) : 'loading';
  return [
    useSyncExternalStore(slot.subscribe, getStatus),
    useSyncExternalStore(slot.subscribe, getBooking),
  ];
}
