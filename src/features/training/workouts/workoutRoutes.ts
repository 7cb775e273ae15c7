export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    WorkoutDetailScreen: { workoutId: string };
    WorkoutPackDetailScreen: { workoutPackId: string };
  }
}
