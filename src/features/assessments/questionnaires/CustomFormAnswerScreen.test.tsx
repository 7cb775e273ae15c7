import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { openRoute } from '@/app/navigation/openRoute';

const form = (key: string, clubId: string = clubIdOf.harbourLane) => ({
  customFormId: idOf('customForm', clubId, key),
});

test('each link to a form starts one sheet, also while another is open', async () => {
  const { sent } = await openSignedIn(['CustomFormAnswerScreen', form('health')]);
  await screen.findByText('Health check');

  await act(async () => openRoute('CustomFormAnswerScreen', form('feedback')));
  await screen.findByText('How are we doing?');
  expect(screen.queryByText('Health check')).toBeNull();
  expect(sent.filter((request) => request === 'POST customFormAnswer')).toHaveLength(2);

  await act(async () => openRoute('CustomFormAnswerScreen', form('goals', clubIdOf.halleVapeur)));
  await screen.findByText('This form is not available for your current club');
});
