/*
 * Draws a recipe as a card that opens its detail page on a press. The page gets just the recipe's
 * id and looks the rest up itself. Large text changes the card's layout: the name may take more
 * lines, and calories and time go below each other without a separator.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { NutritionRecipe } from '@/stores/nutrition/nutritionRecipeApi';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { PVLSeparator, PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useIsTextLarge } from '@/ui/shared/text/useTextGrowth';

type NutritionRecipeItemProps = {
  item: NutritionRecipe;
  /** For a wide card, where a picture of the usual height would cut the dish. */
  pictureAspectRatio?: number;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
};

export function NutritionRecipeItem({ item, pictureAspectRatio, style }: NutritionRecipeItemProps) {
  const { localText } = useTranslation('NutritionRecipeItem');
  const navigation = useNavigation();
  const isTextLarge = useIsTextLarge('tight');
  // Missing calories count as 0, which leaves out the label and its separator together.
  const calories = item.nutritionalValues?.calories ?? 0;
  // Adds up the whole duration, with a missing part as 0: 10 to prepare, no rest and 25 to cook
  // give 35.
  const minutes = (item.prepTime ?? 0) + (item.restTime ?? 0) + (item.cookTime ?? 0);
  return (
    <PVLTouchableSurface
      themeShade="s1"
      themeShadeBorder="b1"
      onPress={() =>
        navigation.navigate('NutritionRecipeDetailScreen', { nutritionRecipeId: item.id })
      }
      style={[styles.card, style]}
    >
      <PictureThumbnail
        source={item.pictureFileName}
        style={pictureAspectRatio ? { aspectRatio: pictureAspectRatio } : styles.picture}
      />
      <View style={styles.texts}>
        <PVLLabel tag="s1" numberOfLines={isTextLarge ? 4 : 2}>
          {item.name}
        </PVLLabel>
        <View style={!isTextLarge && styles.facts}>
          {calories > 0 ? (
            <>
              <PVLLabel tag="c1" odd="t2">
                {fillString(localText.energieInCalories, calories)}
              </PVLLabel>
              {isTextLarge ? null : <PVLSeparator type="v" />}
            </>
          ) : null}
          <PVLLabel tag="c1" odd="t2">
            {fillString(localText.timeInMinutes, minutes)}
          </PVLLabel>
        </View>
      </View>
    </PVLTouchableSurface>
  );
}

/**
 * Hidden overflow cuts the picture to the card's rounded corners. The height of 120 applies just
 * when no aspect ratio is passed.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, overflow: 'hidden' },
  picture: { height: 120 },
  texts: { flexGrow: 1, justifyContent: 'space-between', gap: 4, padding: 12 },
  facts: { flexDirection: 'row', gap: 8 },
});
