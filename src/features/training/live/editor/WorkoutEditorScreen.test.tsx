/*
 * Drives the workout editor in a browser against a demo club whose network can be told to lose
 * requests. Each test opens the editor through `edit`, presses buttons by their accessible names,
 * and compares what the server holds with what was done. Saves run on after a press, so server
 * checks that follow one mostly poll or wait.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { getWorkout, patchWorkout } from '@/stores/workout/workoutApi';

const lunchBreak = idOf('workout', clubIdOf.harbourLane, 'lunchBreak');

const rootRoutes = () => navigationRef.getRootState()?.routes ?? [];
const field = (name: RegExp) => screen.findByRole<HTMLInputElement>('textbox', { name });

/**
 * Opens the editor on a workout, or on a new one for null, and waits for the first block's tab.
 * The id is read from the route after that wait, since a new workout has none to pass in.
 */
async function edit(id: string | null) {
  const network = unsteadyNetwork(createClub());
  await openSignedIn(['WorkoutEditorScreen', { workoutId: id }], { club: network });
  await screen.findByRole('button', { name: /^1 on/ });
  const { workoutId } = rootRoutes()[1].params as { workoutId: string };
  const onServer = () => getWorkout(workoutId)[0];
  // Gives one list for each block, with entries such as "2 Back squat": the series count, then the
  // name.
  const outline = async () =>
    (await onServer()).blocks.map(({ exercises }) =>
      exercises.map(({ name, seriesFormats }) => `${seriesFormats.length} ${name}`),
    );
  return { network, onServer, outline };
}

test('a new workout gets exercises, series and a superset, whose tab opens', async () => {
  const { outline } = await edit(null);
  await press('Add an exercise', /^Back squat/, 'Add 1', 'Add a series');
  await press('Add an exercise', /^Bench press/, 'Create a superset', 'Confirm');
  await screen.findByRole('button', { name: /^2 on 2/ });
  // Setting the repetition to 4 must also bring the exercise to 4 series, which the next check
  // reads from the server.
  await press('Edit superset repetition', '4', 'Confirm');
  await expect.poll(outline).toEqual([['2 Back squat'], ['4 Bench press']]);

  await press(/^2 on 2/, 'Actions, Superset2', 'Delete block');
  await expect.poll(outline).toEqual([['2 Back squat']]);
  await userEvent.keyboard('{Escape}');
  await press('Actions, Back squat', 'Delete series', /Series 1/, 'Delete');
  await expect.poll(outline).toEqual([['1 Back squat']]);
});

test('"Finish" stays when the save fails, and keeps what was typed', async () => {
  const { network, onServer } = await edit(lunchBreak);
  await press('Continue', 'Finish');
  await userEvent.fill(await field(/Workout Name/), '');
  expect(screen.getByRole('button', { name: 'Confirm' }).ariaDisabled).toBe('true');
  await userEvent.fill(await field(/Workout Name/), 'Noon');
  await userEvent.fill(await field(/duration/), '01a25');
  await userEvent.fill(await field(/Calories/), '20000');
  // The loss starts after the form is filled, so it is the save on Confirm that fails.
  network.decide = () => 'lost';
  await press('Expert', 'Confirm');
  await screen.findByText('Save failed');

  network.decide = () => 'answered';
  await press('Finish');
  // The reopened form must show the typed 125, which shows that the failed save did not discard
  // the local change.
  expect((await field(/duration/)).value).toBe('125');
  await press('Confirm');
  await waitFor(() => expect(rootRoutes()).toHaveLength(1));
  // 125 minutes arrive as 7500 seconds, and the typed 20000 calories arrive capped at 10000.
  expect(await onServer()).toMatchObject({
    name: 'Noon',
    difficulty: 3,
    duration: 7500,
    calories: 10_000,
  });
});

test('an unsaved change is flagged until it is saved, at the latest on leaving', async () => {
  const { network, outline } = await edit(lunchBreak);
  network.decide = () => 'lost';
  await press('Add a series');
  await screen.findByText('Changes not saved');
  network.decide = () => 'answered';
  // No retry is pressed: leaving the screen has to send the lost series by itself.
  await press('Exit workout editing');
  await waitFor(async () => expect((await outline())[0][0]).toBe('4 Goblet squat'));
});

test('a block that is repeated once shows its exercises', async () => {
  const { onServer } = await edit(lunchBreak);
  await press('Exit workout editing');
  const [, superset] = (await onServer()).blocks;
  // The second block becomes the workout's sole block, hence "1 on 1" below. The patch follows
  // leaving, so the editor opened next has to pick it up.
  await patchWorkout(lunchBreak, { blocks: [{ ...superset, supersetRepetition: 1 }] })[0];
  await act(async () => openRoute('WorkoutEditorScreen', { workoutId: lunchBreak }));
  await screen.findByRole('button', { name: /^1 on 1/ });
  screen.getByRole('heading', { name: 'Plank' });
});
