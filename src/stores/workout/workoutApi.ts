/*
 * Sends the requests about workouts, for a club's as well as the member's own. Each workout that
 * is read passes through `completeWorkout`, so callers find its lists and names filled in.
 * Creating, changing and deleting do not return a full workout, so a caller that needs the new
 * state has to read it with `getWorkout`.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord, withId } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { getBlockExerciseAt } from './blocks';
import { type BlockExercise, completeWorkout, type Workout } from './workout';

/** The fields that are present change, and null clears one. */
export type WorkoutChanges = Partial<
  Pick<Workout, 'blocks' | 'name' | 'info' | 'difficulty' | 'duration' | 'calories'>
>;

type EmptyWorkout = { clubId: string; name: string; defaultBlockName: string };
type ReportCopy = { workoutReportId: string };

const { query, queryJSON, queryFile } = initQueryManager();

/** The workouts of a club or, with `client`, the member's own and those sent to them. */
export function getWorkoutSearch(
  filter: { clubs?: string | null; client?: boolean; createdByUser?: boolean } = {},
  { limit = 5, sortDescending }: { limit?: number | false; sortDescending?: boolean } = {},
): RequestPair<Workout[]> {
  const { clubs, client, createdByUser } = filter;
  // With `client` set, `clubs` is ignored; without either, `clubs` is sent as an explicit `false`.
  // `createdByUser` is passed on unchanged because its `false` has a meaning, the workouts sent to
  // the member, whereas `false` for `limit` or `sortDescending` becomes `undefined`.
  const path = apiPath('workout', {
    ...(client ? { client } : { clubs: clubs ?? false }),
    createdByUser,
    limit: limit || undefined,
    sortDescending: sortDescending || undefined,
  });
  return mapAnswer(queryList<Workout>(path, {}, withId), (workouts) =>
    workouts.map(completeWorkout),
  );
}

export const getWorkout = (workoutId: string): RequestPair<Workout> =>
  mapAnswer(queryRecord<Workout>(apiPath('workout', workoutId, {}), {}, withId), completeWorkout);

/** Makes a workout of the member's own: an empty one, or a copy of what a report holds. */
export function createWorkout(body: EmptyWorkout): RequestPair<{ id: string }>;
export function createWorkout(body: ReportCopy): RequestPair<{ workoutId: string }>;
export function createWorkout(body: EmptyWorkout | ReportCopy): RequestPair<object> {
  // The answer names the new workout differently for the two bodies: a copy of a report must bring
  // `workoutId`, an empty workout `id`. This choice has to agree with the overloads above, since
  // the compiler does not check it against them.
  const needs = ['workoutReportId' in body ? 'workoutId' : 'id'];
  return queryRecord<Record<string, unknown>>('workout', { method: 'POST', body }, { needs });
}

export const patchWorkout = (workoutId: string, body: WorkoutChanges): RequestPair<Response> =>
  query(apiPath('workout', workoutId), { method: 'PATCH', body });

export const deleteWorkout = (workoutId: string): RequestPair<unknown> =>
  queryJSON(apiPath('workout', workoutId), { method: 'DELETE' });

/** Resolves with the path of the downloaded file. */
export async function getWorkoutPdf(workoutId: string): Promise<string> {
  // As an `async` function this gives a plain promise, not the `RequestPair` that the other
  // functions return.
  const file = await queryFile(apiPath('workout', workoutId, 'pdf'), { fileExtension: 'pdf' });
  return file.path;
}

/**
 * Loads the whole workout to reach one exercise. `getBlockExerciseAt` throws if either index is
 * out of range.
 */
export const getExerciceWorkout = (
  workoutId: string,
  blockIndex: number,
  exerciseIndex: number,
): RequestPair<BlockExercise> =>
  mapAnswer(getWorkout(workoutId), (workout) =>
    getBlockExerciseAt(workout, blockIndex, exerciseIndex),
  );
