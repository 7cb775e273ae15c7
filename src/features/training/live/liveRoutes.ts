export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutEditorScreen: { workoutId: string | null };
    WorkoutPerformScreen: { workoutReportId: string } | undefined;
    WorkoutFinishedScreen: { workoutReportId: string };
    ExercisePickerModalScreen: { eventNameCallback: string; subTitle?: string };
  }
}
