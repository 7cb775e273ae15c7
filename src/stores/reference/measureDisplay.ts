import { formatDurationSecond, formatLocalNumber, formatNumberUnit } from '@/localization/formats';
import {
  type Measure,
  type SeriesValues,
  type TrainingData,
  trainingSeriesFormatFieldKeys,
} from './trainingData';

/** Anything but a finite number above 0 means that the measure was not logged. */
export const isFieldValueValid = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0;

/** One value with its unit: "12.5 kg", "12 reps", "1min 30s", "75%". */
export function buildDisplayLabel(value: number, measure: Measure): string {
  const { unit, unitLabel, displayOptions } = measure;
  if (unit === 'second') return formatDurationSecond(value);
  if (unit === '') return `${formatLocalNumber(value, displayOptions)} ${unitLabel}`;
  return formatNumberUnit(unit === 'percent' ? value / 100 : value, unit, displayOptions);
}

/** The texts of a series' valid values, in display order. */
export const buildSeriesDisplayValue = (
  series: SeriesValues | null | undefined,
  { TrainingReportFieldMap }: TrainingData,
): string[] =>
  trainingSeriesFormatFieldKeys.flatMap((key) => {
    const value = series?.[key];
    return isFieldValueValid(value) ? buildDisplayLabel(value, TrainingReportFieldMap[key]) : [];
  });

/** Stands between the texts of a series. */
export const measureSeparator = '\u2005•\u2005';
