/*
 * Lists recipes in two columns under a filter header. A hook beside the screen owns the filter
 * setting, loads recipes and ingredients together, and works out on each render the filtered
 * recipes and the choices the header offers. A choice in the header goes back through the hook's
 * setter, which changes the setting and so leads to the next render. The screen component keeps no
 * state of its own and picks between the list and the load state.
 */
import { useState } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';
import { allOf } from '@/app/loading/pending';
import { useLoad } from '@/app/loading/useLoad';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreNutrition } from '@/stores/nutrition/StoreNutritionProvider';
import { withFilterValue } from '@/stores/useFilters';
import type { FilterValue } from '@/ui/pvl/filter/FilterBehavior';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { difficultyArray, getDietKeys, mealArray } from '../rules/dietCatalogue';
import { filterRecipes, type RecipeFilter, type RecipeFilterKey } from '../rules/recipeFilter';
import { NutritionRecipeItem } from './NutritionRecipeItem';

export function NutritionRecipeListScreen({ route }: ScreenProps<'NutritionRecipeListScreen'>) {
  const { localText } = useTranslation('NutritionDietFilterHeader');
  const filter = useRecipeFilterSetting(route.params);
  const { load, recipes, filterSetting, resetFilterSetting } = filter;
  // Filters from the route count as well, so a list opened for one diet offers the reset on its
  // empty view from the start.
  const isFiltered = Object.keys(filterSetting).length > 0;
  return (
    <PVLScreen>
      <PVLFilterHeader
        contentCount={recipes.length}
        dataList={filter.dataLists}
        itemLocalText={localText}
        filterSetting={filterSetting}
        setFilterSettingValue={filter.setFilterSettingValue}
        resetFilterSetting={resetFilterSetting}
      />
      {load.value ? (
        <RecyclingList
          data={recipes}
          numColumns={2}
          refreshControl={<RefreshControl refreshing={load.isReloading} onRefresh={load.reload} />}
          contentContainerStyle={styles.content}
          renderItem={({ item }) => <NutritionRecipeItem item={item} style={styles.card} />}
          ListEmptyComponent={
            <PVLEmptyListView
              icon="chef-hat"
              resetFilter={isFiltered ? resetFilterSetting : undefined}
            />
          }
        />
      ) : (
        <LoadState load={load} />
      )}
    </PVLScreen>
  );
}

/** The recipes under the member's filters, which start from the route's and end with the screen. */
function useRecipeFilterSetting({ dietKey, meal }: Routes['NutritionRecipeListScreen'] = {}) {
  const { localText } = useTranslation('NutritionCommon');
  const { mainClubId } = useContextSession();
  const store = useStoreNutrition();
  // An absent parameter adds no key at all, which keeps isFiltered false. The values are read on
  // the first render alone; a single diet becomes an array of one.
  const [filterSetting, setFilterSetting] = useState<RecipeFilter>({
    ...(meal && { meal }),
    ...(dietKey && { dietKey: [dietKey] }),
  });
  const load = useLoad(
    () => allOf(store.getStoreNutritionRecipes(), store.getStoreNutritionIngredients()),
    [mainClubId],
    { retriesOffline: true },
  );

  // A pair of empty lists stands in until the load has a value, so the filter and the header can
  // work without a check.
  const [all, catalogue] = load.value ?? [[], []];
  const { recipes, ingredientChoices } = filterRecipes(all, catalogue, filterSetting);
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
    // The update works on the latest setting, so two choices made in quick succession both count.
    setFilterSettingValue: (key: RecipeFilterKey, chosen: FilterValue) =>
      setFilterSetting((setting) => withFilterValue(setting, key, chosen, dataLists[key])),
    // Clears everything, including what the route set; the route's filters don't come back.
    resetFilterSetting: () => setFilterSetting({}),
    load,
  };
}

const styles = StyleSheet.create({
  content: { padding: 8 },
  card: { flexGrow: 1, minHeight: 208, margin: 8 },
});
