/*
 * Checks that a change of main club removes what was loaded for the former one, using a demo club
 * whose answers fail for the second club only.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { refusal, withResponses } from '@test/connectTo';
import { renderSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { setMainClubId } from '@/app/session';
import { AttachedDocumentButton, BilanBookingLinksButton } from './ClubLinkButtons';

test("the former club's links and documents go with a change of club, even if the reload fails", async () => {
  // The first club's requests are left alone, so there is something on screen to lose.
  const club = withResponses(createClub(), {
    [`GET report?clubId=${clubIdOf.halleVapeur}`]: () => refusal(500),
    [`GET bookingBilanLink?clubId=${clubIdOf.halleVapeur}`]: () => refusal(500),
  });
  await renderSignedIn(
    <>
      <BilanBookingLinksButton />
      <AttachedDocumentButton />
    </>,
    { club },
  );
  await screen.findByText('Book Your Fitness Assessment');
  // The attachments button is disabled while loading, so being enabled proves that its documents
  // have arrived.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Attachments' })).toBeEnabled());

  await act(() => setMainClubId(clubIdOf.halleVapeur));
  // Counts buttons of any name, so neither of the two may remain, not even disabled.
  await waitFor(() => expect(screen.queryAllByRole('button')).toEqual([]));
});
