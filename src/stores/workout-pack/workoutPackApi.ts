import { apiPath } from '@/app/http/apiPath';
import { asList, queryList, queryRecord, withId } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';
import { getBlockExerciseAt } from '@/stores/workout/blocks';
import { type BlockExercise, completeWorkout, type Workout } from '@/stores/workout/workout';

/** A workout in a slot of a pack. `id` is the slot's. */
export type PlanWorkout = Workout & { workoutId: string };

export type WeekPlan = {
  id: string;
  description?: string | null;
  /** One slot for each training day. Null is a rest. */
  workouts: (PlanWorkout | null)[];
};

/** A club's programme over several weeks. */
export type WorkoutPack = {
  id: string;
  name: string;
  description?: string | null;
  pictureFileName?: string | null;
  isPremium?: boolean | null;
  /** A coach has shared it with the member. */
  isShared?: boolean | null;
  /** 1 to 3, or 0 when it is not set. */
  difficulty?: number | null;
  tags: string[];
  weekDuration: number;
  /** Training days in a week. */
  activeDayCount: number;
  updatedAt?: string | null;
  /** May be empty in a list of packs. */
  workoutPlan: WeekPlan[];
};

/** The address of a planned workout by its position, counted from 0. */
export type WorkoutPackWorkout = { workoutPackId: string; weekIndex: number; workoutIndex: number };

const completePack = (pack: WorkoutPack): WorkoutPack => ({
  ...pack,
  name: pack.name ?? '',
  tags: asList(pack.tags),
  weekDuration: pack.weekDuration ?? 0,
  activeDayCount: pack.activeDayCount ?? 0,
  workoutPlan: asList(pack.workoutPlan).map((week) => ({
    ...week,
    workouts: Array.isArray(week.workouts)
      ? week.workouts.map((slot) => (slot ? completeWorkout(slot) : null))
      : [],
  })),
});

export const getWorkoutPackSearch = (
  clubId: string,
  avoidCache = false,
): RequestPair<WorkoutPack[]> =>
  mapAnswer(
    queryList<WorkoutPack>(apiPath('workoutPack', { clubId }), {}, { ...withId, avoidCache }),
    (packs) => packs.map(completePack),
  );

export const getWorkoutPack = (workoutPackId: string): RequestPair<WorkoutPack> =>
  mapAnswer(
    queryRecord<WorkoutPack>(apiPath('workoutPack', workoutPackId, {}), {}, withId),
    completePack,
  );

/** The workout of a slot under the workout's own id, by which favourites and reports know it. */
export const getWorkoutWorkoutPack = (
  workoutPackId: string,
  weekIndex: number,
  workoutIndex: number,
): RequestPair<PlanWorkout> =>
  mapAnswer(getWorkoutPack(workoutPackId), ({ workoutPlan }) => {
    const week = workoutPlan[weekIndex];
    if (!week) throw new Error('Invalid week index');
    const slot = week.workouts[workoutIndex];
    if (!slot) throw new Error('Invalid workout index');
    return { ...slot, id: slot.workoutId };
  });

export const getExerciseWorkoutPack = (
  workoutPackId: string,
  weekIndex: number,
  workoutIndex: number,
  blockIndex: number,
  exerciseIndex: number,
): RequestPair<BlockExercise> =>
  mapAnswer(getWorkoutWorkoutPack(workoutPackId, weekIndex, workoutIndex), (workout) =>
    getBlockExerciseAt(workout, blockIndex, exerciseIndex),
  );
