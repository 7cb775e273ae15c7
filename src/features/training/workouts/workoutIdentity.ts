import { mapAnswer, type Pending } from '@/app/loading/pending';
import { readAfterSaves } from '@/app/loading/requestTurns';
import type { Routes } from '@/app/navigation/routes';
import { getWorkout, type Workout } from '@/stores/training/workoutApi';
import { getWorkoutWorkoutPack, type WorkoutPackWorkout } from '@/stores/training/workoutPackApi';
import { getWorkoutReportForWorkout } from '@/stores/training/workoutReportApi';

/** Where a workout is found. Of several forms, the first here wins. */
export type WorkoutIdentity = {
  /** A planned session of one of the member's runs. */
  workoutReportId?: string;
  workoutPackWorkout?: WorkoutPackWorkout;
  workoutId?: string;
};

export type ShownWorkout = Omit<Workout, 'id'> & {
  /** What favourites and reports know the workout by. A planned session may have none. */
  workoutId?: string | null;
  /** A copy that belongs to a run: it cannot be edited, deleted or exported. */
  isPlannedSession: boolean;
};

export type PressedExercise = {
  blockIndex: number;
  exerciseIndex: number;
  blockExerciseId: string;
};

const asShown = (workout: Workout): ShownWorkout => ({
  ...workout,
  workoutId: workout.id,
  isPlannedSession: false,
});

export function loadShownWorkout({
  workoutReportId,
  workoutPackWorkout,
  workoutId,
}: WorkoutIdentity): Pending<ShownWorkout> {
  if (workoutReportId) {
    return mapAnswer(getWorkoutReportForWorkout(workoutReportId), (report) => ({
      ...report,
      isPlannedSession: true,
    }));
  }
  if (workoutPackWorkout) {
    const { workoutPackId, weekIndex, workoutIndex } = workoutPackWorkout;
    return mapAnswer(getWorkoutWorkoutPack(workoutPackId, weekIndex, workoutIndex), asShown);
  }
  // The editor may just have been left in the middle of a save.
  if (workoutId) return readAfterSaves(workoutId, (id) => mapAnswer(getWorkout(id), asShown));
  return Promise.reject(new Error('No workout was named'));
}

/** The identity alone, out of a route's parameters: what the live workout is started with. */
export const pickIdentity = ({
  workoutReportId,
  workoutPackWorkout,
  workoutId,
}: WorkoutIdentity): WorkoutIdentity => ({
  ...(workoutReportId && { workoutReportId }),
  ...(workoutPackWorkout && { workoutPackWorkout }),
  ...(workoutId && { workoutId }),
});

export function getExerciseIdentity(
  { workoutReportId, workoutPackWorkout, workoutId = '' }: WorkoutIdentity,
  { blockExerciseId, ...position }: PressedExercise,
): Routes['ExerciseDetailScreen'] {
  if (workoutReportId) return { workoutReportExercise: { workoutReportId, blockExerciseId } };
  if (workoutPackWorkout) return { workoutPackExercise: { ...workoutPackWorkout, ...position } };
  return { workoutExercise: { workoutId, ...position } };
}
