/*
 * Checks through the signed-in app that opening a form creates one sheet and no duplicates, with
 * links that follow each other and with an unreliable connection. The demo club plays the server,
 * and the tests count the requests sent or the sheets stored.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { customFormAnswerSearch } from '@/stores/assessments/customFormApi';

const form = (key: string, clubId: string = clubIdOf.harbourLane) => ({
  customFormId: idOf('customForm', clubId, key),
});

test('each link to a form starts one sheet, also while another is open', async () => {
  const { sent } = await openSignedIn(['CustomFormAnswerScreen', form('health')]);
  await screen.findByText('Health check');

  await act(async () => openRoute('CustomFormAnswerScreen', form('feedback')));
  await screen.findByText('How are we doing?');
  expect(screen.queryByText('Health check')).toBeNull();
  // One creation for each of the two links: putting the new sheet's id into the route must not
  // send another.
  expect(sent.filter((request) => request === 'POST customFormAnswer')).toHaveLength(2);

  await act(async () => openRoute('CustomFormAnswerScreen', form('goals', clubIdOf.halleVapeur)));
  await screen.findByText('This form is not available for your current club');
});

test('a form makes one sheet although the member left early, or its response was lost', async () => {
  const network = unsteadyNetwork(createClub());
  await openSignedIn(undefined, { club: network, member: 'sam@club.test' });
  const open = (key: string) => act(async () => openRoute('CustomFormAnswerScreen', form(key)));

  // The network is held up until the member has gone back, so the second visit meets a start that
  // the first one already made.
  const release = network.stall();
  await open('health');
  act(() => navigationRef.goBack());
  release();
  await open('health');
  await screen.findByText('Health check');
  expect(await customFormAnswerSearch()[0]).toHaveLength(1);

  // From here the club's response to a creation does not arrive. The count may still grow by just
  // one, from 1 to 2.
  network.decide = ({ method }) => (method === 'POST' ? 'unanswered' : 'answered');
  await open('feedback');
  await screen.findByText('How are we doing?');
  expect(await customFormAnswerSearch()[0]).toHaveLength(2);
});
