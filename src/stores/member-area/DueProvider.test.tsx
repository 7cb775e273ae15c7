import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { withResponses } from '@test/connectTo';
import { renderSignedIn } from '@test/renderSignedIn';
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { wait } from '@/app/loading/pending';
import { setMainClubId } from '@/app/session';
import { useContextDue } from './DueProvider';

const Due = () => <Text>{`owes ${useContextDue().toPay}`}</Text>;

test('the due of one club is gone as soon as another is chosen', async () => {
  const due = () => Response.json({ late: 6390 });
  let respondLate: (response: Response) => void = () => {};
  const responses = [due(), new Promise<Response>((resolve) => (respondLate = resolve))];
  const club = withResponses(createClub(), {
    'GET apiMemberArea/financialSituation': () => responses.shift() ?? new Promise(() => {}),
  });
  await renderSignedIn(<Due />, { club, mainClubId: clubIdOf.halleVapeur });
  await screen.findByText('owes 6390');
  await vi.waitUntil(() => responses.length === 0);
  await act(async () => {
    const stored = setMainClubId(clubIdOf.harbourLane);
    // The former club still responds before anything has rendered.
    respondLate(due());
    await stored;
    await wait(0);
  });
  screen.getByText('owes 0');
});

test('a club that has dues switched off is never asked', async () => {
  const { sent } = await renderSignedIn(<Due />, { mainClubId: clubIdOf.quaiNeuf });
  expect(sent.join()).not.toContain('financialSituation');
});
