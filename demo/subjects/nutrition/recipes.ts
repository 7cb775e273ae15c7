/*
 * Builds the recipe and ingredient lists in one language from drafts and the ingredient table.
 * `toRecipe` derives calories and dietary tags instead of reading them from the draft, and shares
 * `toIngredient` with the ingredient list, so ids and names agree in both.
 */
import { idOf } from '../../kit/ids.ts';
import { dishPicture } from '../../pictures/addresses.ts';
import { breakfastsAndSnacks } from './breakfastsAndSnacks.ts';
import { type Ingredient, type IngredientKey, indications, ingredients } from './ingredients.ts';
import { mainDishes } from './mainDishes.ts';
import type { RecipeDraft } from './recipeDraft.ts';

/** Recipes belong to no club, so they come in the language of the app. */
export type RecipeLanguage = 'en' | 'fr';

const tagWithout = { animal: 'vegan', gluten: 'glutenFree', lactose: 'lactoseFree' };

function toIngredient(key: IngredientKey, language: RecipeLanguage) {
  const [, en, fr] = ingredients[key];
  return { id: idOf('nutritionIngredient', key), name: { en, fr }[language] };
}

function toRecipe(draft: RecipeDraft, language: RecipeLanguage) {
  const [name, description, ...instructions] = draft[language];
  const [prepTime, restTime, cookTime] = draft.minutes;
  const [protein, fat, carbohydrate, fibre] = draft.grams;
  // Carbohydrate and fibre are counted apart: 30 g protein, 40 g carbohydrate, 10 g fat and 5 g
  // fibre give 280 + 90 + 10 = 380.
  const calories = 4 * (protein + carbohydrate) + 9 * fat + 2 * fibre;
  // A text amount ends up as `quantity` with weight 1; a number becomes the weight itself.
  const lines = Object.entries(draft.lines) as [IngredientKey, string | number][];
  const traits = lines.flatMap(([key]) => (ingredients[key] as Ingredient).slice(3));
  // The English name feeds the id in both languages, so the language asked for has no influence on
  // it.
  return {
    id: idOf('nutritionRecipe', draft.en[0]),
    name,
    description,
    pictureFileName: dishPicture(draft.dish),
    prepTime,
    restTime,
    cookTime,
    portionCount: 1,
    difficulty: draft.difficulty,
    tags: Object.entries(tagWithout).flatMap(([trait, tag]) => (traits.includes(trait) ? [] : tag)),
    dietTags: draft.dietTags,
    mealTags: draft.mealTags,
    nutritionalValues: { calories, protein, fat, carbohydrate, fibre },
    instructions,
    ingredients: lines.map(([key, amount]) => ({
      ...toIngredient(key, language),
      type: ingredients[key][0],
      indication: indications[key]?.[language],
      ...(typeof amount === 'string' ? { quantity: amount, weight: 1 } : { weight: amount }),
    })),
  };
}

export const listRecipes = (language: RecipeLanguage) =>
  [...mainDishes, ...breakfastsAndSnacks].map((draft) => toRecipe(draft, language));

export const listIngredients = (language: RecipeLanguage) =>
  (Object.keys(ingredients) as IngredientKey[]).map((key) => toIngredient(key, language));
