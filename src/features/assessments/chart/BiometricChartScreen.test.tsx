import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { expectToast } from '@test/expectToast';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { clientBiometricSearch } from '@/stores/assessments/assessmentApi';

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

test('a measurement whose response was lost is kept once, with what was corrected since', async () => {
  const network = unsteadyNetwork(createClub());
  await openSignedIn(['BiometricChartScreen', { type: 'TYPE_WEIGHT' }], {
    club: network,
    member: 'sam@club.test',
  });
  const add = async (value: string) => {
    fireEvent.change(await screen.findByRole('textbox', { name: 'kg' }), { target: { value } });
    await press('Add');
  };
  await press('New measurement');
  network.decide = ({ method }) => (method === 'POST' ? 'unanswered' : 'lost');
  await add('70');
  await expectToast(/connection|network/i);

  network.decide = ({ method }) => (method === 'PATCH' ? 'lost' : 'answered');
  await add('72');
  await expectToast(/connection|network/i);

  network.decide = () => 'answered';
  await add('71');
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Add' })).toBeNull());
  const kept = await clientBiometricSearch(clubIdOf.harbourLane, 'TYPE_WEIGHT')[0];
  expect(kept.map(({ value }) => value)).toEqual([71]);
});
