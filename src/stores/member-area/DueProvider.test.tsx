/*
 * Checks that an amount owed stays with its club: it falls back to zero when the main club
 * changes, and a club with dues switched off gets no request for them.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { withResponses } from '@test/connectTo';
import { renderSignedIn } from '@test/renderSignedIn';
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { setMainClubId } from '@/app/session';
import { useContextDue } from './DueProvider';

const Due = () => <Text>{`owes ${useContextDue().toPay}`}</Text>;

test('the due of one club is gone as soon as another is chosen', async () => {
  const due = () => Response.json({ late: 6390 });
  const late = Promise.withResolvers<Response>();
  let heldRequest: Request | undefined;
  const club = withResponses(createClub(), {
    'GET apiMemberArea/financialSituation': (request) => {
      // Requests after the held one never settle, so "owes 0" cannot come from the second club's
      // response.
      if (heldRequest) return new Promise(() => {});
      // Until 6390 is on the screen, each request is answered at once; the next one is held.
      if (!screen.queryByText('owes 6390')) return due();
      heldRequest = request; // What is owed now is asked for once more.
      return late.promise;
    },
  });
  await renderSignedIn(<Due />, { club, mainClubId: clubIdOf.halleVapeur });
  await vi.waitUntil(() => heldRequest);
  await act(async () => {
    const stored = setMainClubId(clubIdOf.harbourLane);
    // The former club still responds before anything has rendered.
    late.resolve(due());
    await stored;
  });
  // The change of club must also abort the request that was under way.
  await vi.waitUntil(() => heldRequest?.signal.aborted);
  await screen.findByText('owes 0');
});

test('a club that has dues switched off is never asked', async () => {
  const { sent } = await renderSignedIn(<Due />, { mainClubId: clubIdOf.quaiNeuf });
  expect(sent.join()).not.toContain('financialSituation');
});
