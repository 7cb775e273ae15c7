import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { mapAnswer } from '@/app/http/mapAnswer';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { useBookings } from '@/stores/booking/useBookings';
import { shopProductResamaniaSearchByClub } from './offerApi';
import { productResamaniaSearch } from './productApi';
import { usePurchaseCount } from './purchases';
import { ticketRemaining } from './tickets';

const countTickets = () =>
  mapAnswer(productResamaniaSearch(), (products) => ({ count: ticketRemaining(products) }));

/**
 * The tickets left in all clubs, counted again when the member's bookings change and after a
 * purchase. There is no count before the member's first booking.
 */
export function useTicketCount(): { count: number } | undefined {
  const isFocused = useIsFocused();
  const bookings = useBookings().value?.bookings;
  const bookingIds = bookings
    ?.map(({ id }) => id)
    .sort()
    .join();
  const purchaseCount = usePurchaseCount();
  const [seenIds, setSeenIds] = useState<string | null>(null);
  if (isFocused && bookingIds !== undefined && bookingIds !== (seenIds ?? '')) {
    setSeenIds(bookingIds);
  }
  const { value, error, reload } = useLoad(
    () => (seenIds === null ? null : countTickets()),
    [seenIds, purchaseCount],
    {
      keepsValue: true,
    },
  );

  // A count that has failed does not wait for the next change of the bookings.
  const retry = useEffectEvent(() => error === undefined || reload());
  useEffect(() => {
    if (isFocused && bookings) retry();
  }, [isFocused, bookings]);

  return value;
}

/** The tickets left, null while unknown, and whether the main club sells ticket books. */
export function useMemberAreaTicketHook(): [remaining: number | null, hasCounterOffer: boolean] {
  const { mainClubId } = useContextSession();
  const tickets = useTicketCount();
  const [withdrawn, setWithdrawn] = useState<typeof tickets>();
  const { value: offers = [] } = useLoad(
    () => (mainClubId ? shopProductResamaniaSearchByClub(mainClubId) : null),
    [mainClubId],
    { onError: () => setWithdrawn(tickets) },
  );
  const remaining = tickets && tickets !== withdrawn ? tickets.count : null;
  return [remaining, offers.some(({ type }) => type === 'counter')];
}
