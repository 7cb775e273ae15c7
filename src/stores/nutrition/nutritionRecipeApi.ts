import { apiPath } from '@/app/http/apiPath';
import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import type { DietKey } from './nutritionDietApi';

export type Meal = 'breakfast' | 'lunch' | 'snack' | 'dinner';
export type RecipeTag = 'vegan' | 'glutenFree' | 'lactoseFree';

/** Every type that begins with "starch" is a starch. */
type IngredientType =
  'dairyProduce' | 'fat' | 'fruit' | 'protein' | `starch${string}` | 'vegetable' | 'other';

export type NutritionIngredient = { id: string; name?: string | null };

export type NutritionRecipeIngredient = NutritionIngredient & {
  type?: IngredientType | null;
  /** How to prepare it. */
  indication?: string | null;
  /** Shown as it is. Without it, the amount follows from the diet's portions. */
  quantity?: string | null;
  /** Its share of the portion of its type. */
  weight?: number | null;
};

type Nutrient = 'calories' | 'protein' | 'fat' | 'carbohydrate' | 'fibre';

export type NutritionRecipe = {
  id: string;
  name?: string | null;
  /** A whole address. */
  pictureFileName?: string | null;
  description?: string | null;
  /** The three times are minutes. */
  prepTime?: number | null;
  restTime?: number | null;
  cookTime?: number | null;
  portionCount?: number | null;
  /** 0 is not specified. */
  difficulty?: 0 | 1 | 2 | 3 | null;
  tags: RecipeTag[];
  dietTags: DietKey[];
  mealTags: Meal[];
  /** Calories in kcal, the others in grams. */
  nutritionalValues?: { [nutrient in Nutrient]?: number | null } | null;
  instructions: string[];
  ingredients: NutritionRecipeIngredient[];
};

export const nutritionRecipeSearch = (): RequestPair<NutritionRecipe[]> =>
  queryList<NutritionRecipe>(
    apiPath('nutritionRecipe', { ingredientsAsList: true, dietTags: 'all' }),
    {},
    {
      needs: ['id'],
      lists: ['tags', 'dietTags', 'mealTags', 'instructions', 'ingredients'],
      optionalTexts: ['name', 'pictureFileName', 'description'],
      holds: { ingredients: { optionalTexts: ['name', 'type', 'indication', 'quantity'] } },
    },
  );

export const nutritionIngredientsSearch = (): RequestPair<NutritionIngredient[]> =>
  queryList<NutritionIngredient>(apiPath('nutritionIngredient'), {}, { optionalTexts: ['name'] });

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
