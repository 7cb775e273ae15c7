import { apiPath } from '@/app/http/apiPath';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { queryLastMine } from './queryLastMine';

const { query } = initQueryManager();

export type DietKey = 'dietWeightLoss' | 'dietBulking' | 'dietEndurance' | 'dietCutting';
export type DietPhase = 'phaseAttack' | 'phaseStabilization' | 'phaseBalance';

/** What the forms of the diet and of the diagnostic ask. Centimetres and kilograms. */
export type BodyValues = {
  gender: 'female' | 'male';
  age: number;
  height: number;
  weight: number;
  weightGoal: number;
  activity: 'sedentary' | 'moderate' | 'active';
};

export type NutritionDietBody = BodyValues & { dietKey: DietKey };

/** Ingredient type to grams. */
type MealPortions = Record<string, number | null | undefined>;

export type NutritionDietRecord = { [field in keyof BodyValues]?: BodyValues[field] | null } & {
  dietKey: DietKey;
  createdAt?: string | null;
  /** When each phase of a weight-loss diet starts. */
  phaseAttackDate?: string | null;
  phaseStabilizationDate?: string | null;
  phaseBalanceDate?: string | null;
  portion?: { [phase in DietPhase]?: { lunch?: MealPortions; dinner?: MealPortions } } | null;
};

export const nutritionDietGetLastMine = (): RequestPair<NutritionDietRecord | null> =>
  queryLastMine<NutritionDietRecord>('nutritionDiet', { needs: ['dietKey'] });

export const nutritionDietCreate = (body: NutritionDietBody): RequestPair<unknown> =>
  query(apiPath('nutritionDiet'), { method: 'POST', body });

export const nutritionDietEdit = (body: Partial<BodyValues>): RequestPair<unknown> =>
  query(apiPath('nutritionDiet', 'lastMine'), { method: 'PATCH', body });

export const nutritionDietDelete = (): RequestPair<unknown> =>
  query(apiPath('nutritionDiet'), { method: 'DELETE' });
