import { formatLocalNumber } from '@/localization/formats';
import {
  buildDisplayLabel,
  buildSeriesDisplayValue,
  isFieldValueValid,
  type SeriesKey,
  type SeriesValues,
  type TrainingData,
  trainingSeriesFormatFieldKeys,
} from '@/stores/reference/trainingData';
import type { BlockExercise } from '@/stores/training/workoutApi';

export type SeriesCell = {
  key: SeriesKey;
  text: string;
  /** From the planned value; 0 when none is planned. */
  difference: number;
  /** Without sign or unit. */
  differenceText: string;
};

const numberOfDisplayedFields = 3;

/** The values that a series line shows. With none, the line shows its prompt instead. */
export const seriesCells = (
  values: SeriesValues | null | undefined,
  planned: SeriesValues | null | undefined,
  { TrainingReportFieldMap }: TrainingData,
): SeriesCell[] =>
  trainingSeriesFormatFieldKeys
    .flatMap((key) => {
      const value = values?.[key];
      if (!isFieldValueValid(value)) return [];
      const plan = planned?.[key];
      // Rounded as it is written, or 0.1 + 0.2 against 0.3 would get an arrow and a 0.
      const difference = Number.isFinite(plan) ? Number((value - Number(plan)).toFixed(3)) || 0 : 0;
      return {
        key,
        text: buildDisplayLabel(value, TrainingReportFieldMap[key]),
        difference,
        differenceText: formatLocalNumber(Math.abs(difference)),
      };
    })
    .slice(0, numberOfDisplayedFields);

/** Sums up what the coach planned. A note that has no room on the line is only announced. */
export function previewSeries(
  { seriesFormats, formatComment }: Pick<BlockExercise, 'seriesFormats' | 'formatComment'>,
  trainingData: TrainingData,
  commented: string,
): string[] {
  const parts = buildSeriesDisplayValue(seriesFormats[0], trainingData);
  if (seriesFormats.length > 1) {
    parts.unshift(
      buildDisplayLabel(seriesFormats.length, trainingData.TrainingReportFieldMap.seriesCount),
    );
  }
  if (formatComment) parts.push(parts.length <= 1 ? formatComment : commented);
  return parts;
}
