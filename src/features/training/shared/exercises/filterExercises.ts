/*
 * Filters exercises by joining the criteria with "and", while one matching entry is enough within
 * a list. Muscles chest and calf with type strength keep a strength exercise that works the chest
 * alone. An unset criterion is skipped.
 */
import { hasMatch } from '@/localization/textFunctions';
import type { ExerciseFilterSetting } from '@/stores/exercise/ExerciseFilterSettingProvider';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import { allows, allowsAny } from '../filterRules';

const idsOf = (records: { id: string }[]) => records.map(({ id }) => id);

/** The exercises that meet every active criterion, in their order. */
export function filterExercises(
  exercises: Exercise[],
  setting: ExerciseFilterSetting,
  favoriteIds: readonly string[],
): Exercise[] {
  // Built once per call, so the filter does not search the favourites array for each exercise.
  const favorites = new Set(favoriteIds);
  return exercises.filter(
    ({ id, name, exerciseType, difficulty, muscles, tags }) =>
      (!setting.exerciseTextField || hasMatch(setting.exerciseTextField, name)) &&
      (!setting.exerciseFavorite || favorites.has(id)) &&
      allows(setting.exerciseTypeList, exerciseType) &&
      allows(setting.exerciseDifficultyList, difficulty) &&
      allowsAny(setting.exerciseMuscleList, idsOf(muscles)) &&
      allowsAny(setting.exerciseTagList, idsOf(tags)),
  );
}
