import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { withResponses } from '@test/connectTo';
import { renderSignedIn } from '@test/renderSignedIn';
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import { setMainClubId } from '@/app/session/session';
import { useContextDue } from './DueProvider';

const Due = () => <Text>{`owes ${useContextDue().toPay}`}</Text>;

test('the due of one club is gone as soon as another is chosen', async () => {
  const club = withResponses(createClub(), {
    [`GET apiMemberArea/financialSituation?club=${clubIdOf.harbourLane}`]: () =>
      new Promise(() => {}),
  });
  await renderSignedIn(<Due />, { club, mainClubId: clubIdOf.halleVapeur });
  await screen.findByText('owes 6390');
  await act(() => setMainClubId(clubIdOf.harbourLane));
  screen.getByText('owes 0');
});

test('a club that has dues switched off is never asked', async () => {
  const { sent } = await renderSignedIn(<Due />, { mainClubId: clubIdOf.quaiNeuf });
  expect(sent.join()).not.toContain('financialSituation');
});
