/*
 * Defines the shape of a member's workout report and converts between it and a planned workout. A
 * workout becomes a report with fresh ids and undone sets; the way back turns the performed values
 * into a new plan. Blocks hold exercises and exercises hold sets, and the helpers that flatten
 * this tree return the held objects themselves, so changing a result changes the report.
 */
import { newId } from '../../../kit/ids.ts';
import type { Listed } from '../historyClubs.ts';
import type { Values } from '../records.ts';
import type { BlockExercise, WorkoutBlock } from '../workouts/workoutBlock.ts';
import type { Workout } from '../workouts/workouts.ts';

export type MakeId = () => string;

/** A series of a report, or a set logged on its own. */
export type LoggedSet = {
  id: string;
  exerciseId: string;
  /**
   * Null while the set is still planned; plannedSet starts it so, together with isDone false.
   */
  reportDate: string | null;
  isDone: boolean;
  format: Values;
  /**
   * Copied apart from format, so a change to the performed values leaves the plan readable: a set
   * planned with distance 1 and done with 3 keeps both.
   */
  formatOrigin?: Values;
};

export type ReportExercise = {
  id: string;
  athleteComment?: string | null;
  /**
   * Its id is that of the library exercise, whereas the id above belongs to this entry, so one
   * exercise can stand twice in a report. toWorkoutBlocks moves it back to exerciseId.
   */
  exercise: Omit<BlockExercise, 'exerciseId' | 'seriesFormats'>;
  exerciseReports: LoggedSet[];
};

export type ReportBlock = Omit<WorkoutBlock, 'exercises'> & {
  athleteComment?: string | null;
  exercises: ReportExercise[];
};

export type Report = Listed & {
  id: string;
  name: string;
  pictureFileName?: string;
  workoutId?: string;
  workoutPackId?: string;
  workoutIndex?: number;
  workoutPackReportId?: string;
  plannedAt?: string;
  startDate?: string;
  reportDate?: string;
  deletionDate?: string;
  updatedAt: string;
  coverImage?: string;
  comment?: string;
  ratingDifficulty?: number;
  ratingFeeling?: number;
  blocks: ReportBlock[];
};

/**
 * The list route sends this form; reading a single report sends the blocks too.
 */
export const withoutBlocks = ({ blocks: _, ...report }: Report) => report;

export const exercisesOf = (report: Report): ReportExercise[] =>
  report.blocks.flatMap((block) => block.exercises);

export const setsOf = (report: Report): LoggedSet[] =>
  exercisesOf(report).flatMap((entry) => entry.exerciseReports);

/** A series that is still to be done, preset with the planned values. */
export const plannedSet = (exerciseId: string, values: Values, id = newId()): LoggedSet => ({
  id,
  exerciseId,
  reportDate: null,
  isDone: false,
  format: { ...values },
  formatOrigin: { ...values },
});

/** A report that has not been started, with a copy of the workout's blocks. */
export const reportOf = (workout: Workout, now: string, makeId: MakeId): Report => ({
  id: makeId(),
  clubId: workout.clubId,
  name: workout.name,
  pictureFileName: workout.pictureFileName,
  workoutId: workout.id,
  updatedAt: now,
  blocks: workout.blocks.map((block) => ({
    ...block,
    id: makeId(),
    exercises: block.exercises.map(({ exerciseId, seriesFormats, ...exercise }) => ({
      id: makeId(),
      exercise: { ...exercise, id: exerciseId },
      exerciseReports: seriesFormats.map(({ id: _, ...values }) =>
        plannedSet(exerciseId, values, makeId()),
      ),
    })),
  })),
});

/** The blocks of a workout that plans what the report's blocks have done. */
export const toWorkoutBlocks = (blocks: ReportBlock[]): WorkoutBlock[] =>
  blocks.map(({ athleteComment: _, ...block }) => ({
    ...block,
    id: newId(),
    exercises: block.exercises.map(({ exercise, exerciseReports }) => ({
      ...exercise,
      id: newId(),
      exerciseId: exercise.id,
      seriesFormats: exerciseReports.map(({ format }) => ({ id: newId(), ...format })),
    })),
  }));
