/*
 * Runs the deletion against a demo club whose answer is held back, and closes the screen before
 * that answer arrives.
 */
import { createClub } from '@demo/club';
import { withResponses } from '@test/connectTo';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef } from '@/app/navigation/openRoute';
import { getSession } from '@/app/session';

test('who closes the screen while the account is being deleted is signed out all the same', async () => {
  const demo = createClub();
  // Keeps the DELETE request pending until the test resolves it, so that the screen can be left in
  // between.
  const closed = Promise.withResolvers<void>();
  const club = withResponses(demo, {
    'DELETE athlete': (request) => closed.promise.then(() => demo.fetch(request)),
  });
  const { sent } = await openSignedIn(['AccountDeleteNavigator'], { club });
  await press('Continue');
  await userEvent.fill(await screen.findByRole('textbox'), 'lea@club.test');
  await press('Validate');
  // Going back before the request is sent would test a cancelled deletion instead.
  await waitFor(() => expect(sent).toContain('DELETE athlete/me'));
  act(() => navigationRef.goBack());
  closed.resolve();
  await waitFor(() => expect(getSession().userToken).toBeNull());
});
