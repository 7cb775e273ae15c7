import { mapAnswer } from '@/app/http/mapAnswer';
import type { RequestPair } from '@/app/http/QueryManager';
import { type ExerciseReport, exerciseReportSearch } from '@/stores/exercise/exerciseReportApi';
import { isFieldValueValid } from '@/stores/reference/measureDisplay';
import {
  type MeasureKey,
  type MeasureValues,
  trainingReportFieldKeys,
} from '@/stores/reference/trainingData';

export type LoggedSet = Pick<ExerciseReport, 'id' | 'workoutReportId' | 'format'> & {
  reportDate: string;
};

/** The member's sets of one exercise, the newest first. */
export type ExerciseReportDataType = readonly LoggedSet[];

/** Series of a workout that were never ticked have no date, and are left out. */
export const toReportList = (reports: readonly ExerciseReport[]): ExerciseReportDataType =>
  reports
    .flatMap(({ id, reportDate, workoutReportId, format }) =>
      reportDate && !Number.isNaN(Date.parse(reportDate))
        ? { id, reportDate, workoutReportId, format }
        : [],
    )
    .sort((one, other) => Date.parse(other.reportDate) - Date.parse(one.reportDate));

export const getReportList = (exerciseId: string): RequestPair<ExerciseReportDataType> =>
  mapAnswer(exerciseReportSearch(exerciseId), toReportList);

/** The measures that have a value, in their fixed order. */
export const getLoggedMeasures = (
  format: MeasureValues | null | undefined,
): { key: MeasureKey; value: number }[] =>
  trainingReportFieldKeys.flatMap((key) => {
    const value = format?.[key];
    return isFieldValueValid(value) ? { key, value } : [];
  });
