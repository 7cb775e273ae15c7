/*
 * Places RecipesLoadFailure once above two recipe rows, which differ just in their meals and
 * title: lunch and dinner fill the first, breakfast and snack the second, both for the diet passed
 * in.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { NutritionRecipeWidget } from './NutritionRecipeWidget';
import { RecipesLoadFailure } from './RecipesLoadFailure';

/** A diet's savoury and sweet recipes, in a row each. */
export function MealRecipeRows({ dietKey }: { dietKey: DietKey }) {
  const { localText } = useTranslation('NutritionCommon');
  return (
    <>
      <RecipesLoadFailure />
      <NutritionRecipeWidget
        dietKey={dietKey}
        mealTags={['lunch', 'dinner']}
        title={localText.recipesSalt}
      />
      <NutritionRecipeWidget
        dietKey={dietKey}
        mealTags={['breakfast', 'snack']}
        title={localText.recipesSugar}
      />
    </>
  );
}
