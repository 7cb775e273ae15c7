/*
 * Shows the current diet as a picture with a card that overlaps its lower edge. The daily
 * calories, where there are any, stand on the picture, and the card is told to hide them so that
 * they do not appear twice.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { NutritionDiet } from '@/stores/nutrition/dietPhase';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { formatDailyCalories } from '../rules/dailyCalories';
import { getDietsMap } from '../rules/dietCatalogue';
import { NutritionCurrentDietWidget } from '../shared/NutritionCurrentDietWidget';

/**
 * Used twice, and both uses must agree: the card moves up by this much, and the picture's content
 * keeps as much free at its bottom.
 */
const cardOverlap = 40;

export function NutritionCurrentDietPanel({ diet }: { diet: NutritionDiet }) {
  const { localText } = useTranslation('NutritionCurrentDietPanel');
  // Weight loss gets no single figure here; without one the text is left out and the picture takes
  // other opacities.
  const calories = diet.dietKey === 'dietWeightLoss' ? undefined : formatDailyCalories(diet);
  return (
    <View>
      <PVLImageShadow
        imageSource={getDietsMap().get(diet.dietKey)?.picture}
        opacities={calories ? [0.3, 0.1, 0.6, 0.8] : [0.6, 0, 0]}
        style={styles.picture}
        containerStyle={styles.content}
      >
        {calories ? (
          <View accessible>
            <PVLLabel tag="s1" themeShade="sb">
              {localText.dailyCalories}
            </PVLLabel>
            <View style={styles.goal}>
              <PVLLabel tag="h1" themeShade="sb" headingLevel={null} maxFontSizeMultiplier={1.3}>
                {calories}
              </PVLLabel>
              <PVLLabel tag="s1" themeShade="sb">
                {localText.calorieUnit}
              </PVLLabel>
            </View>
          </View>
        ) : null}
      </PVLImageShadow>
      <NutritionCurrentDietWidget displayEdit hideDailyCalories style={styles.card} />
    </View>
  );
}

/**
 * The content ends 40 + 4 = 44 above the picture's lower edge, so 4 remain between the figure and
 * the card. The negative margin draws the card over the picture.
 */
const styles = StyleSheet.create({
  picture: { height: 320, flexGrow: 0 },
  content: { justifyContent: 'flex-end', paddingHorizontal: 16, paddingBottom: cardOverlap + 4 },
  goal: { flexDirection: 'row', alignItems: 'baseline', gap: 8 },
  card: { marginHorizontal: 16, marginTop: -cardOverlap },
});
