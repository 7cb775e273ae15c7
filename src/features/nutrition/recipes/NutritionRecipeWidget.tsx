/*
 * Draws sideways rows of recipe cards for one diet, cut from the list that useNutritionRecipes
 * gives to each row. A row shows progress until that list is there, and nothing when loading
 * failed or no recipe matches. Since a failed row stays blank, the page needs RecipesLoadFailure
 * once beside its rows; MealRecipeRows puts it above its two.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { filterRecipesByTags, type Meal } from '@/stores/nutrition/nutritionRecipeApi';
import { useNutritionRecipes } from '@/stores/nutrition/StoreNutritionProvider';
import { NVLMediumProgress } from '@/ui/nvl/progress/NVLProgress';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { useTextGrowth } from '@/ui/shared/text/useTextGrowth';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { RowHeader } from '../shared/pageBlocks';
import { NutritionRecipeItem } from './NutritionRecipeItem';

type NutritionRecipeWidgetProps = { title: string; dietKey: DietKey; mealTags?: Meal[] };

/**
 * Limits the row only: the header's link passes the same diet and meals on, without this cap.
 */
const maxCards = 20;
const cardWidth = 144;

/** A row of a diet's recipes. Without any it is left out. */
export function NutritionRecipeWidget({ title, dietKey, mealTags }: NutritionRecipeWidgetProps) {
  const { localText } = useTranslation('NutritionRecipeWidget');
  const navigation = useNavigation();
  // Cards widen along with the text: at a growth of 1.5 a card is 216 wide.
  const width = cardWidth * useTextGrowth();
  const { value: all, error } = useNutritionRecipes();
  // An error beside a held list is ignored, so the recipes stay visible. The hooks stand above
  // this return because React needs them in the same order on each render.
  if (!all) return error ? null : <NVLMediumProgress />;

  // The cut comes after the filter; the other way round, matches beyond the twentieth recipe would
  // be lost.
  const recipes = filterRecipesByTags(all, { dietTags: dietKey, mealTags }).slice(0, maxCards);
  if (recipes.length === 0) return null;
  return (
    <View style={styles.column}>
      <RowHeader
        title={title}
        link={localText.seeAll}
        onPress={() =>
          navigation.navigate('NutritionRecipeListScreen', { dietKey, meal: mealTags })
        }
      />
      <FlatList
        {...sidewaysRow}
        data={recipes}
        initialNumToRender={4}
        windowSize={3}
        contentContainerStyle={styles.cards}
        renderItem={({ item }) => (
          <NutritionRecipeItem item={item} style={[styles.card, { width }]} />
        )}
      />
    </View>
  );
}

/** All the recipe rows of a page come from one request, so its failure is shown once. */
export function RecipesLoadFailure() {
  const load = useNutritionRecipes();
  return load.error && !load.value ? <LoadState load={load} as="card" /> : null;
}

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

/**
 * The side padding belongs to the scrolled content, so cards can slide up to the row's edge.
 */
const styles = StyleSheet.create({
  column: { gap: 4 },
  cards: { gap: 12, paddingHorizontal: 16 },
  card: { minHeight: 208 },
});
