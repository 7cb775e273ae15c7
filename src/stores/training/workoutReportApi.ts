import { apiPath } from '@/app/http/apiPath';
import {
  asList,
  queryDeletion,
  queryList,
  queryRecord,
  type Shape,
  withId,
} from '@/app/http/checkedQueries';
import { initQueryManager, type QueryOptions, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer, type ReadPair } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import { DateUtils } from '@/localization/DateUtils';
import type { SeriesFormat, SeriesValues } from '@/stores/reference/trainingData';
import { createOnce } from './createOnce';
import { contentTexts, type ExerciseContent, type ExerciseReport, setShape } from './exerciseApi';
import {
  countChange,
  getBlockExerciseAt,
  getOwnWorkouts,
  type Workout,
  type WorkoutBlock,
} from './workoutApi';
import type { WorkoutPackWorkout } from './workoutPackApi';

const { query, queryJSON } = initQueryManager();

export type WorkoutReportBlockExercise = {
  /** Of this place in the block: the `blockExerciseId` of a change. */
  id: string;
  athleteComment?: string | null;
  /** The exercise as it is planned here, under its id in the library. */
  exercise: ExerciseContent & { id: string };
  /** One for each series; in a superset, one for each loop. */
  exerciseReports: ExerciseReport[];
};

export type WorkoutReportBlock = Omit<WorkoutBlock, 'exercises'> & {
  athleteComment?: string | null;
  exercises: WorkoutReportBlockExercise[];
};

/** One workout as the member performs it: planned, in progress, finished or dropped. */
export type WorkoutReport = {
  id: string;
  name: string;
  /** Missing for a workout that started empty. */
  workoutId?: string | null;
  workoutPackId?: string | null;
  /** Its slot in the week of the pack's plan. */
  workoutIndex?: number | null;
  workoutPackReportId?: string | null;
  plannedAt?: string | null;
  startDate?: string | null;
  /** Set when it is finished. */
  reportDate?: string | null;
  /** Set when it is dropped or skipped. */
  deletionDate?: string | null;
  updatedAt?: string | null;
  coverImage?: string | null;
  comment?: string | null;
  /** 1 to 3. */
  ratingDifficulty?: number | null;
  /** 1 to 3. */
  ratingFeeling?: number | null;
  pictureFileName?: string | null;
  videoLink?: string | null;
  /** May be empty in a list of reports. */
  blocks: WorkoutReportBlock[];
};

export const reportShape = {
  needs: ['id'],
  ids: ['id', 'workoutId', 'workoutPackId', 'workoutPackReportId'],
  optionalTexts: [
    'name',
    'plannedAt',
    'startDate',
    'reportDate',
    'deletionDate',
    'updatedAt',
    'coverImage',
    'comment',
    'pictureFileName',
    'videoLink',
  ],
  holds: {
    blocks: {
      optionalTexts: ['name', 'athleteComment'],
      holds: {
        exercises: {
          optionalTexts: ['athleteComment'],
          holds: {
            exercise: contentTexts,
            exerciseReports: setShape,
          },
        },
      },
    },
  },
} as const satisfies Shape<WorkoutReport>;

/** Fills in the names and lists that the type promises and the server may leave out. */
export const completeWorkoutReport = (report: WorkoutReport): WorkoutReport => ({
  ...report,
  name: report.name ?? '',
  blocks: asList(report.blocks).map((block) => ({
    ...block,
    name: block.name ?? '',
    exercises: asList(block.exercises).map((entry) => ({
      ...entry,
      exercise: entry.exercise ?? { id: '' },
      exerciseReports: asList(entry.exerciseReports),
    })),
  })),
});

export const getWorkoutReportBlockExerciseById = (
  report: Pick<WorkoutReport, 'blocks'>,
  blockExerciseId: string,
): WorkoutReportBlockExercise | null =>
  report.blocks.flatMap((block) => block.exercises).find(({ id }) => id === blockExerciseId) ??
  null;

type Operation<Type, Payload> = { type: Type; payload: Payload };
type AtBlock = { location: { blockId: string } };
type AtExercise = { location: { blockExerciseId: string } };

export type BlockChange =
  | { name: string }
  | { athleteComment: string }
  | { exerciseRecoveryTime: number }
  /** New loops take `loopFormats`, which has one entry for each exercise of the block. */
  | { supersetRepetition: number; loopFormats: SeriesValues[] };

export type BlockExerciseChange = { athleteComment: string } | { seriesRecoveryTime: number };

type NewBlock = { name: string; exerciseIds: string[]; supersetRepetition?: number };

/** One change of a report's blocks, exercises or series. */
export type WorkoutReportPatchOperation =
  | Operation<'blocks', AtBlock & { data: BlockChange }>
  | Operation<'blocks+add', { data: NewBlock }>
  | Operation<'blocks+remove', AtBlock>
  | Operation<'blocks.exercises', AtExercise & { data: BlockExerciseChange }>
  | Operation<'blocks.exercises+add', AtBlock & { data: { exerciseIds: string[] } }>
  | Operation<'blocks.exercises+remove', AtExercise>
  | Operation<
      'blocks.exercises.exerciseReport+add',
      AtExercise & { data: { format: SeriesValues } }
    >
  | Operation<'blocks.exercises.exerciseReport+remove', { location: { exerciseReportId: string } }>;

/** A block as it is sent after a change of order: its series go by their ids. */
export type WorkoutReportBlockDbFormat = Omit<WorkoutReportBlock, 'exercises'> & {
  exercises: {
    id: string;
    exerciseId: string;
    name?: string | null;
    exerciseReportIds: string[];
    formatComment?: string;
    seriesRecoveryTime?: number;
    athleteComment?: string;
  }[];
};

export type WorkoutReportFields = Pick<
  WorkoutReport,
  'startDate' | 'reportDate' | 'deletionDate' | 'ratingDifficulty' | 'ratingFeeling' | 'comment'
>;

/** A request carries one of these forms. */
export type WorkoutReportChanges =
  | WorkoutReportFields
  | { patch: [WorkoutReportPatchOperation] }
  | { blocks: WorkoutReportBlockDbFormat[] };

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

const queryReport = (id: string, plannedAtGte?: string, options?: QueryOptions) =>
  queryRecord<WorkoutReport>(
    apiPath('workoutReport', id, { plannedAtGte }),
    {},
    { ...reportShape, ...options },
  );

const hasTicks = ({ blocks }: WorkoutReport): boolean =>
  blocks
    .flatMap(({ exercises }) => exercises)
    .some(({ exerciseReports }) => exerciseReports.some(({ isDone }) => isDone));

/**
 * Starts a session. One that has begun unseen, since the member went back at once, is taken up by
 * the next start: its time begins then. Once it has been resumed and worked in, it is another.
 */
export function createWorkoutReport(body: NewWorkoutReport): ReadPair<{ id: string }> {
  const { startDate, ...source } = body;
  /** By which it is known: a new start may arrive although its response is lost. */
  const startDates = [startDate];

  async function takeUp(): Promise<{ id: string } | undefined> {
    const begun = (await getWorkoutReportSearch({ isInProgress: true })[0]).find((report) =>
      startDates.some((date) => DateUtils.date(report.startDate).isSame(date)),
    );
    if (!begun || hasTicks(await getWorkoutReport(begun.id)[0])) return undefined;
    const newStart = new Date().toISOString();
    startDates.push(newStart);
    await workoutReportEdit(begun.id, { startDate: newStart })[0];
    return begun;
  }

  return sendOnce<{ id: string }>(
    `workoutReport ${JSON.stringify(source)}`,
    () => queryRecord<{ id: string }>('workoutReport', { method: 'POST', body }, withId),
    takeUp,
  );
}

/** Makes a workout of the member's own from what a report holds. */
export function copyToWorkout(report: WorkoutReport): ReadPair<{ workoutId: string }> {
  const body = { workoutReportId: report.id };
  const content = JSON.stringify(
    report.blocks.map(({ exercises }) => exercises.map(({ exercise }) => exercise.id)),
  );
  const isCopy = ({ name, blocks }: Workout) =>
    name === report.name &&
    JSON.stringify(blocks.map(({ exercises }) => exercises.map((one) => one.exerciseId))) ===
      content;
  const copy = () =>
    countChange(
      queryRecord<{ workoutId: string }>(
        'workout',
        { method: 'POST', body },
        { needs: ['workoutId'], ids: ['workoutId'] },
      ),
    );
  const created = createOnce(
    `copy of ${report.id}`,
    () => mapAnswer(copy(), ({ workoutId }) => ({ id: workoutId })),
    () => mapAnswer(getOwnWorkouts(), (workouts) => workouts.filter(isCopy)),
  );
  return mapAnswer(created, ({ id }) => ({ workoutId: id }));
}

export const getWorkoutReport = (
  id: string,
  { plannedAtGte }: { plannedAtGte?: string } = {},
  options?: QueryOptions,
): RequestPair<WorkoutReport> =>
  mapAnswer(queryReport(id, plannedAtGte, options), completeWorkoutReport);

export function getWorkoutReportSearch(
  filter: { workoutId?: string; isInProgress?: boolean } = {},
): RequestPair<WorkoutReport[]> {
  const path = apiPath('workoutReport', {
    workoutId: filter.workoutId,
    isInProgress: filter.isInProgress || undefined,
  });
  return mapAnswer(queryList<WorkoutReport>(path, {}, reportShape), (reports) =>
    reports.map(completeWorkoutReport),
  );
}

export const workoutReportEdit = (
  id: string,
  body: WorkoutReportChanges,
  options?: QueryOptions,
): RequestPair<Response> => query(apiPath('workoutReport', id), { method: 'PATCH', body }, options);

export const deleteWorkoutReport = (id: string, options?: QueryOptions): RequestPair<unknown> =>
  queryDeletion(apiPath('workoutReport', id), options);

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
    if (!Array.isArray(sent.blocks) || !sent.blocks.every((b) => Array.isArray(b?.exercises))) {
      throw new Error('The report has no list of exercises');
    }
    const report = completeWorkoutReport(sent);
    const blocks = report.blocks.map((block) => ({
      ...block,
      exercises: block.exercises.map((entry) => ({
        ...withSeries(entry),
        id: entry.id,
        exerciseId: entry.exercise.id,
      })),
    }));
    return { ...report, tags: [], blocks };
  });

/** A workout that the member has put on a date. */
export type CalendarWorkout = {
  id: string;
  workout?: { id: string; name?: string | null } | null;
  date: string;
};

export const calendarEventSearch = (): RequestPair<CalendarWorkout[]> =>
  queryList<CalendarWorkout>(
    apiPath('calendarEvent'),
    {},
    {
      needs: ['id', 'date'],
      optionalTexts: ['date'],
      holds: { workout: { optionalTexts: ['name'] } },
    },
  );
