/*
 * Joins a report with the training data from its hook, so that components pass only the report.
 */
import { useTrainingData } from '@/stores/reference/useTrainingData';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { getResumeData, type ResumeData } from './workoutTotals';

export function useWorkoutResumeData(report: WorkoutReport | undefined): ResumeData {
  return getResumeData(report, useTrainingData());
}
