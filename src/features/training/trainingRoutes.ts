/*
 * Adds the parameters of the training screens to the app's route table, so that opening a screen
 * and reading its parameters are checked against the same types. It holds types only and does
 * nothing at run time. The imports at the top level make it a module, which is what lets the
 * declaration below extend the routes module and not declare a new one.
 */
import type { WorkoutPackWorkout } from '@/stores/training/workoutPackApi';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';
import type { ExerciseDetailIdentity } from './library/detail/loadExerciseDetail';
import type { WorkoutIdentity } from './workouts/workoutIdentity';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutHomeScreen: undefined;
    /**
     * The undefined alternative lets the list be opened without any parameters, so the screen must
     * cope with their absence.
     */
    ExerciseListScreen: { exerciseTypes?: string[]; muscleIds?: string[] } | undefined;
    ExerciseDetailScreen: ExerciseDetailIdentity;
    QrCodeScanScreen: undefined;

    WorkoutListScreen: undefined;
    /**
     * The run's id travels beside the workout's identity and is optional, as a workout can also be
     * opened outside a run.
     */
    WorkoutDetailScreen: WorkoutIdentity & { fromWorkoutPackReportId?: string };
    WorkoutPackListScreen: undefined;
    WorkoutPackDetailScreen: { workoutPackId: string };
    WorkoutPackSchedulerScreen: { workoutPackId: string };
    WorkoutPackReportListScreen: undefined;
    WorkoutPackReportDetailScreen: { workoutPackReportId: string };
    WorkoutPackReportFinishedScreen: { workoutPackReportId: string };
    WorkoutPackReportCalendarScreen: { workoutPackReportId: string };

    WorkoutReportListScreen: undefined;
    WorkoutReportDetailScreen: { workoutReportId: string };
    /**
     * The object itself is required even though each of its fields may be left out.
     */
    WorkoutShareComposerScreen: {
      imagePath?: string;
      workoutReportData?: WorkoutReport;
      /** Starts with the background at `presetImageIndex`, counting the photo if there is one. */
      isPresetBackground?: boolean;
      presetImageIndex?: number;
    };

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
