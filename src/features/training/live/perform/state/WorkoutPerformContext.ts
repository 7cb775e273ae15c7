import { use } from 'react';
import { createScreenContext } from '@/app/contexts/createScreenContext';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import type { seriesOperations } from './seriesOperations';

/** What only the live workout's views need. The shared ones read `useTrainingBlocks`. */
type WorkoutPerform = ReturnType<typeof seriesOperations> &
  Pick<WorkoutReport, 'startDate' | 'reportDate'>;

export const WorkoutPerformContext = createScreenContext<WorkoutPerform | null>(null);

export const useContextWorkoutPerform = () => use(WorkoutPerformContext) as WorkoutPerform;
