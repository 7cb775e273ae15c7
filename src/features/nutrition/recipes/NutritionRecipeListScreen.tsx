import { RefreshControl, StyleSheet } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { RecyclingList } from '@/ui/shared/lists/RecyclingList';
import { NutritionRecipeItem } from './NutritionRecipeItem';
import { useRecipeFilterSetting } from './useRecipeFilterSetting';

export function NutritionRecipeListScreen({ route }: ScreenProps<'NutritionRecipeListScreen'>) {
  const { localText } = useTranslation('NutritionDietFilterHeader');
  const filter = useRecipeFilterSetting(route.params);
  const { recipes, filterSetting, resetFilterSetting } = filter;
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
      {filter.isLoaded ? (
        <RecyclingList
          data={recipes}
          numColumns={2}
          refreshControl={
            <RefreshControl refreshing={filter.isReloading} onRefresh={filter.fetchRecipes} />
          }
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
        <LoadState error={filter.error} onRetry={filter.fetchRecipes} />
      )}
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 8 },
  card: { flexGrow: 1, minHeight: 208, margin: 8 },
});
