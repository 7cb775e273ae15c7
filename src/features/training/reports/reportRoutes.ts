import type { WorkoutReport } from '@/stores/workout-report/workoutReport';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutReportListScreen: undefined;
    WorkoutReportDetailScreen: { workoutReportId: string };
    WorkoutShareComposerScreen: {
      imagePath?: string;
      workoutReportData?: WorkoutReport;
      /** Starts with the background at `presetImageIndex`, counting the photo if there is one. */
      isPresetBackground?: boolean;
      presetImageIndex?: number;
    };
  }
}
