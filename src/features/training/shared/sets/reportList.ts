import type { RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { DateUtils } from '@/localization/DateUtils';
import {
  isFieldValueValid,
  type MeasureKey,
  type MeasureValues,
  trainingReportFieldKeys,
} from '@/stores/reference/trainingData';
import { type ExerciseReport, exerciseReportSearch } from '@/stores/training/exerciseApi';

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

type DayGroup = { title: string; date: string; data: LoggedSet[] };

/** The sets by local day. As they come newest first, those of one day follow each other. */
export function groupByDay(sets: ExerciseReportDataType): DayGroup[] {
  const days: DayGroup[] = [];
  for (const set of sets) {
    const { reportDate: date } = set;
    const last = days.at(-1);
    if (last && DateUtils.date(date).isSame(last.date, 'day')) last.data.push(set);
    else days.push({ title: DateUtils.format(date, 'LL'), date, data: [set] });
  }
  return days;
}
