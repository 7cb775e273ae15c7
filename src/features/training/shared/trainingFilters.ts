/*
 * Narrows lists of exercises, workouts and packs to the entries that meet a filter setting. Each
 * filter joins its criteria with "and", and a criterion that is not set lets every entry pass.
 * Single values go through one list check and collections through another, where one common entry
 * is enough. The results are new arrays, so sorting workouts and packs leaves the caller's list in
 * its order.
 */
import { sortDate } from '@/localization/DateUtils';
import { hasMatch } from '@/localization/textFunctions';
import type { Exercise } from '@/stores/training/exerciseApi';
import type { ExerciseFilterSetting } from '@/stores/training/StoreExerciseProvider';
import type {
  WorkoutFilterSetting,
  WorkoutPackFilterSetting,
} from '@/stores/training/WorkoutFilterSettingProvider';
import { getWorkoutSource, type Workout } from '@/stores/training/workoutApi';
import type { WorkoutPack } from '@/stores/training/workoutPackApi';

/**
 * Muscles and tags of an exercise are records, while the setting holds bare ids, so they are
 * reduced to ids before they are compared.
 */
const idsOf = (records: { id: string }[]) => records.map(({ id }) => id);

/** The exercises that meet every active criterion, in their order. */
export function filterExercises(
  exercises: Exercise[],
  setting: ExerciseFilterSetting,
  favoriteIds: readonly string[],
): Exercise[] {
  // Built once per call, so that the favourite check does not search the whole id list again for
  // each exercise.
  const favorites = new Set(favoriteIds);
  // A missing type or difficulty passes only while its list is not set. A list that is set but
  // empty lets nothing pass, so a cleared choice has to be undefined and not [].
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

/** The workouts that meet every active criterion, the newest first. */
export const filterWorkouts = (
  workouts: Workout[],
  setting: WorkoutFilterSetting,
  favoriteIds: readonly string[],
): Workout[] =>
  workouts
    .filter(
      (workout) =>
        (!setting.workoutTextField || hasMatch(setting.workoutTextField, workout.name)) &&
        (!setting.workoutFavorite || favoriteIds.includes(workout.id)) &&
        allows(setting.workoutCreationSource, getWorkoutSource(workout)) &&
        allowsAny(setting.workoutTagsList, workout.tags) &&
        allows(setting.workoutDifficultyList, workout.difficulty) &&
        allows(setting.workoutDurationList, workout.duration ?? 0),
    )
    .sort((a, b) => sortDate(a.createdAt ?? '', b.createdAt ?? ''));

/** The packs that meet every active criterion, the last updated first. */
export const filterPacks = (
  packs: WorkoutPack[],
  setting: WorkoutPackFilterSetting,
  favoriteIds: readonly string[],
): WorkoutPack[] =>
  packs
    .filter(
      (pack) =>
        (!setting.workoutPackTextField || hasMatch(setting.workoutPackTextField, pack.name)) &&
        (!setting.workoutPackFavorite || favoriteIds.includes(pack.id)) &&
        (!setting.workoutPackShared || pack.isShared) &&
        allows(setting.workoutPackDifficultyList, pack.difficulty) &&
        allowsAny(setting.workoutPackTagsList, pack.tags),
    )
    .sort((a, b) => sortDate(a.updatedAt ?? '', b.updatedAt ?? ''));

/** Whether a value passes a choice list. A list that is not set lets everything pass. */
const allows = <Id>(chosen: Id[] | undefined, id: Id | null | undefined): boolean =>
  !chosen || (id != null && chosen.includes(id));

/**
 * With ['triceps', 'calf'] chosen, an exercise for ['chest', 'triceps'] passes through the shared
 * 'triceps'. An entry without ids fails every list that is set.
 */
const allowsAny = <Id>(chosen: Id[] | undefined, ids: Id[]): boolean =>
  !chosen || ids.some((id) => chosen.includes(id));
