import { apiPath } from '@/app/http/apiPath';
import { queryList, withId } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import type { MeasureValues } from '@/stores/reference/trainingData';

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

/** A date of null unticks a series. */
export type ExerciseReportChanges = { reportDate?: string | null; format?: MeasureValues };

const { queryJSON } = initQueryManager();

/** The member's sets of one exercise, in any order. */
export const exerciseReportSearch = (exerciseId: string): RequestPair<ExerciseReport[]> =>
  queryList<ExerciseReport>(apiPath('exerciseReport', { exerciseId }), {}, withId);

export const exerciseReportCreate = (
  clubId: string,
  exerciseId: string,
  reportDate: string,
  format: MeasureValues,
): RequestPair<unknown> =>
  queryJSON('exerciseReport', { method: 'POST', body: { clubId, exerciseId, reportDate, format } });

export const exerciseReportEdit = (
  id: string,
  { reportDate, format }: ExerciseReportChanges,
): RequestPair<unknown> =>
  queryJSON(apiPath('exerciseReport', id), { method: 'PATCH', body: { reportDate, format } });

export const exerciseReportDelete = (id: string): RequestPair<unknown> =>
  queryJSON(apiPath('exerciseReport', id), { method: 'DELETE' });
