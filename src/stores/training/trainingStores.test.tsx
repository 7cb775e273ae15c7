/*
 * Mounts the training stores' hooks in a signed-in session with a demo club and checks what they
 * report after a reload, a failed or lost response and a change of club. Each test replaces the
 * responses it cares about, renders a probe around one or more hooks, then acts on the latest
 * value and expects the next one. Loaded lists arrive later than the render, so they are awaited.
 */
import { createClub } from '@demo/club';
import { clubIdOf } from '@demo/data/clubs';
import { refusal, withResponses } from '@test/connectTo';
import { renderSignedIn } from '@test/renderSignedIn';
import type { Visit } from '@test/signIn';
import { unsteadyNetwork } from '@test/unsteadyNetwork';
import { act, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { expect, test, vi } from 'vitest';
import { setMainClubId } from '@/app/session';
import { useStoreFavoriteCourse } from '@/stores/seance/StoreFavoriteCourseProvider';
import { useContextExerciseFilterSetting, useExercises } from './StoreExerciseProvider';
import { useStoreFavoriteTraining } from './StoreFavoriteTrainingProvider';
import {
  useContextWorkoutFilter,
  useContextWorkoutPackFilter,
} from './WorkoutFilterSettingProvider';

/**
 * The probe hands each new value of the hook to a mock, and `now` reads the latest call, so call
 * it again after a step that changes the store.
 */
async function renderHookSignedIn<Value>(useValue: () => Value, visit?: Visit) {
  const report = vi.fn<(value: Value) => void>();
  function Probe() {
    const value = useValue();
    useEffect(() => void report(value));
    return null;
  }
  const { sent } = await renderSignedIn(<Probe />, visit);
  // Until the first report there is no last call, and the cast in `now` would hide an undefined
  // value.
  await waitFor(() => expect(report).toHaveBeenCalled());
  return { sent, now: () => report.mock.lastCall?.[0] as Value };
}

const names = (list: readonly { name: string }[] = []) => list.map(({ name }) => name);

test('the library is sorted, is not asked for again by a pull, and follows the club', async () => {
  // Plain code unit order would put 'Fente' before 'écarté' (F is 70, é is 233) and an empty name
  // first. The expected order is alphabetical despite case and accent, with the nameless entry
  // last.
  const library = [{ id: '1' }, { id: '2', name: 'Fente' }, { id: '3', name: 'écarté' }];
  const club = withResponses(createClub(), {
    [`GET exercise?club=${clubIdOf.harbourLane}`]: () => Response.json(library),
  });
  const { now, sent } = await renderHookSignedIn(useExercises, { club });
  await waitFor(() => expect(names(now().value)).toEqual(['écarté', 'Fente', '']));
  await act(async () => now().reload());
  expect(sent.filter((line) => line.startsWith('GET exercise?'))).toHaveLength(1);

  await act(() => setMainClubId(clubIdOf.halleVapeur));
  await waitFor(() => expect(names(now().value)).toContain('Tractions'));
});

test('listeners get each change of the favourites, also when the reload fails', async () => {
  const demo = createClub();
  let isDown = false;
  const club = withResponses(demo, {
    'GET favorite/training': (request) => (isDown ? refusal(503) : demo.fetch(request)),
  });
  const { now, sent } = await renderHookSignedIn(useStoreFavoriteTraining, { club });
  expect(sent).not.toContain('GET favorite/training');
  const listener = vi.fn();
  // Nothing has asked for the list so far, and no other call precedes the wait: subscribing must
  // be enough to load it.
  now().addStoreFavoriteTrainingListener(listener);
  await waitFor(() => expect(listener).toHaveBeenCalled());
  const [first, ...others] = listener.mock.lastCall?.[0].workout ?? [];

  await now().deleteFavoriteTraining('workout', first)[0];
  expect(await now().isElementIsFavorite('workout', first)[0]).toBe(false);
  isDown = true;
  const changed = await now().createFavoriteTraining('workout', first)[0];
  // With the reload refused, the list has to follow from the known one: [a, b, c] without a is [b,
  // c], and adding a again gives [b, c, a].
  expect(changed?.workout).toEqual([...others, first]);
  expect(listener).toHaveBeenLastCalledWith(changed);
});

test('a favourite is what the club has stored, although the responses were lost', async () => {
  const network = unsteadyNetwork(createClub());
  const useStores = () => ({
    trainings: useStoreFavoriteTraining(),
    courses: useStoreFavoriteCourse(),
  });
  const { now } = await renderHookSignedIn(useStores, { club: network });
  // Set after the render, so that signing in is not affected. From here a write gets no response,
  // and its outcome shows only when the list is read again.
  network.decide = ({ method }) => (method === 'GET' ? 'answered' : 'unanswered');
  const { trainings, courses } = now();
  const [workout] = (await trainings.getStoreFavoriteTraining()[0]).workout;
  const [course] = await courses.slot.read()[0];
  const removed = await trainings.deleteFavoriteTraining('workout', workout)[0];
  expect(removed?.workout).not.toContain(workout);
  const added = await trainings.createFavoriteTraining('workout', workout)[0];
  expect(added?.workout).toContain(workout);
  expect(await courses.deleteFavoriteCourse(course)[0]).not.toContain(course);
  expect(await courses.createFavoriteCourse(course)[0]).toContain(course);
});

function useTrainingFilters() {
  return {
    exercises: useContextExerciseFilterSetting(),
    workouts: useContextWorkoutFilter(),
    packs: useContextWorkoutPackFilter(),
  };
}

test('a change of club drops the choices at once, and the exercise filters with them', async () => {
  const demo = createClub();
  const { promise: opened, resolve: open } = Promise.withResolvers<void>();
  const club = withResponses(demo, {
    'GET tag/': async (request) => {
      // Holds back the second club's tags until `open` is called, so that the state between the
      // change and the response can be checked.
      if (request.url.includes(clubIdOf.halleVapeur)) await opened;
      return demo.fetch(request);
    },
  });
  const { now } = await renderHookSignedIn(useTrainingFilters, { club });
  const firstTags = () => [
    now().exercises.dataLists.exerciseTagList[0]?.name,
    now().workouts.dataLists.workoutTagsList[1]?.name,
    now().packs.dataLists.workoutPackTagsList[1]?.name,
  ];
  await waitFor(() => expect(firstTags()).toEqual(['Barbell', 'Full body', 'Full body']));
  act(() => {
    now().exercises.setExerciseFilterSettingValue('exerciseTextField', 'row');
    now().workouts.setWorkoutFilterSettingValue('workoutDifficultyList', [1]);
    now().workouts.setWorkoutFilterSettingValue('workoutCreationSource', [
      'sent',
      'client',
      'club',
    ]);
  });
  expect(now().exercises.filterExerciseSetting).toEqual({ exerciseTextField: 'row' });

  await act(() => setMainClubId(clubIdOf.halleVapeur));
  // The new tags are still held back, so undefined means that the old club's tags are already
  // gone.
  expect(firstTags()).toEqual([undefined, undefined, undefined]);
  expect(now().exercises.filterExerciseSetting).toEqual({});
  // The difficulty outlasts the change of club; the creation source, set to all three kinds above,
  // is absent.
  expect(now().workouts.filterWorkoutSetting).toEqual({ workoutDifficultyList: [1] });
  open();
  await waitFor(() => expect(firstTags()).toEqual(['Au sol', 'Cardio', 'Corps entier']));
});

test('each duration is offered once, in the order in which it is met', async () => {
  // Gives a function because each request needs a fresh `Response`, whose body can be read only
  // once.
  const lasting =
    (...durations: (number | null)[]) =>
    () =>
      Response.json(durations.map((duration, id) => ({ id: String(id), duration })));
  const club = withResponses(createClub(), {
    'GET workout?client=true&createdByUser=false': lasting(1800),
    'GET workout?client=true&createdByUser=true': lasting(null, 1790),
    'GET workout?clubs': lasting(60, 1800),
  });
  const { now } = await renderHookSignedIn(useContextWorkoutFilter, { club });
  // The second 1800 adds nothing, and null counts as 0. 1790 stays apart from 1800 because the
  // seconds are compared, although 29.8 minutes also rounds to 30.
  await waitFor(() =>
    expect(now().dataLists.workoutDurationList).toEqual([
      { id: 1800, name: '30 minutes' },
      { id: 0, name: '0 minute' },
      { id: 1790, name: '30 minutes' },
      { id: 60, name: '1 minute' },
    ]),
  );
});
