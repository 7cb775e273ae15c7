/*
 * Runs the ticket count against the demo club through one booking and its cancellation. A small
 * component shows the count and toggles the booking at each press, so the test sees only the text
 * that a member would see.
 */
import { clubIdOf } from '@demo/data/clubs';
import { openClub } from '@demo/openClub';
import { renderSignedIn } from '@test/renderSignedIn';
import { fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { onTestFinished, test, vi } from 'vitest';
import { useBookings, useStoreBooking } from '@/stores/booking/StoreBookingProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { useTicketCount } from './useMemberAreaTicketHook';

/** Books the class when it is pressed, and cancels it at the next press. */
function Tickets({ seance }: { seance: Seance }) {
  const { createBooking, deleteBooking } = useStoreBooking();
  const booking = useBookings().value?.bookingMap.get(String(seance.id));
  const toggle = () => void (booking ? deleteBooking(booking) : createBooking(seance, false));
  // Until there is a count this reads "undefined left", which the pattern `^\d+ left` does not
  // match, so the test waits for a number.
  return <Text onPress={toggle}>{`${useTicketCount()?.count} left`}</Text>;
}

test('a cancelled booking gives its ticket back, although the club goes on listing it', async () => {
  const { club, clock, as } = openClub();
  vi.setSystemTime(clock.now);
  onTestFinished(() => void vi.useRealTimers());
  const mainClubId = clubIdOf.halleVapeur;
  const send = await as('lea@club.test');
  const classes = (await send(`GET seance?clubs=${mainClubId}&date_min=2030-05-10T00:00:00`)).body;
  const seance = classes.find(({ starts }: Seance) => starts.includes('18:15'));

  await renderSignedIn(<Tickets seance={seance} />, { club, mainClubId, navigation: true });
  const tickets = await screen.findByText(/^\d+ left/);
  const count = Number.parseInt(tickets.textContent, 10);
  fireEvent.click(tickets);
  await screen.findByText(`${count - 1} left`);
  // The lower count appears only after the bookings have changed, so this press finds the booking
  // and cancels it instead of booking again.
  fireEvent.click(tickets);
  await screen.findByText(`${count} left`);
});
