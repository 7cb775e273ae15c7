type Position = { blockIndex: number; exerciseIndex: number };

/** Where the exercise of the detail screen is found. Of several forms, the first here wins. */
export type ExerciseDetailIdentity = {
  workoutExercise?: { workoutId: string } & Position;
  workoutReportExercise?: { workoutReportId: string } & ({ blockExerciseId: string } | Position);
  workoutPackExercise?: {
    workoutPackId: string;
    weekIndex: number;
    workoutIndex: number;
  } & Position;
  /** Of the club's library. */
  exerciseId?: string;
};
