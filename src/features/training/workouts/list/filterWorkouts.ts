import { sortDate } from '@/localization/sortDate';
import { hasMatch } from '@/localization/textFunctions';
import type { WorkoutFilterSetting } from '@/stores/workout/WorkoutFilterSettingProvider';
import { getWorkoutSource, type Workout } from '@/stores/workout/workout';
import { allows, allowsAny } from '../../shared/filterRules';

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
