/*
 * Runs the editor in a browser against the demo club and checks what ends up on the server, not
 * just what is on screen. The club sits behind a network whose `decide` function can be swapped
 * during a test to lose or answer requests. `edit` opens the editor and returns helpers that read
 * the workout back from the server. Saves run in the background, so the outcomes are mostly
 * polled.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { idOf } from '@demo/kit/ids';
import { expectToast } from '@test/expectToast';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { navigationRef, openRoute } from '@/app/navigation/openRoute';
import { getWorkout, patchWorkout } from '@/stores/training/workoutApi';

/**
 * The same id the demo data derives for this workout, which starts with two blocks.
 */
const lunchBreak = idOf('workout', clubIdOf.harbourLane, 'lunchBreak');

/**
 * Empty before the navigation is ready, so callers can poll it.
 */
const rootRoutes = () => navigationRef.getRootState()?.routes ?? [];
const field = (name: RegExp) => screen.findByRole<HTMLInputElement>('textbox', { name });

/**
 * Opens an existing workout, or a new one for null, and waits until its first block is on screen.
 */
async function edit(id: string | null) {
  const network = unsteadyNetwork(createClub());
  await openSignedIn(['WorkoutEditorScreen', { workoutId: id }], { club: network });
  // Has to come before the params are read: for a new workout the editor puts the id into the
  // route only after the creation was answered.
  await screen.findByRole('button', { name: /^1 on/ });
  // Index 1 is the editor, which lies on the root stack above the first route.
  const { workoutId } = rootRoutes()[1].params as { workoutId: string };
  // Request functions return a tuple whose first entry is the promise of the answer.
  const onServer = () => getWorkout(workoutId)[0];
  // Reduces each block to lines such as "3 Goblet squat": the number of series, then the exercise.
  const outline = async () =>
    (await onServer()).blocks.map(({ exercises }) =>
      exercises.map(({ name, seriesFormats }) => `${seriesFormats.length} ${name}`),
    );
  return { network, onServer, outline };
}

test('a new workout gets exercises, series and a superset, whose tab opens', async () => {
  const { onServer, outline } = await edit(null);
  // "Add 1" brings one series and "Add a series" a second, hence "2 Back squat" below.
  await press('Add an exercise', /^Back squat/, 'Add 1', 'Add a series');
  await press('Add an exercise', /^Bench press/, 'Create a superset', 'Confirm');
  await expect.poll(outline).toEqual([['2 Back squat'], ['2 Bench press']]);
  const [, superset] = (await onServer()).blocks;
  // A tab's route is named after its block's id, so the route name shows which block is open.
  await expect.poll(() => navigationRef.getCurrentRoute()?.name).toBe(superset.id);
  // The repetition of a superset sets the number of series of its exercise: 2 becomes 4.
  await press('Edit superset repetition', '4', 'Confirm');
  await expect.poll(outline).toEqual([['2 Back squat'], ['4 Bench press']]);
});

test('a new workout whose response was lost opens all the same', async () => {
  const network = unsteadyNetwork(createClub());
  // Set before the screen opens, since opening is what sends the creation. The ending matches that
  // request alone and not those for one workout, whose address goes on with an id.
  network.decide = ({ method, url }) =>
    method === 'POST' && url.endsWith('/workout') ? 'unanswered' : 'answered';
  await openSignedIn(['WorkoutEditorScreen', { workoutId: null }], { club: network });
  await screen.findByText(/^My session on/);
});

test('the block on screen is deleted, then a series of the one that takes its place', async () => {
  const { outline } = await edit(lunchBreak);
  // Moves to the second block first, so the deleted block is the one on screen.
  await press('Continue', /^2 on 2/, 'Actions, Finisher', 'Delete block');
  await expect.poll(outline).toEqual([['3 Goblet squat', '3 Dumbbell bench press']]);
  await userEvent.keyboard('{Escape}');
  await press('Actions, Goblet squat', 'Delete series', /Series 1/, 'Delete');
  // Only the first exercise loses a series, from 3 to 2.
  await expect.poll(outline).toEqual([['2 Goblet squat', '3 Dumbbell bench press']]);
});

test('"Finish" stays when the save fails, and keeps what was typed', async () => {
  const { network, onServer } = await edit(lunchBreak);
  await press('Continue', 'Finish');
  // An empty name must block the confirmation.
  await userEvent.fill(await field(/Workout Name/), '');
  expect(screen.getByRole('button', { name: 'Confirm' }).ariaDisabled).toBe('true');
  await userEvent.fill(await field(/Workout Name/), 'Noon');
  // The letter is dropped and the leading zero vanishes: 125 minutes, stored as 7500 seconds.
  await userEvent.fill(await field(/duration/), '01a25');
  // Above the limit, so 10,000 is stored.
  await userEvent.fill(await field(/Calories/), '20000');
  network.decide = () => 'lost';
  await press('Expert', 'Confirm');
  await expectToast('Save failed');

  network.decide = () => 'answered';
  await press('Finish');
  // The sheet was opened anew, so this value comes from the held workout, which kept the input
  // although the save failed.
  expect((await field(/duration/)).value).toBe('125');
  await press('Confirm');
  // One root route is left: the editor has closed.
  await waitFor(() => expect(rootRoutes()).toHaveLength(1));
  expect(await onServer()).toMatchObject({
    name: 'Noon',
    difficulty: 3,
    duration: 7500,
    calories: 10_000,
  });
});

test('an unsaved change is flagged until it is saved, at the latest on leaving', async () => {
  const { network, outline } = await edit(lunchBreak);
  // Switched after opening, because loading the workout needs the network as well.
  network.decide = () => 'lost';
  await press('Add a series');
  await screen.findByText('Changes not saved');
  network.decide = () => 'answered';
  await press('Exit workout editing');
  // Nothing is pressed to retry: leaving alone triggers the save, which ends after the screen has
  // gone. The squat had 3 series before.
  await waitFor(async () => expect((await outline())[0][0]).toBe('4 Goblet squat'));
});

test.each([
  ['a tab each', [1, 2], '1 on 2'],
  ['one tab if they share it', [7, 7], '1 on 1'],
])('blocks with a number for an id have %s', async (_, ids, place) => {
  // Wraps the club's `fetch` and replaces the block ids in answers about this workout; other
  // answers pass through untouched.
  const club = createClub();
  const number = async (request: Request) => {
    const response = await club.fetch(request);
    if (!request.url.includes(`/workout/${lunchBreak}`)) return response;
    const workout = await response.json();
    const blocks = workout.blocks.map((block: object, index: number) => ({
      ...block,
      id: ids[index],
    }));
    // A body can be read only once, so a new response is built from the parsed one.
    return Response.json({ ...workout, blocks });
  };
  await openSignedIn(['WorkoutEditorScreen', { workoutId: lunchBreak }], {
    club: { fetch: number },
  });
  await screen.findByText(place);
});

test('a block that is repeated once shows its exercises', async () => {
  const { onServer } = await edit(lunchBreak);
  await press('Exit workout editing');
  const [, superset] = (await onServer()).blocks;
  // Leaves the superset as the only block, with one repetition, before the editor is opened again.
  await patchWorkout(lunchBreak, { blocks: [{ ...superset, supersetRepetition: 1 }] })[0];
  await act(async () => openRoute('WorkoutEditorScreen', { workoutId: lunchBreak }));
  await screen.findByRole('button', { name: /^1 on 1/ });
  // `getByRole` throws when nothing matches, so this line is the assertion.
  screen.getByRole('heading', { name: 'Plank' });
});

test('values, a note and a name are saved, and an emptied name is kept', async () => {
  const { onServer } = await edit(null);
  // The dot in the pattern accepts whichever space stands between number and unit.
  await press('Add an exercise', /^Back squat/, 'Add 1', /^Back squat 1, 1.kg/);
  await userEvent.fill(await screen.findByLabelText('Load, kg'), '40');
  await press('Confirm', 'Actions, Back squat', 'Add a note');
  await userEvent.fill(await field(/Back squat/), 'Slowly');
  await press('Validate', /^1 on 1/, 'Actions, Exercises', 'Rename the block');
  await userEvent.fill(await field(/Rename/), 'Legs');
  await press('Validate');
  // The new name shows at once, but its row ignores presses until the save has ended.
  await screen.findByRole('button', { name: 'Actions, Legs' });
  // Pressing earlier would be ignored, and the next step would wait for a sheet that does not
  // open.
  await waitFor(() => expect(document.querySelector('[aria-busy="true"]')).toBeNull());
  await press('Actions, Legs', 'Rename the block');
  await userEvent.fill(await field(/Rename/), '');
  await press('Validate', 'Add a block');
  // The first block is still "Legs" after its field was emptied, and the added block gets a name
  // with a number.
  await expect
    .poll(async () => (await onServer()).blocks)
    .toMatchObject([
      { name: 'Legs', exercises: [{ formatComment: 'Slowly', seriesFormats: [{ load: 40 }] }] },
      { name: 'Exercises2' },
    ]);
});
