/*
 * Turns the loosely typed fields of one analysis into the figures that the report draws, and
 * report ids into dates. Numeric fields go through `readNumber`, so the rest of the code deals
 * with a finite number or undefined. What lacks its inputs is left out: a bar without its bounds,
 * a composition without a weight, a set of segments without a figure.
 */
import { DateUtils } from '@/localization/DateUtils';
import type { UserData } from '@/stores/assessments/assessmentApi';

export type BarLine = {
  label: 'weight' | 'muscle' | 'fat' | 'imc' | 'tgc';
  value: number;
  lowerNumber: number;
  upperNumber: number;
  unit: string;
};

export type Segment = { value?: number; percent?: number };
export type BodyData = Record<keyof typeof segmentCodes, Segment>;

const segmentCodes = { rightArm: 'RA', leftArm: 'LA', trunk: 'T', rightLeg: 'RL', leftLeg: 'LL' };
const shareCodes = [
  ['water', 'TBW'],
  ['protein', 'PROTEIN'],
  ['mineral', 'MINERAL'],
  ['fat', 'BFM'],
] as const;

/** An analyser may send a number as a text. */
function readNumber(field: unknown): number | undefined {
  // The trim check matters because `Number('')` is 0: a blank text would otherwise pass for a
  // measured zero.
  const value = typeof field === 'string' && field.trim() ? Number(field) : field;
  return typeof value === 'number' && Number.isFinite(value) ? value : undefined;
}

/** What the report shows of one analysis. */
export function parseUserReport(userData: UserData) {
  const read = (code: string) => readNumber(userData[code]);

  // Returns a list of one or none, so that the callers can spread it. `fat` takes its value from
  // `BFM` but its bounds from `PBFM_MIN` and `PBFM_MAX`.
  const bar = (
    label: BarLine['label'],
    unit: string,
    code: string,
    boundsCode = code,
  ): BarLine[] => {
    const [value, lowerNumber, upperNumber] = [code, `${boundsCode}_MIN`, `${boundsCode}_MAX`].map(
      read,
    );
    if (value === undefined || lowerNumber === undefined || upperNumber === undefined) return [];
    return [{ label, unit, value, lowerNumber, upperNumber }];
  };

  const segments = (massPrefix: string, percentPrefix: string): BodyData | undefined => {
    const entries = Object.entries(segmentCodes).map(
      ([name, code]) =>
        [name, { value: read(massPrefix + code), percent: read(percentPrefix + code) }] as const,
    );
    // Zeros alone count as nothing measured, but one other figure keeps the whole set, zeros
    // included.
    const hasValues = entries.some(([, { value, percent }]) => value || percent);
    return hasValues ? (Object.fromEntries(entries) as BodyData) : undefined;
  };

  // A weight of 0 is treated like a missing one, which also rules out a division by zero below.
  const weight = read('WT');
  return {
    score: read('TOT_SCORE'),
    pdfUrl: typeof userData.report === 'string' ? userData.report : undefined,
    composition: weight
      ? {
          weight,
          shares: shareCodes.map(([name, code]) => ({ name, total: (read(code) ?? 0) / weight })),
        }
      : undefined,
    massBars: [
      ...bar('weight', 'kg', 'WT'),
      ...bar('muscle', 'kg', 'SMM'),
      ...bar('fat', 'kg', 'BFM', 'PBFM'),
    ],
    ratioBars: [...bar('imc', 'kg/m2', 'BMI'), ...bar('tgc', '%', 'PBF')],
    leanSegments: segments('L', 'PIL'),
    fatSegments: segments('F', 'PF'),
  };
}

export type Analysis = ReturnType<typeof parseUserReport>;

/** The day of an analysis, or nothing for an id that is no date. */
export function formatReportDate(reportId: string): string | undefined {
  // The strict flag rejects an id such as `20261303181500`, whose month would be 13, instead of
  // rolling it over into the next year.
  const date = DateUtils.date(reportId, 'YYYYMMDDHHmmss', true);
  return date.isValid() ? DateUtils.format(date, 'LL') : undefined;
}
