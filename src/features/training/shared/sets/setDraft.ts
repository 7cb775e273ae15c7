import {
  isFieldValueValid,
  type Measure,
  type SeriesKey,
  trainingSeriesFormatFieldKeys,
} from '@/stores/reference/trainingData';

/** Fields that are no series measure, such as a series' id, are ignored. */
export type SetField = { key: string; value?: number | string | null };
export type SetValues = { [key in SeriesKey]?: number };

/** A set while it is being edited. A shown measure may stand at 0. */
type SetDraft = { shown: SeriesKey[]; values: SetValues };

type Measures = Record<SeriesKey, Measure>;

export const isSeriesKey = (key: string): key is SeriesKey =>
  trainingSeriesFormatFieldKeys.some((each) => each === key);

/** A null measure is left out, or the editor would fill it with its default. */
export const fieldsOf = (
  values: Record<string, SetField['value']> | null | undefined,
): SetField[] =>
  Object.entries(values ?? {}).flatMap(([key, value]) => (value == null ? [] : { key, value }));

const loggedKeys = (values: SetValues) =>
  trainingSeriesFormatFieldKeys.filter((key) => isFieldValueValid(values[key]));

export function startDraft(fields: readonly SetField[], measures: Measures): SetDraft {
  const values: SetValues = {};
  for (const { key, value } of fields) {
    if (!isSeriesKey(key)) continue;
    const number = Number.parseFloat(String(value));
    values[key] = Number.isFinite(number) ? number : measures[key].defaultValue;
  }
  return { shown: Object.keys(values).filter(isSeriesKey), values };
}

/** Hides a shown measure or shows a hidden one at its default. Measures at 0 are hidden too. */
export function toggleMeasure(draft: SetDraft, key: SeriesKey, measures: Measures): SetDraft {
  const value = draft.shown.includes(key) ? undefined : measures[key].defaultValue;
  const values = { ...draft.values, [key]: value };
  return { shown: loggedKeys(values), values };
}

export const withValue = (draft: SetDraft, key: SeriesKey, value: number): SetDraft => ({
  ...draft,
  values: { ...draft.values, [key]: value },
});

export const getLoggedValues = ({ values }: SetDraft): SetValues =>
  Object.fromEntries(loggedKeys(values).map((key) => [key, values[key]]));

const secondsPerMinute = 60;

const minuteLabelOf = ({ unitOptions }: Measure) =>
  unitOptions?.find(({ value }) => value === 'minute')?.unitLabel;

/** What a stepper starts with: a duration of whole minutes is shown in minutes. */
export function toStepper(value: number, measure: Measure): { number: number; unit: string } {
  const minuteLabel = minuteLabelOf(measure);
  return minuteLabel && value > 0 && value % secondsPerMinute === 0
    ? { number: value / secondsPerMinute, unit: minuteLabel }
    : { number: value, unit: measure.unitLabel };
}

/** The value to store for what a stepper shows. */
export function fromStepper(number: number, unit: string | undefined, measure: Measure): number {
  if (!unit || unit !== minuteLabelOf(measure)) return number;
  // 4.1 minutes would otherwise be 245.99999999999997 seconds.
  const seconds = Math.round(number * secondsPerMinute * 100) / 100;
  return Math.min(Math.max(seconds, measure.minValue), measure.maxValue);
}
