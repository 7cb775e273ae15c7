/*
 * Turns body values into a daily energy need, with averages in the gaps. The diet's variant feeds
 * the goal weight, not the present one, into the same formula. The formatted variant hands an
 * undefined need on, so callers can leave the figure out.
 */
import { formatLocalNumber } from '@/localization/formats';
import type { BodyValues, NutritionDietRecord } from '@/stores/nutrition/nutritionDietApi';

type Gender = BodyValues['gender'];
type Activity = BodyValues['activity'];

const averageBody = {
  female: { weight: 68, height: 160, factor: 0.963 },
  male: { weight: 79, height: 175, factor: 1.083 },
};
const averageAge = 30;
const activityFactor = { sedentary: 1.2, moderate: 1.55, active: 1.725 };
const kilocaloriesPerMegajoule = 1000 / 4.1855;

/**
 * Zero, negative, NaN and infinite values fall back too, which keeps the fractional powers below
 * finite.
 */
const positiveOr = (value: number | null | undefined, average: number) =>
  value && value > 0 && Number.isFinite(value) ? value : average;

/** The daily energy need in kcal: the basal rate after Black et al., times an activity factor. */
export function computeDailyCalories(
  gender: Gender,
  weight?: number | null,
  height?: number | null,
  age?: number | null,
  activity?: Activity | null,
): number {
  // A woman with only average values gets about 5.93 MJ; times 238.9 kcal per MJ and 1.55 that is
  // 2197.
  const average = averageBody[gender];
  const megajoules =
    average.factor *
    positiveOr(weight, average.weight) ** 0.48 *
    (positiveOr(height, average.height) / 100) ** 0.5 *
    positiveOr(age, averageAge) ** -0.13;
  // A missing or unknown activity counts as moderate.
  const factor = (activity && activityFactor[activity]) || activityFactor.moderate;
  return Math.round(megajoules * kilocaloriesPerMegajoule * factor);
}

/** The need at the goal weight. Without a gender there is none. */
export function computeDailyCaloriesDiet(diet: NutritionDietRecord): number | undefined {
  const { gender, weightGoal, height, age, activity } = diet;
  // Gender selects both the averages and the formula's factor, so nothing can be computed without
  // it.
  if (gender !== 'female' && gender !== 'male') return undefined;
  return computeDailyCalories(gender, weightGoal, height, age, activity);
}

export function formatDailyCalories(diet: NutritionDietRecord): string | undefined {
  const calories = computeDailyCaloriesDiet(diet);
  return calories === undefined ? undefined : formatLocalNumber(calories);
}
