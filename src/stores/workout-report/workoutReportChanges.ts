import type { SeriesValues } from '@/stores/reference/trainingData';
import type { WorkoutReport, WorkoutReportBlock } from './workoutReport';

type Operation<Type, Payload> = { type: Type; payload: Payload };
type AtBlock = { location: { blockId: string } };
type AtExercise = { location: { blockExerciseId: string } };

export type BlockChange =
  | { name: string }
  | { athleteComment: string }
  | { exerciseRecoveryTime: number }
  /** New loops take `loopFormats`, which has one entry for each exercise of the block. */
  | { supersetRepetition: number; loopFormats: SeriesValues[] };

export type BlockExerciseChange = { athleteComment: string } | { seriesRecoveryTime: number };

type NewBlock = { name: string; exerciseIds: string[]; supersetRepetition?: number };

/** One change of a report's blocks, exercises or series. */
export type WorkoutReportPatchOperation =
  | Operation<'blocks', AtBlock & { data: BlockChange }>
  | Operation<'blocks+add', { data: NewBlock }>
  | Operation<'blocks+remove', AtBlock>
  | Operation<'blocks.exercises', AtExercise & { data: BlockExerciseChange }>
  | Operation<'blocks.exercises+add', AtBlock & { data: { exerciseIds: string[] } }>
  | Operation<'blocks.exercises+remove', AtExercise>
  | Operation<
      'blocks.exercises.exerciseReport+add',
      AtExercise & { data: { format: SeriesValues } }
    >
  | Operation<'blocks.exercises.exerciseReport+remove', { location: { exerciseReportId: string } }>;

/** A block as it is sent after a change of order: its series go by their ids. */
export type WorkoutReportBlockDbFormat = Omit<WorkoutReportBlock, 'exercises'> & {
  exercises: {
    id: string;
    exerciseId: string;
    name?: string | null;
    exerciseReportIds: string[];
    formatComment?: string;
    seriesRecoveryTime?: number;
    athleteComment?: string;
  }[];
};

export type WorkoutReportFields = Pick<
  WorkoutReport,
  'startDate' | 'reportDate' | 'deletionDate' | 'ratingDifficulty' | 'ratingFeeling' | 'comment'
>;

/** A request carries one of these forms. */
export type WorkoutReportChanges =
  | WorkoutReportFields
  | { patch: [WorkoutReportPatchOperation] }
  | { blocks: WorkoutReportBlockDbFormat[] };
