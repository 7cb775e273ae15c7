/*
 * Keeps the fixed table of diets and the value lists behind the recipe filters. The array of diets
 * is the single source: the key list and the lookup map are built from it once, when the module
 * loads. Its order is also the order of the diet choices in the recipe filter.
 */
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import dietBulking from '../../../../assets/images/Nutrition/NutritionDiet/dietBulking.jpg';
import dietCutting from '../../../../assets/images/Nutrition/NutritionDiet/dietCutting.jpg';
import dietEndurance from '../../../../assets/images/Nutrition/NutritionDiet/dietEndurance.jpg';
import dietWeightLoss from '../../../../assets/images/Nutrition/NutritionDiet/dietWeightLoss.jpg';

type DietEntry = {
  dietKey: DietKey;
  picture: PictureSource;
  /** Fractions of the day's energy. */
  nutrientShares: { protein: number; fat: number; carbohydrate: number };
  /** Fractions of the day's energy: breakfast, snack, lunch, snack, dinner. */
  mealShares: readonly number[];
};

/**
 * A diet's nutrient shares add up to 1, and so do its meal shares, as in 0.2 + 0.05 + 0.35 + 0.05
 * + 0.35. Meal shares go by position, so a meal left out keeps its place as a 0, like the first
 * snack of dietCutting.
 */
const diets: readonly DietEntry[] = [
  {
    dietKey: 'dietWeightLoss',
    picture: dietWeightLoss,
    nutrientShares: { protein: 0.2, fat: 0.17, carbohydrate: 0.63 },
    mealShares: [0.2, 0.05, 0.35, 0.05, 0.35],
  },
  {
    dietKey: 'dietBulking',
    picture: dietBulking,
    nutrientShares: { protein: 0.2, fat: 0.17, carbohydrate: 0.63 },
    mealShares: [0.2, 0.1, 0.3, 0.1, 0.3],
  },
  {
    dietKey: 'dietEndurance',
    picture: dietEndurance,
    nutrientShares: { protein: 0.17, fat: 0.18, carbohydrate: 0.65 },
    mealShares: [0.2, 0.05, 0.35, 0.1, 0.3],
  },
  {
    dietKey: 'dietCutting',
    picture: dietCutting,
    nutrientShares: { protein: 0.31, fat: 0.17, carbohydrate: 0.52 },
    mealShares: [0.2, 0, 0.35, 0.1, 0.35],
  },
];
const dietKeys = diets.map(({ dietKey }) => dietKey);
const dietsMap = new Map(diets.map((diet) => [diet.dietKey, diet]));

export const getDietsArray = () => diets;
export const getDietKeys = (): readonly DietKey[] => dietKeys;
/** The server may name a diet that the app does not know. */
export const getDietsMap = (): ReadonlyMap<DietKey, DietEntry> => dietsMap;

/**
 * The filter lists the meals in this order, and as const turns the entries into literal types.
 */
export const mealArray = ['breakfast', 'lunch', 'snack', 'dinner'] as const;
/** 0 is "not specified". */
export const difficultyArray = [0, 1, 2, 3] as const;
export const recipeTagArray = ['vegan', 'glutenFree', 'lactoseFree'] as const;
