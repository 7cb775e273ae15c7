/*
 * Describes the measures of a training, with their units, limits and labels, and turns logged
 * values into text. The two key lists set which measures exist and in what order they appear, and
 * the `measures` table adds what no language changes. `getTrainingData` joins both with the texts
 * and gives each set of measures as a list and as a map by key. The display functions take their
 * measure from that result, so the unit and its label always come from the same record.
 */
import { formatDurationSecond, formatLocalNumber, formatNumberUnit } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Translations } from '@/localization/loadTranslations';

/**
 * What one series can hold. This order is also the order in which the values of a series are
 * displayed.
 */
export const trainingSeriesFormatFieldKeys = [
  'load',
  'repetition',
  'distance',
  'duration',
  'maxLoadPercent',
] as const;

/**
 * Begins with the keys of a series, so those come first in the report as well, in the same order.
 * A key added here also needs a row in `measures`.
 */
export const trainingReportFieldKeys = [
  ...trainingSeriesFormatFieldKeys,
  'seriesCount',
  'pauseTimeSeries',
  'pauseTimeExercise',
] as const;

export type SeriesKey = (typeof trainingSeriesFormatFieldKeys)[number];
export type MeasureKey = (typeof trainingReportFieldKeys)[number];

/** Kilograms, kilometres, seconds, percent and counts. See `isFieldValueValid` for what counts. */
export type MeasureValues = { [key in MeasureKey]?: number | null };
export type SeriesValues = Pick<MeasureValues, SeriesKey>;
/** One planned series. */
export type SeriesFormat = SeriesValues & { id?: string };

/**
 * `Key` narrows the measure to certain keys, so that a series field cannot be, say, `seriesCount`.
 */
export type Measure<Key extends MeasureKey = MeasureKey> = {
  key: Key;
  /** Empty for a plain count. */
  unit: 'kilogram' | 'kilometer' | 'second' | 'percent' | '';
  defaultValue: number;
  minValue: number;
  /**
   * 1000 unless the table says otherwise. For `duration` it is 86 400 seconds, which is 24 hours.
   */
  maxValue: number;
  /**
   * Given only for the load and the distance.
   */
  displayOptions?: { maximumFractionDigits: number };
  label: string;
  unitLabel: string;
  /** The units in which a duration can be typed. It is always stored in seconds. */
  unitOptions?: { value: 'second' | 'minute'; label: string; unitLabel: string }[];
};

type Difficulty = { id: number; name: string };

export type TrainingData = {
  TrainingDifficultyListData: Difficulty[];
  /**
   * Partial, because any number can be looked up while only 1, 2 and 3 have an entry.
   */
  TrainingDifficultyMap: Partial<Record<number, Difficulty>>;
  TrainingReportFields: Measure[];
  /**
   * Holds the same objects as `TrainingReportFields`.
   */
  TrainingReportFieldMap: Record<MeasureKey, Measure>;
  TrainingSeriesFields: Measure<SeriesKey>[];
  TrainingSeriesFieldMap: Record<SeriesKey, Measure<SeriesKey>>;
};

type Texts = Partial<Translations['TrainingData']>;

/**
 * `text` is the key of the measure's texts, and `decimals` the most digits shown after the point:
 * with 2, a load of 12.456 reads 12.46 kg.
 */
const measures = {
  load: { text: 'reportFieldsLoad', unit: 'kilogram', decimals: 2 },
  repetition: { text: 'reportFieldsRepetition', unit: '' },
  distance: { text: 'reportFieldsDistance', unit: 'kilometer', decimals: 3 },
  duration: { text: 'reportFieldsDuration', unit: 'second', maxValue: 86_400 },
  maxLoadPercent: { text: 'reportFieldsMaxLoadPercent', unit: 'percent' },
  seriesCount: { text: 'reportFieldsSeriesCount', unit: '' },
  pauseTimeSeries: { text: 'reportFieldsPauseTimeSeries', unit: 'second' },
  pauseTimeExercise: { text: 'reportFieldsPauseTimeExercise', unit: 'second' },
} as const;

/**
 * The empty strings come first so that the texts overwrite them. Without texts the spread adds
 * nothing and they remain.
 */
const getDurationUnits = (texts: Texts): Measure['unitOptions'] =>
  (['second', 'minute'] as const).map((value) => ({
    value,
    label: '',
    unitLabel: '',
    ...texts.reportFieldsDuration?.unitOptions[value],
  }));

function getMeasure<Key extends MeasureKey>(key: Key, texts: Texts): Measure<Key> {
  // Typed as the union of all rows, so that the `in` checks below can tell which rows have a
  // `maxValue` or `decimals`.
  const row: (typeof measures)[MeasureKey] = measures[key];
  return {
    key,
    unit: row.unit,
    defaultValue: 5,
    minValue: 0,
    maxValue: 'maxValue' in row ? row.maxValue : 1000,
    ...('decimals' in row && { displayOptions: { maximumFractionDigits: row.decimals } }),
    label: texts[row.text]?.label ?? '',
    unitLabel: texts[row.text]?.unit ?? '',
    ...(key === 'duration' && { unitOptions: getDurationUnits(texts) }),
  };
}

/**
 * The cast promises an entry for every key, which holds only if the list is complete, as both
 * lists in `getTrainingData` are.
 */
const byKey = <Key extends MeasureKey>(list: Measure<Key>[]) =>
  Object.fromEntries(list.map((measure) => [measure.key, measure])) as Record<Key, Measure<Key>>;

/** The measures and difficulty levels. Without texts their labels are empty. */
export function getTrainingData(texts: Texts = {}): TrainingData {
  const levels = ([1, 2, 3] as const).map((id) => ({
    id,
    name: texts[`difficultyLabel${id}`] ?? '',
  }));
  // The two lists are built separately, so the load of a series and the load of a report are equal
  // in content but are different objects.
  const reportFields = trainingReportFieldKeys.map((key) => getMeasure(key, texts));
  const seriesFields = trainingSeriesFormatFieldKeys.map((key) => getMeasure(key, texts));
  return {
    TrainingDifficultyListData: levels,
    TrainingDifficultyMap: Object.fromEntries(levels.map((level) => [level.id, level])),
    TrainingReportFields: reportFields,
    TrainingReportFieldMap: byKey(reportFields),
    TrainingSeriesFields: seriesFields,
    TrainingSeriesFieldMap: byKey(seriesFields),
  };
}

/** The measures and difficulty levels in the app's language. */
export function useTrainingData(): TrainingData {
  const { localText } = useTranslation('TrainingData');
  return getTrainingData(localText);
}

/** Anything but a finite number above 0 means that the measure was not logged. */
export const isFieldValueValid = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0;

/** One value with its unit: "12.5 kg", "12 reps", "1min 30s", "75%". */
export function buildDisplayLabel(value: number, measure: Measure): string {
  const { unit, unitLabel, displayOptions } = measure;
  // Durations leave first because their formatter takes neither a unit label nor display options.
  if (unit === 'second') return formatDurationSecond(value);
  if (unit === '') return `${formatLocalNumber(value, displayOptions)} ${unitLabel}`;
  // The percent format expects a fraction: 75 is passed on as 0.75 and reads 75%.
  return formatNumberUnit(unit === 'percent' ? value / 100 : value, unit, displayOptions);
}

/** The texts of a series' valid values, in display order. */
export const buildSeriesDisplayValue = (
  series: SeriesValues | null | undefined,
  { TrainingReportFieldMap }: TrainingData,
): string[] =>
  trainingSeriesFormatFieldKeys.flatMap((key) => {
    // Undefined when there is no series at all, so the result is then an empty list.
    const value = series?.[key];
    // `flatMap` drops the empty array, so a value that was not logged leaves no gap among the
    // texts.
    return isFieldValueValid(value) ? buildDisplayLabel(value, TrainingReportFieldMap[key]) : [];
  });

/** Stands between the texts of a series. */
export const measureSeparator = '\u2005•\u2005';
