/*
 * Sends the requests about workout reports and shapes the answers for the screens. Reads go
 * through `queryRecord` or `queryList` with `withId`, and then through `completeWorkoutReport`.
 * The functions that return an exercise load the whole report and pick from it, so a wrong
 * position or id shows only once the report has arrived. Edits and deletions do not hand back a
 * report.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord, withId } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import type { SeriesFormat } from '@/stores/reference/trainingData';
import { getBlockExerciseAt } from '@/stores/workout/blocks';
import type { Workout } from '@/stores/workout/workout';
import type { WorkoutPackWorkout } from '@/stores/workout-pack/workoutPackApi';
import {
  completeWorkoutReport,
  getWorkoutReportBlockExerciseById,
  type WorkoutReport,
  type WorkoutReportBlockExercise,
} from './workoutReport';
import type { WorkoutReportChanges } from './workoutReportChanges';

/** A workout, a slot of a pack, or the name of a workout that starts empty. */
export type WorkoutReportSource =
  { workoutId: string } | { workoutPackWorkout: WorkoutPackWorkout } | { name: string };

type NewWorkoutReport = WorkoutReportSource & {
  clubId: string;
  defaultBlockName: string;
  startDate: string;
};

/** An exercise of a report, with the report's values as its planned series. */
type ReportExercise = WorkoutReportBlockExercise['exercise'] & {
  seriesFormats: SeriesFormat[];
};

/** A report in the form of a workout. `id` is still the report's. */
type ReportAsWorkout = Omit<WorkoutReport, 'blocks'> & Workout;

/** In place of an id: the first session planned at or after `plannedAtGte`. Fails without one. */
export const nextPlannedId = '_nextPlanned';

const { query, queryJSON } = initQueryManager();

/**
 * Gives the report as it was sent, because `getWorkoutReportForWorkout` has to look at the lists
 * before `completeWorkoutReport` has gone over them.
 */
const queryReport = (id: string, plannedAtGte?: string) =>
  queryRecord<WorkoutReport>(apiPath('workoutReport', id, { plannedAtGte }), {}, withId);

export const createWorkoutReport = (body: NewWorkoutReport): RequestPair<WorkoutReport> =>
  mapAnswer(
    queryRecord<WorkoutReport>('workoutReport', { method: 'POST', body }, withId),
    completeWorkoutReport,
  );

export const getWorkoutReport = (
  id: string,
  { plannedAtGte }: { plannedAtGte?: string } = {},
): RequestPair<WorkoutReport> => mapAnswer(queryReport(id, plannedAtGte), completeWorkoutReport);

export function getWorkoutReportSearch(
  filter: { workoutId?: string; isInProgress?: boolean } = {},
): RequestPair<WorkoutReport[]> {
  // `false` becomes `undefined`, the same as no filter, so the search cannot ask for only those
  // reports that are not in progress.
  const path = apiPath('workoutReport', {
    workoutId: filter.workoutId,
    isInProgress: filter.isInProgress || undefined,
  });
  return mapAnswer(queryList<WorkoutReport>(path, {}, withId), (reports) =>
    reports.map(completeWorkoutReport),
  );
}

export const workoutReportEdit = (id: string, body: WorkoutReportChanges): RequestPair<Response> =>
  query(apiPath('workoutReport', id), { method: 'PATCH', body });

export const deleteWorkoutReport = (id: string): RequestPair<Response> =>
  query(apiPath('workoutReport', id), { method: 'DELETE' });

/** `src` is a data address of the picture, and `fileType` its media type. */
export const createWorkoutReportCover = (
  workoutReportId: string,
  src: string,
  fileType: string,
  clubId: string,
): RequestPair<unknown> =>
  queryJSON(apiPath('workoutReport', workoutReportId, 'cover'), {
    method: 'POST',
    body: { workoutReportId, clubId, file: { fileType, src } },
  });

export const deleteWorkoutReportCover = (
  workoutReportId: string,
  clubId: string,
): RequestPair<unknown> =>
  queryJSON(apiPath('workoutReport', workoutReportId, 'cover'), {
    method: 'DELETE',
    body: { workoutReportId, clubId },
  });

/**
 * Gives one entry for each series report, in the same order. A series without a format becomes
 * `{}` instead of being dropped, so three reports of which the second has none give `[f1, {}, f3]`
 * and the third keeps its index.
 */
const withSeries = ({ exercise, exerciseReports }: WorkoutReportBlockExercise): ReportExercise => ({
  ...exercise,
  seriesFormats: exerciseReports.map(({ format }) => format ?? {}),
});

export const getWorkoutReportExercise = (
  workoutReportId: string,
  blockIndex: number,
  exerciseIndex: number,
): RequestPair<ReportExercise> =>
  mapAnswer(getWorkoutReport(workoutReportId), (report) =>
    withSeries(getBlockExerciseAt(report, blockIndex, exerciseIndex)),
  );

/**
 * Takes the id of the exercise's place in the report, which still finds it after a change of
 * order, unlike the indexes of `getWorkoutReportExercise`.
 */
export const getWorkoutReportExerciseById = (
  workoutReportId: string,
  blockExerciseId: string,
): RequestPair<ReportExercise> =>
  mapAnswer(getWorkoutReport(workoutReportId), (report) => {
    const entry = getWorkoutReportBlockExerciseById(report, blockExerciseId);
    if (!entry) throw new Error('Invalid blockExerciseId');
    return withSeries(entry);
  });

/** A planned session, for the screen that shows a workout before it is performed. */
export const getWorkoutReportForWorkout = (workoutReportId: string): RequestPair<ReportAsWorkout> =>
  mapAnswer(queryReport(workoutReportId), (sent) => {
    // Has to run on the answer as sent. A missing list is an error here, but an empty `blocks`
    // passes, since `every` holds for an empty list.
    if (!Array.isArray(sent.blocks) || !sent.blocks.every((b) => Array.isArray(b?.exercises))) {
      throw new Error('The report has no list of exercises');
    }
    const report = completeWorkoutReport(sent);
    // `withSeries` spreads the exercise, whose `id` is the exercise's own, so the `id` of the
    // place has to be written after it. An entry `a` that holds exercise `x` ends with `id` `a`
    // and `exerciseId` `x`.
    const blocks = report.blocks.map((block) => ({
      ...block,
      exercises: block.exercises.map((entry) => ({
        ...withSeries(entry),
        id: entry.id,
        exerciseId: entry.exercise.id,
      })),
    }));
    // `tags` and `blocks` come after the spread so that they replace what the report holds under
    // those names.
    return { ...report, tags: [], blocks };
  });
