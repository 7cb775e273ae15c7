/*
 * Draws the card of a diet for lists, the tag that tells how the diet stands to the member, and
 * sets screen titles from diet names. A card gets its picture from its parent but reads the
 * recipes and the diet's name through hooks, and a press opens the presentation screen for its
 * key. The tag is exported because other screens show it on their covers, where the title hook is
 * used too.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { filterRecipesByTags } from '@/stores/nutrition/nutritionRecipeApi';
import { useNutritionDiet, useNutritionRecipes } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { PVLLabelOverlay } from '@/ui/pvl/text/PVLLabelOverlay';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { Touchable } from '@/ui/shared/touch/Touchable';

type NutritionDietItemProps = {
  dietKey: DietKey;
  picture: PictureSource;
  style?: StyleProp<ViewStyle>;
};

export function NutritionDietItem({ dietKey, picture, style }: NutritionDietItemProps) {
  const { localText } = useTranslation('NutritionDietItem');
  const names = useTranslation('NutritionCommon').localText;
  const navigation = useNavigation();
  // Until the recipes are there the count is left out, so the card never claims 0 recipes merely
  // because they have not arrived.
  const { value: recipes } = useNutritionRecipes();
  // The caller's style comes last in the array, so it can override the card's own height or
  // corners. The count is the number of recipes left after filtering by this diet's key as a tag.
  return (
    <Touchable
      activeOpacity={0.8}
      onPress={() => navigation.navigate('NutritionDietPresentationScreen', { dietKey })}
      style={[styles.card, style]}
    >
      <PVLImageShadow
        imageSource={picture}
        opacities={[0.4, 0, 0, 0, 0.55, 0.85]}
        containerStyle={styles.content}
      >
        <PVLLabel
          tag="h4"
          themeShade="sb"
          numberOfLines={2}
          maxFontSizeMultiplier={1.2}
          style={styles.name}
        >
          {names[dietKey]}
        </PVLLabel>
        <View style={styles.footer}>
          <NutritionDietItemLabel dietKey={dietKey} style={styles.state} />
          {recipes ? (
            <PVLLabel tag="o2" themeShade="sb">
              {fillString(
                localText.recipeCount,
                filterRecipesByTags(recipes, { dietTags: dietKey }).length,
              )}
            </PVLLabel>
          ) : null}
        </View>
      </PVLImageShadow>
    </Touchable>
  );
}

type NutritionDietItemLabelProps = { dietKey: DietKey; style?: StyleProp<ViewStyle> };

export function NutritionDietItemLabel({ dietKey, style }: NutritionDietItemLabelProps) {
  const { localText } = useTranslation('NutritionDietItemLabel');
  const { value: diet } = useNutritionDiet();
  // An undefined diet makes every offer read as available, and the weight loss diet never counts
  // as new. A null diet is enough for the others to be marked new.
  const isNew = diet !== undefined && dietKey !== 'dietWeightLoss';
  const offer = isNew ? localText.stateNew : localText.stateAvailable;
  // The current state wins over the offer: the diet being followed never shows as new or
  // available.
  return (
    <PVLLabelOverlay
      numberOfLines={null}
      text={diet?.dietKey === dietKey ? localText.stateCurrent : offer}
      style={style}
    />
  );
}

/** Titles the screen with the diet's name, and returns that name. */
export function useDietTitle(dietKey: DietKey): string {
  const navigation = useNavigation();
  const title = useTranslation('NutritionCommon').localText[dietKey];
  // A layout effect runs before the screen is painted, so the header doesn't first flash another
  // title. With title among the dependencies, a change of language or diet updates the header too.
  useLayoutEffect(() => {
    navigation.setOptions({ title });
  }, [navigation, title]);
  return title;
}

/**
 * The overflow setting clips the picture to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: { height: 296, borderRadius: 8, overflow: 'hidden' },
  content: { justifyContent: 'space-between', padding: 16 },
  name: { width: 176 },
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  // The ground is dark already, so it is the tag's text that stands in line with the others.
  state: { marginLeft: -8 },
});
