import { DateUtils } from '@/localization/DateUtils';
import type { DietPhase, NutritionDietRecord } from './nutritionDietApi';

export type NutritionDiet = NutritionDietRecord & {
  /** The phase at the moment when the diet was loaded. */
  currentPhase: DietPhase;
};

/** Only weight loss has phases. One whose date is missing or unreadable has not begun. */
export function getDietPhase(diet: NutritionDietRecord, now: number): DietPhase {
  const hasBegun = (date?: string | null) => !!date && DateUtils.date(date).valueOf() < now;
  if (diet.dietKey !== 'dietWeightLoss' || hasBegun(diet.phaseBalanceDate)) return 'phaseBalance';
  return hasBegun(diet.phaseStabilizationDate) ? 'phaseStabilization' : 'phaseAttack';
}

export const withCurrentPhase = (diet: NutritionDietRecord | null): NutritionDiet | null =>
  diet && { ...diet, currentPhase: getDietPhase(diet, Date.now()) };
