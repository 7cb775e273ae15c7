import type { WorkoutIdentity } from './detail/workoutIdentity';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutListScreen: undefined;
    WorkoutDetailScreen: WorkoutIdentity & { fromWorkoutPackReportId?: string };
    WorkoutPackListScreen: undefined;
    WorkoutPackDetailScreen: { workoutPackId: string };
    WorkoutPackSchedulerScreen: { workoutPackId: string };
    WorkoutPackReportListScreen: undefined;
    WorkoutPackReportDetailScreen: { workoutPackReportId: string };
    WorkoutPackReportFinishedScreen: { workoutPackReportId: string };
    WorkoutPackReportCalendarScreen: { workoutPackReportId: string };
  }
}
