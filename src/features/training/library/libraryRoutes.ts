/*
 * Adds the library's screens and their params to the app's shared route types; `undefined` stands
 * for a screen without params.
 */
import type { ExerciseDetailIdentity } from './detail/ExerciseDetailIdentity';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutHomeScreen: undefined;
    ExerciseListScreen: { exerciseTypes?: string[]; muscleIds?: string[] } | undefined;
    ExerciseDetailScreen: ExerciseDetailIdentity;
    QrCodeScanScreen: undefined;
  }
}
