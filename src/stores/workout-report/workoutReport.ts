import { asList } from '@/app/http/checkedQueries';
import type { ExerciseContent } from '@/stores/exercise/exerciseApi';
import type { ExerciseReport } from '@/stores/exercise/exerciseReportApi';
import type { WorkoutBlock } from '@/stores/workout/workout';

export type WorkoutReportBlockExercise = {
  /** Of this place in the block: the `blockExerciseId` of a change. */
  id: string;
  athleteComment?: string | null;
  /** The exercise as it is planned here, under its id in the library. */
  exercise: ExerciseContent & { id: string };
  /** One for each series; in a superset, one for each loop. */
  exerciseReports: ExerciseReport[];
};

export type WorkoutReportBlock = Omit<WorkoutBlock, 'exercises'> & {
  athleteComment?: string | null;
  exercises: WorkoutReportBlockExercise[];
};

/** One workout as the member performs it: planned, in progress, finished or dropped. */
export type WorkoutReport = {
  id: string;
  name: string;
  /** Missing for a workout that started empty. */
  workoutId?: string | null;
  workoutPackId?: string | null;
  /** Its slot in the week of the pack's plan. */
  workoutIndex?: number | null;
  workoutPackReportId?: string | null;
  plannedAt?: string | null;
  startDate?: string | null;
  /** Set when it is finished. */
  reportDate?: string | null;
  /** Set when it is dropped or skipped. */
  deletionDate?: string | null;
  updatedAt?: string | null;
  coverImage?: string | null;
  comment?: string | null;
  /** 1 to 3. */
  ratingDifficulty?: number | null;
  /** 1 to 3. */
  ratingFeeling?: number | null;
  pictureFileName?: string | null;
  videoLink?: string | null;
  /** May be empty in a list of reports. */
  blocks: WorkoutReportBlock[];
};

/** Fills in the names and lists that the type promises and the server may leave out. */
export const completeWorkoutReport = (report: WorkoutReport): WorkoutReport => ({
  ...report,
  name: report.name ?? '',
  blocks: asList(report.blocks).map((block) => ({
    ...block,
    name: block.name ?? '',
    exercises: asList(block.exercises).map((entry) => ({
      ...entry,
      exercise: entry.exercise ?? { id: '' },
      exerciseReports: asList(entry.exerciseReports),
    })),
  })),
});

export const getWorkoutReportBlockExerciseById = (
  report: Pick<WorkoutReport, 'blocks'>,
  blockExerciseId: string,
): WorkoutReportBlockExercise | null =>
  report.blocks.flatMap((block) => block.exercises).find(({ id }) => id === blockExerciseId) ??
  null;
