/*
 * Heads the recipe page with its name, two rows of figures and the description. Each figure goes
 * to NutritionRecipeHeaderLine as a label, a raw amount and a format function, and the row calls
 * that function just for amounts above 0. So missing values need no handling here.
 */
import { StyleSheet, View } from 'react-native';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { NutritionRecipe } from '@/stores/nutrition/nutritionRecipeApi';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { difficultyArray } from '../rules/dietCatalogue';
import { NutritionRecipeHeaderLine } from './NutritionRecipeHeaderLine';

export function NutritionRecipeHeader(recipe: NutritionRecipe) {
  const { localText } = useTranslation('NutritionRecipeHeader');
  const common = useTranslation('NutritionCommon').localText;
  // Position in the array serves as the level, so levels[2] is the text for the third entry of
  // difficultyArray; reordering that array would change the words shown.
  const levels = difficultyArray.map((level) => common[`difficulty${level}`]);
  const inMinutes = (minutes: number) => fillPluralRules(localText.timeInMinutes, minutes);
  return (
    <View style={styles.column}>
      <PVLLabel tag="h4" headingLevel={1}>
        {recipe.name}
      </PVLLabel>
      <NutritionRecipeHeaderLine
        contents={[
          {
            label: localText.caloriesLabel,
            amount: recipe.nutritionalValues?.calories,
            format: (calories) => fillString(localText.caloriesUnit, calories),
          },
          { label: localText.portionCountLabel, amount: recipe.portionCount, format: String },
          {
            label: localText.difficultyLabel,
            amount: recipe.difficulty,
            // Level 0 never gets here, since the row drops it; the fallback serves a level without
            // an entry, such as one past the end.
            format: (level) => levels[level] ?? common.difficulty0,
          },
        ]}
      />
      <NutritionRecipeHeaderLine
        contents={[
          { label: localText.prepTimeLabel, amount: recipe.prepTime, format: inMinutes },
          { label: localText.restTimeLabel, amount: recipe.restTime, format: inMinutes },
          { label: localText.cookTimeLabel, amount: recipe.cookTime, format: inMinutes },
        ]}
      />
      <PVLLabel odd="t2" empty>
        {recipe.description}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 24 } });
