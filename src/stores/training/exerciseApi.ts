import { apiPath } from '@/app/http/apiPath';
import {
  queryDeletion,
  queryList,
  queryRecord,
  type Shape,
  type Texts,
} from '@/app/http/checkedQueries';
import { initQueryManager, type QueryOptions, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer, type ReadPair } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import { DateUtils } from '@/localization/DateUtils';
import type { MeasureKey, MeasureValues, SeriesFormat } from '@/stores/reference/trainingData';

const { queryJSON } = initQueryManager();

/** A video that the integrated player asks the server for. */
export type ExerciseProvider = { name: 'funxtion'; type: 'exercise'; id: string };

/** What an exercise of the library has in common with one placed in a workout or a report. */
export type ExerciseContent = {
  name?: string | null;
  info?: string | null;
  instruction?: string | null;
  pictureFileName?: string | null;
  videoLink?: string | null;
  provider?: ExerciseProvider | null;
  seriesFormats?: SeriesFormat[] | null;
  /** In seconds. */
  seriesRecoveryTime?: number | null;
  /** The coach's note on the planned series. */
  formatComment?: string | null;
};

/** One exercise of a club's library. */
export type Exercise = ExerciseContent & {
  id: string;
  /** Empty when it has none. */
  name: string;
  exerciseType?: string | null;
  /** 1 to 3. */
  difficulty?: number | null;
  /** The primary muscle first. Screens show the names of the reference data instead of these. */
  muscles: { id: string; name?: string }[];
  /** A tag's id is its text. */
  tags: { id: string }[];
  /** The measures that are logged by default: those whose value is true or not 0. */
  reportFields?: { [key in MeasureKey]?: boolean | number | null } | null;
};

export const contentTexts = {
  optionalTexts: ['name', 'info', 'instruction', 'pictureFileName', 'videoLink', 'formatComment'],
  holds: { provider: { optionalTexts: ['name'] }, seriesFormats: {} },
} as const satisfies Texts<ExerciseContent>;

const shape = {
  needs: ['id'],
  lists: ['muscles', 'tags'],
  texts: ['name'],
  optionalTexts: [...contentTexts.optionalTexts, 'exerciseType'],
  holds: { ...contentTexts.holds, muscles: { optionalTexts: ['name'] }, tags: {} },
} as const;

/** The club's library or, with `exerciseId`, the exercises of the machine with that number. */
export const exerciseSearch = (
  clubId: string,
  { exerciseId }: { exerciseId?: number | string } = {},
): RequestPair<Exercise[]> =>
  queryList<Exercise>(
    apiPath('exercise', { club: clubId, exerciseId: exerciseId || undefined }),
    {},
    shape,
  );

export const exerciseGet = (exerciseId: string): RequestPair<Exercise> =>
  queryRecord<Exercise>(apiPath('exercise', exerciseId), {}, shape);

/** One logged set, on its own or as a series of a performed workout. */
export type ExerciseReport = {
  id: string;
  exerciseId?: string;
  clubId?: string;
  /** Missing for a series that has not been ticked. */
  reportDate?: string | null;
  workoutReportId?: string | null;
  /** The values done. */
  format?: MeasureValues | null;
  /** The values planned, in a workout. */
  formatOrigin?: MeasureValues | null;
  isDone?: boolean | null;
};

export const setShape = {
  needs: ['id'],
  ids: ['id', 'exerciseId', 'clubId', 'workoutReportId'],
  optionalTexts: ['reportDate'],
} as const satisfies Shape<ExerciseReport>;

/** A date of null unticks a series. */
export type ExerciseReportChanges = { reportDate?: string | null; format?: MeasureValues };

/** The member's sets of one exercise, in any order. */
export const exerciseReportSearch = (exerciseId: string): RequestPair<ExerciseReport[]> =>
  queryList<ExerciseReport>(apiPath('exerciseReport', { exerciseId }), {}, setShape);

/** `newestId` is that of the last set that the member sees: an equal one after it is another. */
export const exerciseReportCreate = (
  clubId: string,
  exerciseId: string,
  reportDate: string,
  format: MeasureValues,
  newestId = '',
): ReadPair<unknown> =>
  sendOnce<unknown>(
    `exerciseReport ${exerciseId} ${newestId} ${JSON.stringify(format)}`,
    () => {
      const body = { clubId, exerciseId, reportDate, format };
      return queryJSON('exerciseReport', { method: 'POST', body });
    },
    () =>
      mapAnswer(exerciseReportSearch(exerciseId), (sets) =>
        sets.find((set) => DateUtils.date(set.reportDate).isSame(reportDate)),
      ),
  );

export const exerciseReportEdit = (
  id: string,
  { reportDate, format }: ExerciseReportChanges,
  options?: QueryOptions,
): RequestPair<unknown> =>
  queryJSON(
    apiPath('exerciseReport', id),
    { method: 'PATCH', body: { reportDate, format } },
    options,
  );

export const exerciseReportDelete = (id: string): RequestPair<unknown> =>
  queryDeletion(apiPath('exerciseReport', id));
