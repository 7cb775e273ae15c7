import type { NutritionDiet } from '@/stores/nutrition/nutritionDietApi';
import type { NutritionRecipeIngredient } from '@/stores/nutrition/nutritionRecipeApi';

export type PortionMeal = 'lunch' | 'dinner';
type Line = NutritionRecipeIngredient;

const foodKinds = ['starch', 'fat', 'protein', 'vegetable', 'dairyProduce', 'fruit'] as const;
type FoodKind = (typeof foodKinds)[number] | 'other';

const hourMealTransition = 15;

export const getDefaultMeal = (now: number): PortionMeal =>
  new Date(now).getHours() < hourMealTransition ? 'lunch' : 'dinner';

/** A type that the app does not know is listed with the seasonings. */
const kindOf = ({ type }: Line): FoodKind =>
  type?.startsWith('starch') ? 'starch' : (foodKinds.find((kind) => kind === type) ?? 'other');

/** The groups in the order in which their kinds first occur. */
export function groupIngredients(lines: readonly Line[]): [FoodKind, Line[]][] {
  const kinds = [...new Set(lines.map(kindOf))];
  return kinds.map((kind) => [kind, lines.filter((line) => kindOf(line) === kind)]);
}

const positive = (value: number | null | undefined) =>
  typeof value === 'number' && Number.isFinite(value) && value > 0 ? value : 0;

/**
 * A line's share of the diet's portion, in whole grams. There is none for a seasoning, for a line
 * with a quantity of its own, and where the portion or the line's weight is missing.
 */
export function getPortionInGrams(
  line: Line,
  group: readonly Line[],
  diet: NutritionDiet | null,
  meal: PortionMeal,
): number | undefined {
  if (!diet || line.quantity || !line.type || line.type === 'other') return undefined;
  const portion = positive(diet.portion?.[diet.currentPhase]?.[meal]?.[line.type]);
  const weight = positive(line.weight);
  if (!portion || !weight) return undefined;
  const sharesPortion = (other: Line) =>
    kindOf(line) === 'starch' ? kindOf(other) === 'starch' : other.type === line.type;
  const totalWeight = group
    .filter((other) => !other.quantity && sharesPortion(other))
    .reduce((sum, other) => sum + positive(other.weight), 0);
  return Math.round((weight * portion) / totalWeight);
}
