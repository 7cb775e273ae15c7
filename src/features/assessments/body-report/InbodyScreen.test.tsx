/*
 * Opens the body report screen in a signed-in app and checks two behaviours: the title and values
 * follow a change of the main club, and pressing a history row twice in a row pushes one screen.
 */
import { clubIdOf } from '@demo/data/clubs';
import { openSignedIn } from '@test/renderSignedIn';
import { act, fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { navigationRef } from '@/app/navigation/openRoute';
import { setMainClubId } from '@/app/session';

test("the title and the values are those of the main club's analyser", async () => {
  await openSignedIn(['InbodyScreen'], { mainClubId: clubIdOf.salaNorte });
  await screen.findByText('VisBody Report');
  await screen.findByText('Lean Mass');
  expect(screen.queryByText('Fat Mass')).toBeNull();

  await act(() => setMainClubId(clubIdOf.harbourLane));
  await screen.findByText('Inbody Report');
  await screen.findByText('Fat Mass');
});

test('a double press on an older report opens it once', async () => {
  await openSignedIn(['InbodyScreen']);
  await screen.findByText('My History');
  const [row] = screen.getAllByRole('button', { name: /\d{4}$/ });
  fireEvent.click(row);
  fireEvent.click(row);
  // One step back must land on the first screen, which was opened without params; a second pushed
  // report would leave a route with a `reportId` here.
  act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()).toEqual(
    expect.objectContaining({ name: 'InbodyScreen', params: undefined }),
  );
});
