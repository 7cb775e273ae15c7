import { formatLocalNumber } from '@/localization/formats';
import { buildDisplayLabel, isFieldValueValid } from '@/stores/reference/measureDisplay';
import {
  type SeriesKey,
  type SeriesValues,
  type TrainingData,
  trainingSeriesFormatFieldKeys,
} from '@/stores/reference/trainingData';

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
