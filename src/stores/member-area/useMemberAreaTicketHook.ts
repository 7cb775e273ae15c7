import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { mapAnswer } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useBookings } from '@/stores/booking/StoreBookingProvider';
import { shopProductResamaniaSearchByClub } from './cartApi';
import { usePurchaseCount } from './purchases';
import { productResamaniaSearch, ticketRemaining } from './subscriptionApi';

const countTickets = () =>
  mapAnswer(productResamaniaSearch(), (products) => ({ count: ticketRemaining(products) }));

/**
 * The tickets left in all clubs, counted again when the member's bookings change and after a
 * purchase. There is no count before the member's first booking.
 */
export const useTicketCount = (): { count: number } | undefined => useTicketLoad().value;

function useTicketLoad() {
  const isFocused = useIsFocused();
  const bookingLoad = useBookings();
  const bookings = bookingLoad.value?.bookings;
  // A server may go on listing a cancelled booking, which has given its ticket back.
  const booked = bookings
    ?.map(({ id, canceled, waiting }) => `${id} ${canceled} ${waiting}`)
    .sort()
    .join();
  const purchases = usePurchaseCount();
  const [seen, setSeen] = useState<string | null>(null);
  if (isFocused && booked !== undefined && booked !== (seen ?? '')) setSeen(booked);
  const { value, error, isLoading, reload } = useLoad(
    () => (seen === null ? null : countTickets()),
    [seen, purchases],
    { keepsValue: true },
  );

  // A count that has failed does not wait for the next change of the bookings.
  const retry = useEffectEvent(() => error === undefined || reload());
  useEffect(() => {
    if (isFocused && bookings) retry();
  }, [isFocused, bookings]);

  return { value, isLoading: isLoading || (!bookings && bookingLoad.isLoading) };
}

type MemberTickets = [
  /** Null while unknown. */
  remaining: number | null,
  /** The main club sells ticket books. */
  hasCounterOffer: boolean,
  isLoading: boolean,
];

/** The tickets left and the way to more. */
export function useMemberAreaTicketHook(): MemberTickets {
  const { mainClubId } = useContextSession();
  const { value: tickets, isLoading: isCounting } = useTicketLoad();
  const [withdrawn, setWithdrawn] = useState<typeof tickets>();
  const { value: offers = [], isLoading } = useLoad(
    () => (mainClubId ? shopProductResamaniaSearchByClub(mainClubId) : null),
    [mainClubId],
    { onError: () => setWithdrawn(tickets) },
  );
  const remaining = tickets && tickets !== withdrawn ? tickets.count : null;
  return [remaining, offers.some(({ type }) => type === 'counter'), isLoading || isCounting];
}
