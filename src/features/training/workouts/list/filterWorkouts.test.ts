/*
 * Runs filterWorkouts over three workouts of different origin and compares the ids in order, so
 * the cases check the sorting as well as the filter.
 */
import { expect, test } from 'vitest';
import type { WorkoutFilterSetting } from '@/stores/workout/WorkoutFilterSettingProvider';
import type { Workout } from '@/stores/workout/workout';
import { filterWorkouts } from './filterWorkouts';

/**
 * The first two share a client and differ by createdByUser; the third has no client. The map adds
 * the empty blocks to each.
 */
const workouts: Workout[] = [
  { id: 'own', name: 'Été', clientId: 'c', createdByUser: true, tags: [], createdAt: '2026-01' },
  { id: 'sent', name: 'Legs', clientId: 'c', tags: ['a'], duration: 600, createdAt: '2026-03' },
  {
    id: 'club',
    name: 'Core',
    tags: ['b', 'c'],
    difficulty: 2,
    duration: 601,
    createdAt: '2026-02',
  },
].map((workout) => ({ ...workout, blocks: [] }));

// The only favourite is club. Case and accents don't matter, so ETE finds Été. With 0 and 600 as
// durations, 600 passes and 601 doesn't, while own has no duration, counts as 0 and passes.
test.each<[WorkoutFilterSetting, string[]]>([
  [{}, ['sent', 'club', 'own']],
  [{ workoutTextField: 'ETE' }, ['own']],
  [{ workoutFavorite: true }, ['club']],
  [{ workoutCreationSource: ['client', 'club'] }, ['club', 'own']],
  [{ workoutTagsList: ['a', 'b'] }, ['sent', 'club']],
  [{ workoutTagsList: ['a', 'b'], workoutDifficultyList: [2] }, ['club']],
  [{ workoutDurationList: [0, 600] }, ['sent', 'own']],
])('%j leaves %j', (setting, ids) => {
  expect(filterWorkouts(workouts, setting, ['club']).map(({ id }) => id)).toEqual(ids);
});
