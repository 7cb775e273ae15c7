/*
 * Describes the member's diet and diagnostic and makes the requests that read and change them.
 * Both are read through `queryLastMine`, which turns a "not found" answer into null, so that
 * having none is a normal result and not an error. The server sends the dates of a diet's phases,
 * and `withCurrentPhase` works out from them which phase applies now. The requests that change
 * something promise no usable answer, so callers have to read the record again.
 */
import { apiPath } from '@/app/http/apiPath';
import { queryRecord, type Shape } from '@/app/http/checkedQueries';
import {
  HttpStatusCode,
  initQueryManager,
  isServerError,
  type RequestPair,
} from '@/app/http/QueryManager';
import { DateUtils } from '@/localization/DateUtils';

const { query } = initQueryManager();

export type DietKey = 'dietWeightLoss' | 'dietBulking' | 'dietEndurance' | 'dietCutting';
type DietPhase = 'phaseAttack' | 'phaseStabilization' | 'phaseBalance';

/** What the forms of the diet and of the diagnostic ask. Centimetres and kilograms. */
export type BodyValues = {
  gender: 'female' | 'male';
  age: number;
  height: number;
  weight: number;
  weightGoal: number;
  activity: 'sedentary' | 'moderate' | 'active';
};

/**
 * The kind of diet is set at creation only, since `nutritionDietEdit` accepts just the body
 * values.
 */
export type NutritionDietBody = BodyValues & { dietKey: DietKey };

/** Ingredient type to grams. */
type MealPortions = Record<string, number | null | undefined>;

/**
 * Any body value may be missing or null in a stored diet. Only `dietKey` can be relied on.
 */
export type NutritionDietRecord = { [field in keyof BodyValues]?: BodyValues[field] | null } & {
  dietKey: DietKey;
  createdAt?: string | null;
  /** When each phase of a weight-loss diet starts. */
  phaseAttackDate?: string | null;
  phaseStabilizationDate?: string | null;
  phaseBalanceDate?: string | null;
  /**
   * Portions are looked up by phase first and then by meal, and each level may be missing.
   */
  portion?: { [phase in DietPhase]?: { lunch?: MealPortions; dinner?: MealPortions } } | null;
};

export const nutritionDietGetLastMine = (): RequestPair<NutritionDietRecord | null> =>
  queryLastMine<NutritionDietRecord>('nutritionDiet', {
    needs: ['dietKey'],
    optionalTexts: [
      'dietKey',
      'createdAt',
      'phaseAttackDate',
      'phaseStabilizationDate',
      'phaseBalanceDate',
    ],
  });

export const nutritionDietCreate = (body: NutritionDietBody): RequestPair<unknown> =>
  query(apiPath('nutritionDiet'), { method: 'POST', body });

/**
 * Only the fields in `body` are sent. The path names the latest diet, whereas creation and
 * deletion address the resource itself.
 */
export const nutritionDietEdit = (body: Partial<BodyValues>): RequestPair<unknown> =>
  query(apiPath('nutritionDiet', 'lastMine'), { method: 'PATCH', body });

export const nutritionDietDelete = (): RequestPair<unknown> =>
  query(apiPath('nutritionDiet'), { method: 'DELETE' });

export type NutritionDiet = NutritionDietRecord & {
  /** The phase at the moment when the diet was loaded. */
  currentPhase: DietPhase;
};

/** Only weight loss has phases. One whose date is missing or unreadable has not begun. */
export function getDietPhase(diet: NutritionDietRecord, now: number): DietPhase {
  // The comparison is strict, so a phase begins just after its date and not at that very
  // millisecond. An unreadable date gives NaN, for which it is false.
  const hasBegun = (date?: string | null) => !!date && DateUtils.date(date).valueOf() < now;
  // The last phase is tested first, because its start outweighs the earlier dates. With
  // stabilization on 15 May and balance on 15 June, 1 June fails this test and passes the next,
  // while 1 July ends here.
  if (diet.dietKey !== 'dietWeightLoss' || hasBegun(diet.phaseBalanceDate)) return 'phaseBalance';
  // `phaseAttackDate` plays no part: the attack phase is what remains when neither later phase has
  // begun, even before its own date.
  return hasBegun(diet.phaseStabilizationDate) ? 'phaseStabilization' : 'phaseAttack';
}

export const withCurrentPhase = (diet: NutritionDietRecord | null): NutritionDiet | null =>
  diet && { ...diet, currentPhase: getDietPhase(diet, Date.now()) };

/** The member's latest record of a resource, or null when there is none. */
function queryLastMine<T extends object>(
  resource: string,
  shape?: Shape<T>,
): RequestPair<T | null> {
  const [answer, request] = queryRecord<T>(apiPath(resource, 'lastMine'), {}, shape);
  // Only a server error with the status "not found" means that there is no record. Other failures
  // are thrown again, so a lost connection is not mistaken for a member without a diet.
  const noneIfNotFound = (error: unknown) => {
    if (isServerError(error) && error.statusCode === HttpStatusCode.notFound) return null;
    throw error;
  };
  // Only the promise is replaced. The request is handed on as it came, so the caller still holds
  // the one that was started.
  return [answer.catch(noneIfNotFound), request];
}

/** The member's latest diagnostic at the meal-delivery partner. */
export type NutritionCheefDiagnostic = { cheefDiagnosticUrl?: string | null };

export type NutritionCheefDiagnosticBody = BodyValues & {
  musculature: 'little' | 'medium' | 'high' | 'significant';
  skeleton: 'unknown' | 'thin' | 'medium' | 'thick';
  firstname: string;
  lastname?: string | null;
  email?: string | null;
  phone?: string | null;
  clubId: string;
};

export const nutritionCheefDiagnosticGetLastMine =
  (): RequestPair<NutritionCheefDiagnostic | null> =>
    queryLastMine<NutritionCheefDiagnostic>('nutritionCheefDiagnostic', {
      optionalTexts: ['cheefDiagnosticUrl'],
    });

/**
 * Null and empty contact fields are replaced by undefined after the spread. Placed before it, they
 * would be overwritten by the raw values.
 */
export const nutritionCheefDiagnosticCreate = (
  body: NutritionCheefDiagnosticBody,
): RequestPair<unknown> =>
  query(apiPath('nutritionCheefDiagnostic'), {
    method: 'POST',
    body: {
      ...body,
      lastname: body.lastname || undefined,
      email: body.email || undefined,
      phone: body.phone || undefined,
    },
  });

/** Whether the member's subscription at the club includes the nutrition area. */
export const accessGrantedNutritionGet = (clubId: string): RequestPair<{ hasAccess?: unknown }> =>
  queryRecord(apiPath('accessGranted', { clubId, targetedAccessGranted: 'nutrition' }));
