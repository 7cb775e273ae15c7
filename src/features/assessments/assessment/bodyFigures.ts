import { DateUtils } from '@/localization/DateUtils';
import type { Athlete } from '@/stores/account/athleteApi';
import type { FormReport } from '@/stores/assessments/assessmentApi';

/** What the assessment shows. Null is an emptied line, undefined one that was never filled in. */
export type Assessment = FormReport & {
  gender?: Athlete['gender'];
  birthdate?: Date | null;
  /** In kilograms. */
  weight?: number;
  /** The maximum heart rate. */
  fcm?: number;
};

type Reason = 'missingBirthDate' | 'missingInformations' | 'missingWeight' | 'missingActivity';
/** A computed value, or the key of the text that says why there is none. */
type Figure = { value: number; reason?: undefined } | { value?: undefined; reason: Reason };

const activityFactors = [1.37, 1.55, 1.8];

const isNumber = (value: unknown): value is number => Number.isFinite(value);
/** A height or weight of 0 makes no figure that is worth showing. */
const toFigure = (value: number): Figure =>
  isNumber(value) && value > 0 ? { value } : { reason: 'missingInformations' };

/** In kilocalories a day. */
export function restingCalories(assessment: Assessment, now: number): Figure {
  const { gender, birthdate, height, weight, activity } = assessment;
  if (!birthdate) return { reason: 'missingBirthDate' };
  if (!isNumber(height)) return { reason: 'missingInformations' };
  if (!isNumber(weight)) return { reason: 'missingWeight' };
  const activityFactor = activityFactors[activity ?? -1];
  if (!activityFactor) return { reason: 'missingActivity' };

  const age = DateUtils.date(now).diff(birthdate, 'year');
  const sexFactor = gender === 'female' ? 230 : 259;
  return toFigure(
    activityFactor * sexFactor * weight ** 0.48 * (height / 100) ** 0.48 * age ** -0.13,
  );
}

export function bodyMassIndex({ height, weight }: Assessment): Figure {
  if (!isNumber(height)) return { reason: 'missingInformations' };
  if (!isNumber(weight)) return { reason: 'missingWeight' };
  return toFigure(weight / (height / 100) ** 2);
}
