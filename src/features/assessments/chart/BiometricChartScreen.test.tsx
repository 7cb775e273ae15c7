/*
 * Drives the weight chart of a signed-in member through an unsteady network and checks which
 * measurements are kept after failed tries. openChart opens the screen and hands back the network
 * with the steps for entering a value. Each test sets network.decide before a press, since that
 * function settles how the requests sent next end. The toast is awaited before the network is
 * changed again, so that one try has failed before the next begins.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { expectToast } from '@test/expectToast';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { DateUtils } from '@/localization/DateUtils';
import { clientBiometricSearch } from '@/stores/assessments/assessmentApi';

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const fill = async (name: string, value: string) =>
  fireEvent.change(await screen.findByRole('textbox', { name }), { target: { value } });

async function openChart() {
  const network = unsteadyNetwork(createClub());
  await openSignedIn(['BiometricChartScreen', { type: 'TYPE_WEIGHT' }], {
    club: network,
    member: 'sam@club.test',
  });
  // Needs an open editor whose value field is labelled "kg". It doesn't wait for the outcome: the
  // test follows it with expectToast or isAdded.
  const add = async (value: string) => {
    await fill('kg', value);
    await press('Add');
  };
  const isAdded = () =>
    waitFor(() => expect(screen.queryByRole('button', { name: 'Add' })).toBeNull());
  return { network, add, isAdded };
}

/**
 * Asks the API rather than reading the screen, so the tests compare what was kept, not what the
 * chart shows.
 */
const search = () => clientBiometricSearch(clubIdOf.harbourLane, 'TYPE_WEIGHT')[0];

test('a measurement whose response was lost is kept once, with what was corrected since', async () => {
  const { network, add, isAdded } = await openChart();
  await press('New measurement');
  network.decide = ({ method }) => (method === 'POST' ? 'unanswered' : 'lost');
  await add('70');
  await expectToast(/connection|network/i);

  // With PATCH as the one failing method, the toast expected below shows that the second try
  // corrects a record instead of posting another.
  network.decide = ({ method }) => (method === 'PATCH' ? 'lost' : 'answered');
  await add('72');
  await expectToast(/connection|network/i);

  network.decide = () => 'answered';
  await add('71');
  await isAdded();
  expect((await search()).map(({ value }) => value)).toEqual([71]);
});

test('two measurements of one earlier day are both kept on it, although the first try was lost', async () => {
  const { network, add, isAdded } = await openChart();
  const day = DateUtils.date().subtract(3, 'day').format('MM/DD/YYYY');
  for (const value of ['70', '71']) {
    await press('New measurement');
    await fill('Date', day);
    network.decide = ({ method }) => (method === 'POST' ? 'lost' : 'answered');
    await add(value);
    await expectToast(/connection|network/i);
    network.decide = () => 'answered';
    await add(value);
    await isAdded();
  }
  // Both entries carry the same day, so equal dates must neither merge them nor swap 70 and 71.
  const kept = await search();
  const dayOf = (date: string) => DateUtils.format(date, 'MM/DD/YYYY');
  expect(kept.map(({ date, value }) => [dayOf(date), value])).toEqual([
    [day, 70],
    [day, 71],
  ]);
});
