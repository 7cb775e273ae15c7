import { clubIdOf } from '@demo/data/clubs';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { openRoute } from '@/app/navigation/openRoute';
import { setMainClubId } from '@/app/session';

const queryTitle = () => screen.queryByRole('heading', { name: 'Training', level: 1 });

test('the fixed page has a header, and gives way to the page of a club with a template', async () => {
  await openSignedIn(['WorkoutHomeScreen']);
  await screen.findByRole('button', { name: /^Scan/ });
  expect(queryTitle()).not.toBeNull();

  await act(() => setMainClubId(clubIdOf.halleVapeur));
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Scan/ })).toBeNull());
  await screen.findByRole('tab', { name: 'Training' });
  await act(async () => openRoute('WorkoutHomeScreen'));
  await screen.findByRole('button', { name: 'Exercises' });
  expect(queryTitle()).toBeNull();
});
