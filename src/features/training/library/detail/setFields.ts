import {
  isFieldValueValid,
  type MeasureKey,
  type MeasureValues,
} from '@/stores/reference/trainingData';
import { getLoggedMeasures } from '../../shared/sets/reportList';
import { isSeriesKey, type SetField, type SetValues } from '../../shared/sets/setDraft';
import type { DetailExercise } from './loadExerciseDetail';

type Format = MeasureValues | null | undefined;
type Plan = Pick<DetailExercise, 'seriesFormats' | 'reportFields'>;

/** The measures to log: those of `format`, else of the first planned set, else the defaults. */
function getReportFieldList(format: Format, exercise: Plan): MeasureKey[] {
  const logged = [format, exercise.seriesFormats?.[0]]
    .map(getLoggedMeasures)
    .find((measures) => measures.length > 0);
  return (
    logged?.map(({ key }) => key) ?? (Object.keys(exercise.reportFields ?? {}) as MeasureKey[])
  );
}

const toFields = (keys: MeasureKey[], sources: Format[]): SetField[] =>
  keys.map((key) => ({
    key,
    value: sources.map((source) => source?.[key]).find(isFieldValueValid),
  }));

/** A new set starts from the newest one, else from the plan. */
export const getFieldsToAdd = (newest: Format, exercise: Plan): SetField[] =>
  toFields(getReportFieldList(newest, exercise), [newest, exercise.seriesFormats?.[0]]);

export const getFieldsToEdit = (format: Format, exercise: Plan): SetField[] =>
  toFields(getReportFieldList(format, exercise), [format]);

/** The server replaces a format as a whole, so the measures that the editor lacks go along. */
export function withEditedValues(format: Format, values: SetValues): MeasureValues {
  const others = getLoggedMeasures(format).filter(({ key }) => !isSeriesKey(key));
  return { ...values, ...Object.fromEntries(others.map(({ key, value }) => [key, value])) };
}
