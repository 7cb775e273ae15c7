export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutShareComposerScreen: { imagePath?: string; workoutReportData: unknown };
  }
}
