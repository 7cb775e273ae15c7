import type { DietKey } from './nutritionDietApi';
import type { Meal, NutritionRecipe } from './nutritionRecipeApi';

type Wanted<Tag> = Tag | readonly Tag[] | '' | null | undefined;
export type RecipeTagFilter = { dietTags?: Wanted<DietKey>; mealTags?: Wanted<Meal> };

const hasAny = (tags: string[], wanted: Wanted<string>) =>
  !wanted || [wanted].flat().some((tag) => tags.includes(tag));

/** The recipes for one of the diets and one of the meals. An empty list lets none pass. */
export const filterRecipesByTags = (
  recipes: NutritionRecipe[],
  { dietTags, mealTags }: RecipeTagFilter = {},
): NutritionRecipe[] =>
  recipes.filter(
    (recipe) => hasAny(recipe.dietTags, dietTags) && hasAny(recipe.mealTags, mealTags),
  );
