/*
 * Draws a recipe's tags as labels in a wrapping row, in the order given.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { RecipeTag } from '@/stores/nutrition/nutritionRecipeApi';
import { PVLTagLabel } from '@/ui/pvl/badges/PVLTagLabel';
import { recipeTagArray } from '../rules/dietCatalogue';

/**
 * Tags that recipeTagArray doesn't hold are dropped.
 */
export function NutritionRecipeTags({ tags }: { tags: readonly RecipeTag[] }) {
  const { localText } = useTranslation('NutritionCommon');
  return (
    <View style={styles.row}>
      {tags
        .filter((tag) => recipeTagArray.includes(tag))
        .map((tag) => (
          // They have to fit the band that the picture shrinks to.
          <PVLTagLabel key={tag} text={localText[tag]} maxFontSizeMultiplier={1} />
        ))}
    </View>
  );
}

/**
 * With wrap-reverse the first line of tags sits at the bottom, and further lines stack upwards.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap-reverse', justifyContent: 'flex-end', gap: 8 },
});
