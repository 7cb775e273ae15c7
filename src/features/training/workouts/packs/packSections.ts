import type { PlanWorkout, WeekPlan } from '@/stores/workout-pack/workoutPackApi';

export type PlanSlot = PlanWorkout & { weekIndex: number; workoutIndex: number };

export type PackSection = {
  id: string;
  index: number;
  description?: string | null;
  /** The week has no slot at all, not even one of rest. */
  isEmpty: boolean;
  /** Its workouts. Their positions count the rests between them. */
  data: PlanSlot[];
};

export const toPackSections = (workoutPlan: WeekPlan[]): PackSection[] =>
  workoutPlan.map(({ id, description, workouts }, weekIndex) => ({
    id,
    index: weekIndex,
    description,
    isEmpty: workouts.length === 0,
    data: workouts.flatMap((slot, workoutIndex) =>
      slot ? { ...slot, weekIndex, workoutIndex } : [],
    ),
  }));
