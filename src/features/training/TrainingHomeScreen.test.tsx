/*
 * Drives the signed-in app through its real navigation to check two things about the training
 * home: when it asks the server for workouts again, and which of its two pages it shows after a
 * change of club.
 */
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { openRoute } from '@/app/navigation/openRoute';
import { setMainClubId } from '@/app/session';

const lunchBreak = 'Lunch-break express';

test("the workouts follow the member's own changes, and are not asked for at each visit", async () => {
  const { sent } = await openSignedIn(['WorkoutHomeScreen']);
  // Filters `sent` anew at each call, so the count includes requests made since the last one.
  const searches = () => sent.filter((request) => request === 'GET workout?client=true').length;
  await screen.findAllByText(lunchBreak);
  // Taken once the list is on screen, so that the first load is already counted and only later
  // requests can raise the number.
  const before = searches();
  const workoutId = idOf('workout', clubIdOf.harbourLane, 'lunchBreak');
  await act(async () => openRoute('WorkoutDetailScreen', { workoutId }));
  await act(async () => openRoute('WorkoutHomeScreen'));
  expect(searches()).toBe(before);

  // Deleting the workout must cause exactly one more search, whereas the plain visit above caused
  // none.
  await act(async () => openRoute('WorkoutDetailScreen', { workoutId }));
  await press('More', 'Delete the session', 'Delete');
  await waitFor(() => expect(searches()).toBe(before + 1));
  await act(async () => openRoute('homeTab'));
  await waitFor(() => expect(screen.queryAllByText(lunchBreak)).toEqual([]));
});

const queryTitle = () => screen.queryByRole('heading', { name: 'Training', level: 1 });

test('the fixed page has a header, and gives way to the page of a club with a template', async () => {
  await openSignedIn(['WorkoutHomeScreen']);
  await screen.findByRole('button', { name: /^Scan/ });
  expect(queryTitle()).not.toBeNull();

  await act(() => setMainClubId(clubIdOf.halleVapeur));
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Scan/ })).toBeNull());
  await screen.findByRole('tab', { name: 'Training' });
  await act(async () => openRoute('WorkoutHomeScreen'));
  // Waiting for a button of the club's page comes first: the title is also missing while nothing
  // has rendered yet, so the check below would otherwise prove little.
  await screen.findByRole('button', { name: 'Exercises' });
  expect(queryTitle()).toBeNull();
});
