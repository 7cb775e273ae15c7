import { use } from 'react';
import { createScreenContext } from '@/app/contexts/createScreenContext';
import type { Workout } from '@/stores/workout/workout';
import type { seriesEdits } from './seriesEdits';

/** What only the editor's views need. The shared ones read `useTrainingBlocks`. */
type WorkoutEditor = ReturnType<typeof seriesEdits> & {
  workout: Workout;
  /** Resolves with whether the answer has been saved. */
  editWorkoutInfo(): Promise<boolean>;
};

export const WorkoutEditorContext = createScreenContext<WorkoutEditor | null>(null);

export const useContextWorkoutEditor = () => use(WorkoutEditorContext) as WorkoutEditor;
