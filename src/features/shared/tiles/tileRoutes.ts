export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutListScreen: undefined;
    WorkoutPackListScreen: undefined;
    WorkoutPackReportListScreen: undefined;
    WorkoutReportListScreen: undefined;
  }
}
