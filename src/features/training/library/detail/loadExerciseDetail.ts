import type { RequestPair } from '@/app/http/QueryManager';
import { makeCancelError, type ReadPair } from '@/app/loading/pending';
import { type Exercise, type ExerciseContent, exerciseGet } from '@/stores/training/exerciseApi';
import { getExerciceWorkout } from '@/stores/training/workoutApi';
import { getExerciseWorkoutPack } from '@/stores/training/workoutPackApi';
import {
  getWorkoutReportExercise,
  getWorkoutReportExerciseById,
} from '@/stores/training/workoutReportApi';
import { type DisplayPicture, getDisplayPictures } from '../../shared/getDisplayPictures';
import { type ExerciseReportDataType, getReportList } from '../../shared/sets/reportList';

/** An exercise of the library, or one placed in a workout, a report or a pack. */
export type DetailExercise = ExerciseContent &
  Partial<Pick<Exercise, 'muscles' | 'reportFields'>> & {
    /** Of its place in a workout, else the same as `exerciseId`. */
    id: string;
    /** Of the library's exercise, to which all sets belong. */
    exerciseId: string;
  };

export type ExerciseDetail = {
  exerciseData: DetailExercise;
  exerciseReportData: ExerciseReportDataType;
  displayPictures: DisplayPicture[];
};

function getExercise({
  workoutExercise,
  workoutReportExercise: inReport,
  workoutPackExercise,
  exerciseId,
}: ExerciseDetailIdentity): RequestPair<Partial<DetailExercise>> {
  if (workoutExercise) {
    const { workoutId, blockIndex, exerciseIndex } = workoutExercise;
    return getExerciceWorkout(workoutId, blockIndex, exerciseIndex);
  }
  if (inReport) {
    const { workoutReportId } = inReport;
    return 'blockExerciseId' in inReport
      ? getWorkoutReportExerciseById(workoutReportId, inReport.blockExerciseId)
      : getWorkoutReportExercise(workoutReportId, inReport.blockIndex, inReport.exerciseIndex);
  }
  if (workoutPackExercise) {
    const { workoutPackId, weekIndex, workoutIndex, blockIndex, exerciseIndex } =
      workoutPackExercise;
    return getExerciseWorkoutPack(
      workoutPackId,
      weekIndex,
      workoutIndex,
      blockIndex,
      exerciseIndex,
    );
  }
  if (!exerciseId) throw new Error('Invalid exercise identity');
  return exerciseGet(exerciseId);
}

/** Reads the exercise, then its sets and pictures. Cancelling aborts the request under way. */
export function loadExerciseDetail(identity: ExerciseDetailIdentity): ReadPair<ExerciseDetail> {
  let running: RequestPair<unknown>[1] | undefined;
  let isCancelled = false;
  const follow = <T>([response, request]: RequestPair<T>) => {
    running = request;
    return response;
  };

  const load = async () => {
    const exercise = await follow(getExercise(identity));
    if (isCancelled) throw makeCancelError();
    const exerciseId = exercise.exerciseId ?? exercise.id;
    if (!exerciseId) throw new Error('Exercise without id');
    const [exerciseReportData, displayPictures] = await Promise.all([
      follow(getReportList(exerciseId)),
      getDisplayPictures(exercise),
    ]);
    const exerciseData = { ...exercise, id: exercise.id ?? exerciseId, exerciseId };
    return { exerciseData, exerciseReportData, displayPictures };
  };

  const cancel = () => {
    isCancelled = true;
    running?.abort();
  };
  return [load(), { cancel }];
}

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
