/*
 * Opens the exercise list in a demo club with a library of three exercises, one for each of three
 * muscles, and checks which rows remain. The tests cover the muscles given by the route, the
 * muscle picker, the club's colour, and what shows while favourites or exercises load or fail.
 * Because each exercise has a muscle of its own, the visible names tell which filter is in force.
 */
import { createClub } from '@demo/club';
import { refusal, withResponses } from '@test/connectTo';
import { press } from '@test/press';
import { openSignedIn } from '@test/renderSignedIn';
import { act, screen, waitFor, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { openRoute } from '@/app/navigation/openRoute';
import { muscleIdOf } from '@/stores/reference/exerciseIds';
import { computeNVLPalette } from '@/ui/theme/nvlPalette';

const exercise = (name: string, muscle: string) => ({ id: name, name, muscles: [{ id: muscle }] });
const library = [
  exercise('Curl', muscleIdOf.biceps),
  exercise('Crunch', muscleIdOf.abs),
  exercise('Lunge', muscleIdOf.glutes),
];

/**
 * Responses given by a test come last, so they can replace the library's own answer with a
 * refusal.
 */
const clubWith = (responses: Parameters<typeof withResponses>[1] = {}) =>
  withResponses(createClub(), { 'GET exercise?': () => Response.json(library), ...responses });

/**
 * Compares in the order of the library, not of the screen, so the names must be passed in library
 * order. An empty list asserts that none of the three shows.
 */
const expectRows = (names: string[]) =>
  waitFor(() => {
    const shown = library.filter(({ name }) => screen.queryByRole('button', { name }));
    expect(shown.map(({ name }) => name)).toEqual(names);
  });

test('the route presets the muscles, and the next opening without any clears them', async () => {
  await openSignedIn(['ExerciseListScreen', { muscleIds: [muscleIdOf.abs] }], { club: clubWith() });
  await expectRows(['Crunch']);
  await screen.findByText('1 result');

  await act(async () => openRoute('WorkoutHomeScreen'));
  await act(async () => openRoute('ExerciseListScreen'));
  await expectRows(['Curl', 'Crunch', 'Lunge']);
});

// Abs is preset and Biceps is added, which makes two ticks. Selecting the group brings them to 6,
// and pressing again clears its five muscles, Abs included, so only Biceps is left and Curl shows
// after Escape.
test('the muscle picker keeps its changes however it is closed, and Reset clears them', async () => {
  await openSignedIn(['ExerciseListScreen', { muscleIds: [muscleIdOf.abs] }], { club: clubWith() });
  await expectRows(['Crunch']);
  await press('Muscle');
  const picker = within(await screen.findByRole('dialog'));
  const countTicks = () => picker.getAllByRole('checkbox', { checked: true }).length;

  await userEvent.click(picker.getByRole('checkbox', { name: 'Biceps' }));
  await press('Select all, Abs & Back');
  expect(countTicks()).toBe(6);
  await press('Select all, Abs & Back');
  expect(countTicks()).toBe(1);
  await userEvent.keyboard('{Escape}');
  await expectRows(['Curl']);

  await press('Muscle');
  const reopened = within(await screen.findByRole('dialog'));
  await userEvent.click(reopened.getByRole('button', { name: 'Reset' }));
  await expectRows(['Curl', 'Crunch', 'Lunge']);
});

test('the muscles of the picker wear the club’s main colour', async () => {
  const themeColor = '#be123c';
  const club = clubWith({ 'GET club/customView': () => Response.json([{ themeColor }]) });
  await openSignedIn(['ExerciseListScreen'], { club });
  await press('Muscle');
  const biceps = await screen.findByRole('checkbox', { name: 'Biceps' });
  // The expected fill is computed from the club's colour, so the test holds no shade of its own.
  const { c1 } = computeNVLPalette('light', themeColor);
  expect(biceps.querySelector('svg')).toHaveAttribute('fill', c1.alt);
});

test('the list waits for the favourites, and takes those that fail as none', async () => {
  const favorites = Promise.withResolvers<Response>();
  // A response body can be read only once, so each request gets a clone of the same answer.
  const club = clubWith({ 'GET favorite/training': async () => (await favorites.promise).clone() });
  const { sent } = await openSignedIn(['ExerciseListScreen'], { club });
  await waitFor(() => expect(sent).toContain('GET favorite/training'));
  await screen.findByRole('progressbar');
  await expectRows([]);

  // The refusal ends the wait and the full list shows. Filtering by favourites must then report
  // the failed load instead of claiming that there are no exercises.
  favorites.resolve(refusal(403));
  await expectRows(['Curl', 'Crunch', 'Lunge']);
  await userEvent.click(screen.getByRole('checkbox', { name: 'Favorite' }));
  await screen.findByText('This could not be loaded');
  expect(screen.queryByText('No exercises available')).toBeNull();
});

// The empty text may appear only after a load that worked. The favourite filter is still on after
// the retry, so the list is empty until the filters are reset.
test('a failed load says so, also when the filters change, and can be tried again', async () => {
  let isRefused = true;
  const club = clubWith({
    'GET exercise?': () => (isRefused ? refusal(403) : Response.json(library)),
  });
  await openSignedIn(['ExerciseListScreen'], { club });
  await screen.findByRole('button', { name: 'Try again' });
  await userEvent.click(screen.getByRole('checkbox', { name: 'Favorite' }));
  await screen.findByText(/^0 result/);
  expect(screen.queryByText('No exercises available')).toBeNull();

  isRefused = false;
  await press('Try again');
  await screen.findByText('No exercises available');
  await press('Reset my filters');
  await expectRows(['Curl', 'Crunch', 'Lunge']);
});
