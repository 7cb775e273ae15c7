/*
 * Shows a recipe of the day for the given diet. The store's recipes are narrowed to the diet's
 * tag, then one is picked from the club id and the current time.
 */
import { StyleSheet, View } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { filterRecipesByTags } from '@/stores/nutrition/filterRecipesByTags';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { useNutritionRecipes } from '@/stores/nutrition/useNutrition';
import { MediumProgress } from '@/ui/nvl/progress/MediumProgress';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NutritionRecipeItem } from '../recipes/NutritionRecipeItem';
import { pickRecipeOfTheDay } from '../rules/recipeOfTheDay';

export function NutritionRecipeTodayWidget({ dietKey }: { dietKey: DietKey }) {
  const { localText } = useTranslation('NutritionRecipeTodayWidget');
  const { mainClubId } = useContextSession();
  const { value: recipes, error } = useNutritionRecipes();
  const now = useNow(60_000);
  // Progress is shown only while neither list nor error exists. A failure without a list hides the
  // widget, and a list wins over an error.
  if (!recipes) return error ? null : <MediumProgress />;

  const recipe = pickRecipeOfTheDay(
    filterRecipesByTags(recipes, { dietTags: dietKey }),
    mainClubId ?? '',
    now,
  );
  // An empty result, such as a diet without tagged recipes, must hide the heading as well.
  if (!recipe) return null;
  return (
    <View style={styles.column}>
      <PVLLabel tag="h5">{localText.title}</PVLLabel>
      <NutritionRecipeItem item={recipe} pictureAspectRatio={1.5} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 12, paddingHorizontal: 16 } });
