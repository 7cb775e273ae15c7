/*
 * Opens one screen after another in the signed-in app, switches the main club and checks which
 * screens are left in the navigation state. The table pairs each route call with its fate: a
 * screen marked as following has to stay, one marked as closing has to go.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { openSignedIn } from '@test/renderSignedIn';
import { act, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import type { RouteCall } from '@/app/navigation/routes';
import { setMainClubId } from '@/app/session';

type State = { routes: { name: string; state?: State }[] };

/**
 * Flattens the state depth first: each route's name, then the names within its nested navigator.
 * Without a state the list is empty.
 */
const openNames = (state: State | undefined = navigationRef.getRootState()): string[] =>
  state?.routes.flatMap((route) => [route.name, ...(route.state ? openNames(route.state) : [])]) ??
  [];

const id = 'slow';

/** Each screen, and whether it follows the new club or closes with the record of the former one. */
const screens: [RouteCall, 'follows' | 'closes'][] = [
  [['PartnersScreen'], 'follows'],
  [['PartnerDetail', { partnerId: id }], 'closes'],
  [['BlogArticleScreen', { blogArticleId: id }], 'closes'],
  [['BookingWebViewScreen', { url: 'about:blank' }], 'closes'],
  [['PlanningWebviewScreen', { url: 'about:blank' }], 'closes'],
  [['ExerciseDetailScreen', { exerciseId: id }], 'closes'],
  [['WorkoutDetailScreen', { workoutId: id }], 'closes'],
  [['WorkoutPackListScreen'], 'follows'],
  [['WorkoutPackDetailScreen', { workoutPackId: id }], 'closes'],
  [['WorkoutPackSchedulerScreen', { workoutPackId: id }], 'closes'],
  [['AccountClubSelectionScreen'], 'follows'],
];

test('a change of club closes the records of the former club in every tab', async () => {
  // The records stay on their way, so that no screen closes because its own is missing.
  const demo = createClub();
  // A request with the id in its url gets a promise that never settles; the others go to the demo
  // club.
  const club = {
    fetch: (request: Request) =>
      request.url.includes(id) ? new Promise<Response>(() => {}) : demo.fetch(request),
  };
  await openSignedIn(undefined, { club });
  for (const [call] of screens) await act(async () => openRoute(...call));
  // Filtering the table keeps the table's order, so the results compare directly, whatever order
  // the tabs hold the screens in.
  const stillOpen = () => screens.filter(([[name]]) => openNames().includes(name));
  expect(stillOpen()).toEqual(screens);

  await act(() => setMainClubId(clubIdOf.halleVapeur));
  await waitFor(() =>
    expect(stillOpen()).toEqual(screens.filter(([, fate]) => fate === 'follows')),
  );
  // It was opened last, so it had the focus before the change and has to keep it.
  expect(navigationRef.getCurrentRoute()?.name).toBe('AccountClubSelectionScreen');
});
