/*
 * Makes the starting answers of both wizards from what is already known of the member. Numbers
 * from the account, the assessment and the last weighing are brought into the form's ranges; what
 * is missing stays empty for the member to fill in.
 */
import { cleanPhoneNumber } from '@/features/shared/phone/phoneNumbers';
import { DateUtils } from '@/localization/DateUtils';
import type { Athlete } from '@/stores/account/athleteApi';
import type { FormReport } from '@/stores/assessments/assessmentApi';
import type { NutritionDietRecord } from '@/stores/nutrition/nutritionDietApi';
import { activities, clampField, type FormAnswers, pickBodyValues } from './formFields';

/** What the app knows of the member's body already. */
export type KnownValues = [athlete: Athlete, report: FormReport, lastWeight: number | undefined];

export function prefillBody([athlete, report, lastWeight]: KnownValues, now: number): FormAnswers {
  const { gender, birthdate } = athlete;
  // The level is a position in `activities`: 2 gives `active`, while 3 or no level gives
  // undefined. The goal starts at the last weight.
  return {
    gender,
    age: clampField(
      'age',
      DateUtils.isDate(birthdate) ? DateUtils.date(now).diff(birthdate, 'year') : null,
    ),
    height: clampField('height', report.height),
    weight: clampField('weight', lastWeight),
    weightGoal: clampField('weightGoal', lastWeight),
    activity: activities.find((_, level) => level === report.activity),
  };
}

export function prefillDiagnostic(
  known: KnownValues,
  diet: NutritionDietRecord | null,
  now: number,
): FormAnswers {
  const [{ firstname, lastname, email, phone }] = known;
  // A diet replaces the other sources as a whole: a field it lacks is not filled from the account
  // or the assessment.
  const body = diet ? pickBodyValues(diet) : prefillBody(known, now);
  return { ...body, firstname, lastname, email, phone: cleanPhoneNumber(phone) };
}
