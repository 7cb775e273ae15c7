/*
 * Holds the filter choices of a recipe list and derives from them, on each render, the recipes to
 * show and the options to offer. Recipes and ingredients are loaded together and then filtered in
 * memory, so the filters are no dependency of the load. Until both are there the lists are empty,
 * and isLoaded tells that state from a filter without matches.
 */
import { useState } from 'react';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { Routes } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { withFilterValue } from '@/stores/filter/withFilterValue';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import type { FilterValue } from '@/ui/pvl/filter/filterVocabulary';
import { difficultyArray, getDietKeys, mealArray } from '../rules/dietCatalogue';
import { filterRecipes, type RecipeFilter, type RecipeFilterKey } from '../rules/recipeFilter';

/** The recipes under the member's filters, which start from the route's and end with the screen. */
export function useRecipeFilterSetting({
  dietKey,
  meal,
}: Routes['NutritionRecipeListScreen'] = {}) {
  const { localText } = useTranslation('NutritionCommon');
  const { mainClubId } = useContextSession();
  const store = useStoreNutrition();
  // Read on the first render only, so later route params change nothing. A missing param leaves
  // its key out, which filterRecipes takes as no restriction.
  const [filterSetting, setFilterSetting] = useState<RecipeFilter>({
    ...(meal && { meal }),
    ...(dietKey && { dietKey: [dietKey] }),
  });
  const { value, error, isReloading, reload } = useLoad(
    () => allOf(store.getStoreNutritionRecipes(), store.getStoreNutritionIngredients()),
    [mainClubId],
    { retriesOffline: true },
  );

  const [all, catalogue] = value ?? [[], []];
  const { recipes, ingredientChoices } = filterRecipes(all, catalogue, filterSetting);
  // Dropping the first difficulty leaves 1, 2 and 3 to choose from, since 0 means unspecified.
  const dataLists = {
    meal: mealArray.map((id) => ({ id, name: localText[id] })),
    dietKey: getDietKeys().map((id) => ({ id, name: localText[id] })),
    ingredients: ingredientChoices,
    difficulty: difficultyArray.slice(1).map((id) => ({ id, name: localText[`difficulty${id}`] })),
  };

  return {
    recipes,
    dataLists,
    filterSetting,
    // The updater form builds on the latest setting, so two changes in a row both count.
    setFilterSettingValue: (key: RecipeFilterKey, chosen: FilterValue) =>
      setFilterSetting((setting) => withFilterValue(setting, key, chosen, dataLists[key])),
    // Clears the route's presets as well as the member's own choices.
    resetFilterSetting: () => setFilterSetting({}),
    isLoaded: value !== undefined,
    error,
    isReloading,
    fetchRecipes: reload,
  };
}
