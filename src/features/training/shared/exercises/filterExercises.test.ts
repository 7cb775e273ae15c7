/*
 * Checks filterExercises with a table of settings and the ids each should leave, always with curl
 * as the sole favourite.
 */
import { expect, test } from 'vitest';
import type { ExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import { filterExercises } from './filterExercises';

/**
 * The bare record has no type, difficulty, muscles or tags, so it shows that missing data fails a
 * list criterion yet passes when no criterion is set.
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

// The text rows cover accents, capitals and outer spaces. The last row combines two criteria that
// different exercises meet, so nothing is left.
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
