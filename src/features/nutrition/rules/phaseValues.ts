import { DateUtils } from '@/localization/DateUtils';
import type { NutritionDiet } from '@/stores/nutrition/nutritionDietApi';

export const dietPhases = ['phaseAttack', 'phaseStabilization', 'phaseBalance'] as const;

const dayInMs = 86_400_000;

/** Where the member stands in a weight-loss diet. The last phase has no days left. */
export function getPhaseValues(diet: NutritionDiet, now: number) {
  const index = dietPhases.indexOf(diet.currentPhase);
  const [since, next] = dietPhases.slice(index).map((phase) => diet[`${phase}Date`]);
  const daysAhead = next ? (DateUtils.date(next).valueOf() - now) / dayInMs : Number.NaN;
  // The held phase may have ended while the screen stayed open.
  const daysLeft = Number.isNaN(daysAhead) ? undefined : Math.max(0, 1 + Math.trunc(daysAhead));
  return { index, since, daysLeft };
}
