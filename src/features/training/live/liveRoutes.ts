import type { WorkoutPackWorkout } from '@/stores/workout-pack/workoutPackApi';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    /** With null, a new workout is created. */
    WorkoutEditorScreen: { workoutId: string | null };
    /** The first parameter that is set counts. With none, an empty workout starts. */
    WorkoutPerformScreen:
      | { workoutReportId?: string; workoutId?: string; workoutPackWorkout?: WorkoutPackWorkout }
      | undefined;
    WorkoutFinishedScreen: { workoutReportId: string };
    ExercisePickerModalScreen: { eventNameCallback: string; subTitle?: string };
  }
}
