import { type ComponentType, useState } from 'react';
import { createScreenContext, useProvided } from '@/app/contexts';
import type { ExerciseReport } from '@/stores/training/exerciseApi';
import type {
  WorkoutReportBlock,
  WorkoutReportBlockExercise,
} from '@/stores/training/workoutReportApi';

export type SeriesRowProps = {
  /** Missing for an exercise that has fewer series than its superset has loops. */
  exerciseReport?: ExerciseReport;
  /** Names the series for a screen reader. */
  name: string;
  /** Gives the row its number. */
  seriesIndex?: number;
  disableActions?: boolean;
};

type Operation<At = void> = (at: At) => Promise<unknown>;
type AtBlock = { blockId: string };

/**
 * The editor or the live workout, as the views that they share see it. An operation rejects
 * without a reason when the member declines one of its dialogs, and reports a failed save itself.
 */
type TrainingBlocks = {
  /** Also chooses the texts: `Workout${kind}Empty`. */
  kind: 'Editor' | 'Perform';
  HeaderTitle: ComponentType;
  SeriesRow: ComponentType<SeriesRowProps>;
  addBlock: Operation;
  editBlockRestTime: Operation<AtBlock>;
  editSupersetRepetition: Operation<AtBlock>;
  displayBlockActions: Operation<AtBlock>;
  displayBlockNavigation: Operation;
  addExercise(at: AtBlock): void;
  displayExerciseActions: Operation<{ blockExerciseId: string; isSuperset?: boolean }>;
  displayExerciseHistory: Operation<WorkoutReportBlockExercise>;
  addSeries: Operation<{ blockExerciseId: string }>;
  /** The header's button on the last tab. */
  finish: Operation;
  /** The button under a block's list and in the empty views. */
  quit: Operation;
};

export const TrainingBlocksContext = createScreenContext<TrainingBlocks | null>(null);

export const useTrainingBlocks = () => useProvided(TrainingBlocksContext);

type ShownBlocks = BlockTabs & { blocks: WorkoutReportBlock[] };

/** What changes with every tick. It stands apart, so that the other cards do not render again. */
export const ShownBlocksContext = createScreenContext<ShownBlocks | null>(null);

export const useShownBlocks = () => useProvided(ShownBlocksContext);

type BlockTabs = ReturnType<typeof useBlockTabs>;

/** Connects the tabs' header with the sheets and operations, which are outside the tabs. */
export function useBlockTabs() {
  const [currentBlockRoute, setCurrentBlockRoute] = useState('');
  /** The header opens this block's tab as soon as there is one. */
  const [blockToShow, showBlock] = useState<string>();
  return { currentBlockRoute, setCurrentBlockRoute, blockToShow, showBlock };
}
