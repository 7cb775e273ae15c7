/*
 * Runs filterRecipes over three small recipes and compares joined ids: recipes in their input
 * order, ingredients sorted by name.
 */
import { expect, test } from 'vitest';
import type { Meal, NutritionRecipe } from '@/stores/nutrition/nutritionRecipeApi';
import { filterRecipes, type RecipeFilter } from './recipeFilter';

const recipe = (id: string, meal: Meal, difficulty: 0 | 1, ...used: string[]): NutritionRecipe => ({
  id,
  difficulty,
  mealTags: [meal],
  dietTags: [id === 'dal' ? 'dietEndurance' : 'dietBulking'],
  ingredients: used.map((name) => ({ id: name })),
  tags: [],
  instructions: [],
});
const all = [
  recipe('omelette', 'breakfast', 1, 'egg'),
  recipe('bowl', 'lunch', 0, 'rice', 'egg'),
  recipe('dal', 'dinner', 1, 'rice', 'lentils'),
];
/**
 * No recipe uses saffron, so it is not offered in any case.
 */
const catalogue = ['rice', 'saffron', 'lentils', 'egg'].map((id) => ({ id, name: id }));

// In the last case breakfast leaves only the omelette, which has egg. The chosen lentils rule it
// out, yet they stay on offer beside egg because they are chosen.
test.each<[RecipeFilter, string, string]>([
  [{}, 'omelette,bowl,dal', 'egg,lentils,rice'],
  [{ meal: ['lunch', 'dinner'], dietKey: ['dietBulking'] }, 'bowl', 'egg,rice'],
  [{ difficulty: [1, 2] }, 'omelette,dal', 'egg,lentils,rice'],
  [{ ingredients: ['egg', 'rice'] }, 'bowl', 'egg,lentils,rice'],
  [{ meal: ['breakfast'], ingredients: ['lentils'] }, '', 'egg,lentils'],
])('%j keeps "%s" and offers "%s"', (filter, kept, offered) => {
  const { recipes, ingredientChoices } = filterRecipes(all, catalogue, filter);
  expect(recipes.map(({ id }) => id).join()).toBe(kept);
  expect(ingredientChoices.map(({ id }) => id).join()).toBe(offered);
});
