export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutReportDetailScreen: { workoutReportId: string };
    WorkoutShareComposerScreen: { imagePath?: string; workoutReportData: unknown };
  }
}
