import {
  type ExerciseReportDataType,
  getLoggedMeasures,
} from '@/features/training/shared/sets/reportList';
import { DateUtils } from '@/localization/DateUtils';
import { capitalize } from '@/localization/textFunctions';
import { isFieldValueValid, type MeasureKey } from '@/stores/reference/trainingData';

/** The first measure of the newest set. */
export const getChartedMeasure = (sets: ExerciseReportDataType): MeasureKey =>
  getLoggedMeasures(sets[0]?.format)[0]?.key ?? 'load';

/** One point for each set, oldest first. The window counts back from the newest set, not today. */
export function getChartPoints(
  sets: ExerciseReportDataType,
  measure: MeasureKey,
  windowInDays: number,
  dateFormat: string,
): { label: string; value: number }[] {
  const newest = DateUtils.date(sets[0]?.reportDate);
  return sets
    .filter(({ reportDate }) => newest.diff(reportDate, 'day') < windowInDays)
    .map(({ reportDate, format }) => {
      const value = format?.[measure];
      return {
        label: capitalize(DateUtils.format(reportDate, dateFormat)),
        value: isFieldValueValid(value) ? value : 0,
      };
    })
    .reverse();
}
