/*
 * Narrows recipes in two steps. Meal, diet and difficulty give the candidates, where one match per
 * filter is enough. The chosen ingredients, which must all be in a recipe, are applied after that.
 */
import { byName } from '@/localization/textFunctions';
import type { NutritionIngredient, NutritionRecipe } from '@/stores/nutrition/nutritionRecipeApi';

export type RecipeFilterKey = 'meal' | 'dietKey' | 'ingredients' | 'difficulty';
export type RecipeFilter = { [key in RecipeFilterKey]?: readonly (string | number)[] };

/**
 * A missing choice lets everything pass, an empty list nothing.
 */
const hasOneOf = (values: readonly unknown[], chosen?: readonly unknown[]) =>
  !chosen || values.some((value) => chosen.includes(value));

/** The recipes that pass, and the ingredients that are worth offering beside the other filters. */
export function filterRecipes(
  all: readonly NutritionRecipe[],
  catalogue: readonly NutritionIngredient[],
  { meal, dietKey, difficulty, ingredients = [] }: RecipeFilter,
) {
  const candidates = all.filter(
    (recipe) =>
      hasOneOf(recipe.mealTags, meal) &&
      hasOneOf(recipe.dietTags, dietKey) &&
      hasOneOf([recipe.difficulty], difficulty),
  );
  const used = candidates.flatMap((recipe) => recipe.ingredients.map(({ id }) => id));
  // Taken from the candidates before the ingredient filter. The chosen ones are added so that they
  // stay in the list even when no candidate uses them.
  const offered = new Set([...ingredients, ...used]);
  return {
    recipes: candidates.filter((recipe) =>
      ingredients.every((id) => recipe.ingredients.some((line) => line.id === id)),
    ),
    ingredientChoices: catalogue
      .filter(({ id }) => offered.has(id))
      .map(({ id, name }) => ({ id, name: name ?? '' }))
      .sort(byName),
  };
}
