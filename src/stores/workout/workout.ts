import { asList } from '@/app/http/checkedQueries';
import type { ExerciseContent } from '@/stores/exercise/exerciseApi';
import type { SeriesFormat } from '@/stores/reference/trainingData';

/** An exercise placed in a block. */
export type BlockExercise = ExerciseContent & {
  /** Of this place in the block, not of the exercise. */
  id: string;
  exerciseId: string;
  /** In a superset, one for each loop. */
  seriesFormats: SeriesFormat[];
};

export type WorkoutBlock = {
  id: string;
  name: string;
  exercises: BlockExercise[];
  /** Seconds of rest after each exercise; in a superset, after each loop. */
  exerciseRecoveryTime?: number | null;
  /** The number of loops, see `isSuperset`. */
  supersetRepetition?: number | null;
};

export type Workout = {
  id: string;
  name: string;
  info?: string | null;
  pictureFileName?: string | null;
  videoLink?: string | null;
  /** In seconds. */
  duration?: number | null;
  calories?: number | null;
  /** 1 to 3. */
  difficulty?: number | null;
  tags: string[];
  blocks: WorkoutBlock[];
  clubId?: string | null;
  /** Only on the member's own workouts, which they may edit and delete. */
  athleteId?: string | null;
  /** On the member's own workouts and on those sent to them. */
  clientId?: string | null;
  createdByUser?: boolean | null;
  createdAt?: string | null;
  /** The address of a document that the club has attached. */
  pdf?: string | null;
  /** "premiumUser" marks a premium workout. */
  visibilityTag?: string | null;
};

export type WorkoutSource = 'sent' | 'client' | 'club';

/** Sent by a coach, made by the member, or offered to the whole club. */
export function getWorkoutSource({ clientId, createdByUser }: Workout): WorkoutSource {
  if (!clientId) return 'club';
  return createdByUser ? 'client' : 'sent';
}

/** Fills in the names and lists that the type promises and the server may leave out. */
export const completeWorkout = <Sent extends Workout>(workout: Sent): Sent => ({
  ...workout,
  name: workout.name ?? '',
  tags: asList(workout.tags),
  blocks: asList(workout.blocks).map((block) => ({
    ...block,
    name: block.name ?? '',
    exercises: asList(block.exercises).map((exercise) => ({
      ...exercise,
      seriesFormats: asList(exercise.seriesFormats),
    })),
  })),
});
