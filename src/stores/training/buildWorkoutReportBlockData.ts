import type { ExerciseReport } from './exerciseApi';
import { isSuperset } from './workoutApi';
import type {
  WorkoutReport,
  WorkoutReportBlock,
  WorkoutReportBlockExercise,
} from './workoutReportApi';

/** One round through the exercises of a superset, each with its series of that round. */
export type SupersetLoop = {
  id: string;
  supersetLoopIndex: number;
  exercises: (WorkoutReportBlockExercise & { exerciseReport?: ExerciseReport })[];
};

/** A block as the report screens list it. */
export type WorkoutReportSection = Omit<WorkoutReportBlock, 'name' | 'exercises'> & {
  workoutReportId: string;
  title: string;
  data: (SupersetLoop | WorkoutReportBlockExercise)[];
};

/** The loops of a superset, the exercises of any other block. */
export function getReportBlockItems(block: WorkoutReportBlock): WorkoutReportSection['data'] {
  if (!isSuperset(block)) return block.exercises;
  return Array.from({ length: block.supersetRepetition }, (_, index) => ({
    id: `${block.id}_${index}`,
    supersetLoopIndex: index,
    exercises: block.exercises.map((entry) => ({
      ...entry,
      exerciseReport: entry.exerciseReports[index],
    })),
  }));
}

export const buildWorkoutReportBlockData = (report: WorkoutReport): WorkoutReportSection[] =>
  report.blocks.map((block) => ({
    workoutReportId: report.id,
    id: block.id,
    title: block.name,
    exerciseRecoveryTime: block.exerciseRecoveryTime,
    supersetRepetition: block.supersetRepetition,
    athleteComment: block.athleteComment,
    data: getReportBlockItems(block),
  }));
