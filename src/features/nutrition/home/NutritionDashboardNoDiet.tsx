/*
 * Builds the nutrition home for a member without a diet: an invitation over a picture, a short
 * presentation, the diets, then recipes diet by diet. The invitation's button leads to the diet
 * list, where a diet can be chosen. Nothing is passed in; the sections take their data from the
 * catalogue, the texts and the stores.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { getBundleConfigValue } from '@/app/config/config';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import introPicture from '../../../../assets/images/Nutrition/NutritionDiet/intro.jpg';
import { NutritionRecipeWidget, RecipesLoadFailure } from '../recipes/NutritionRecipeWidget';
import { getDietKeys } from '../rules/dietCatalogue';
import { IconBlock } from '../shared/pageBlocks';
import { NutritionDietsWidget } from './NutritionDietsWidget';

/**
 * The diet key serves three times for a recipe row: as React key, as the row's filter and as the
 * name of its title in the shared texts. A diet added to the catalogue therefore needs a text
 * under the same key.
 */
export function NutritionDashboardNoDiet() {
  const { localText } = useTranslation('NutritionCommon');
  return (
    <>
      <NutritionDietSoliciting />
      <NutritionPresentation />
      <NutritionDietsWidget />
      <RecipesLoadFailure />
      {getDietKeys().map((dietKey) => (
        <NutritionRecipeWidget key={dietKey} dietKey={dietKey} title={localText[dietKey]} />
      ))}
    </>
  );
}

/**
 * The picture is looked up in the bundle configuration, with the bundled photo handed over as the
 * default.
 */
function NutritionDietSoliciting() {
  const { localText } = useTranslation('NutritionDietSoliciting');
  const navigation = useNavigation();
  // The content starts below the header, which lies over the picture: a header of 100 gives a top
  // padding of 252. The more specific paddingTop wins over the general padding of 24, which still
  // holds on the other sides.
  const headerHeight = useHeaderHeight();
  return (
    <PVLImageShadow
      imageSource={getBundleConfigValue<'customImageNutritionIntro', PictureSource>(
        'customImageNutritionIntro',
        introPicture,
      )}
      opacities={[0.3, 0, 0.35, 0.7]}
      style={styles.picture}
      containerStyle={[styles.content, { paddingTop: headerHeight + 152 }]}
    >
      <PVLLabel tag="h1" themeShade="sb" textAlign="center" maxFontSizeMultiplier={1.2}>
        {localText.title}
      </PVLLabel>
      <PVLLabel themeShade="sb" textAlign="center">
        {localText.intro}
      </PVLLabel>
      <PVLButton
        tag="p"
        size="l"
        title={localText.selectDiet}
        onPress={() => navigation.navigate('NutritionDietListScreen')}
        style={styles.button}
      />
    </PVLImageShadow>
  );
}

/**
 * The const assertion keeps the names as literals, so that `${block}Title` is typed as
 * block1Title, block2Title or block3Title and a missing text fails to compile.
 */
const blocks = [
  ['block1', 'cards'],
  ['block2', 'chef-hat'],
  ['block3', 'chart-timeline-variant-shimmer'],
] as const;

function NutritionPresentation() {
  const { localText } = useTranslation('NutritionPresentation');
  return (
    <View style={styles.column}>
      <PVLLabel tag="h5" textAlign="center">
        {localText.title}
      </PVLLabel>
      {blocks.map(([block, icon]) => (
        <IconBlock
          key={block}
          icon={icon}
          iconSize={28}
          title={localText[`${block}Title`]}
          body={localText[`${block}Body`]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 0 },
  content: { padding: 24, gap: 4 },
  button: { marginTop: 16 },
  column: { gap: 24, paddingHorizontal: 32 },
});
