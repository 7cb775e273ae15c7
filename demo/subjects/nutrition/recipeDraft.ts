import type { DishName } from '../../pictures/dish/dishes.ts';
import type { DietKey } from './diets.ts';
import type { IngredientKey } from './ingredients.ts';

type Wording = [name: string, description: string, ...steps: string[]];

/** A recipe for one. */
export type RecipeDraft = {
  dish: DishName;
  minutes: [preparing: number, resting: number, cooking: number];
  difficulty: 0 | 1 | 2 | 3;
  grams: [protein: number, fat: number, carbohydrate: number, fibre: number];
  dietTags: DietKey[];
  mealTags: ('breakfast' | 'lunch' | 'snack' | 'dinner')[];
  /** A text is a fixed amount, a number the share of the diet's portion of that kind of food. */
  lines: Partial<Record<IngredientKey, string | number>>;
  en: Wording;
  fr: Wording;
};
