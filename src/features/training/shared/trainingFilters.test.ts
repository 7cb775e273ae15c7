/*
 * Runs the three training filters on small fixed lists and compares the ids that remain, in order.
 * The rows of each table share one list and one favourite id, so a row differs from the others
 * only in its setting. An empty setting shows the order a filter gives by itself: exercises keep
 * theirs, while workouts and packs are sorted by date.
 */
import { expect, test } from 'vitest';
import type { Exercise } from '@/stores/training/exerciseApi';
import type { ExerciseFilterSetting } from '@/stores/training/StoreExerciseProvider';
import type {
  WorkoutFilterSetting,
  WorkoutPackFilterSetting,
} from '@/stores/training/WorkoutFilterSettingProvider';
import type { Workout } from '@/stores/training/workoutApi';
import { filterExercises, filterPacks, filterWorkouts } from './trainingFilters';

/**
 * The entry 'bare' has no type, difficulty, muscle or tag, so it drops out as soon as one of those
 * lists is set.
 */
const exercises: Exercise[] = [
  {
    id: 'press',
    name: 'Développé couché',
    exerciseType: 'strength',
    difficulty: 2,
    muscles: [{ id: 'chest' }, { id: 'triceps' }],
    tags: [{ id: 'Barbell' }],
  },
  {
    id: 'curl',
    name: 'Hammer curl',
    exerciseType: 'strength',
    difficulty: 1,
    muscles: [{ id: 'biceps' }],
    tags: [{ id: 'Dumbbell' }],
  },
  { id: 'bare', name: '', muscles: [], tags: [] },
];

// Text is compared without regard to accents, case or outer spaces. The choices within one list
// are alternatives, but the criteria add up: in the last row 'curl' is the favourite and only
// 'press' trains the chest, so nothing is left.
test.each<[ExerciseFilterSetting, string[]]>([
  [{}, ['press', 'curl', 'bare']],
  [{ exerciseTextField: 'developpe' }, ['press']],
  [{ exerciseTextField: ' CURL ' }, ['curl']],
  [{ exerciseFavorite: true }, ['curl']],
  [{ exerciseTypeList: ['strength', 'cardio'] }, ['press', 'curl']],
  [{ exerciseDifficultyList: [2, 3] }, ['press']],
  [{ exerciseMuscleList: ['triceps', 'calf'] }, ['press']],
  [{ exerciseTagList: ['Dumbbell'] }, ['curl']],
  [{ exerciseFavorite: true, exerciseMuscleList: ['chest'] }, []],
])('%j leaves %j', (setting, ids) => {
  expect(filterExercises(exercises, setting, ['curl']).map(({ id }) => id)).toEqual(ids);
});

/**
 * 'own' has no duration and is filtered as 0. 'sent' has a client but was not created by the user,
 * so it counts neither as 'client' nor as 'club'.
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

// Durations are matched exactly and not as a range: [0, 600] keeps 600 and the missing duration,
// but not 601.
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

/**
 * Pack 'c' has 'yoga' only as a tag, which shows that the text search reads names and not tags.
 */
const packs = [
  {
    id: 'a',
    name: 'YÓGA stretch',
    tags: [],
    difficulty: 0,
    isShared: true,
    updatedAt: '2026-03-01',
  },
  { id: 'b', name: 'Morning Yoga', tags: ['calm'], difficulty: 1, updatedAt: '2026-03-05' },
  { id: 'c', name: 'Race', tags: ['yoga'], difficulty: 3, updatedAt: '2026-03-03' },
].map((pack) => ({ ...pack, weekDuration: 1, activeDayCount: 1, workoutPlan: [] }));

test.each<[WorkoutPackFilterSetting, string[]]>([
  [{}, ['b', 'c', 'a']],
  [{ workoutPackTextField: 'yoga' }, ['b', 'a']],
  [{ workoutPackFavorite: true }, ['c']],
  [{ workoutPackShared: true }, ['a']],
  [{ workoutPackDifficultyList: [1] }, ['b']],
  [{ workoutPackTagsList: ['calm', 'yoga'] }, ['b', 'c']],
])('%j leaves %j', (setting, ids) => {
  expect(filterPacks(packs, setting, ['c']).map(({ id }) => id)).toEqual(ids);
});
