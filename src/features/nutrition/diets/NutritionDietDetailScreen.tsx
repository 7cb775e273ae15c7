/*
 * Presents one diet in full under a cover picture, with a start button at the foot when that diet
 * can be started. The dietKey from the route selects the texts, the picture and one of two bodies:
 * weight loss has its own set of blocks, and the others share the common presentation. The stored
 * diet is read here only to decide on the button, which hands the same key on to the form.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useNutritionDiet } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NutritionCheefLogo } from '../partner/NutritionCheefLogo';
import { NutritionCheefSolicitingDelivery } from '../partner/NutritionCheefSolicitingDelivery';
import { getDietsMap } from '../rules/dietCatalogue';
import { CheckList, IconBlock } from '../shared/pageBlocks';
import { NutritionDietCommonPresentation } from './NutritionDietCommonPresentation';
import { NutritionDietItemLabel, useDietTitle } from './NutritionDietItem';
import { NutritionDietPhasePresentation } from './NutritionDietPhasePresentation';

export function NutritionDietDetailScreen({
  route,
  navigation,
}: ScreenProps<'NutritionDietDetailScreen'>) {
  const { dietKey } = route.params;
  const { localText } = useTranslation('NutritionDietDetailScreen');
  // Besides returning the name for the cover, this sets the navigation title, so the call matters
  // even if the name were no longer shown.
  const name = useDietTitle(dietKey);
  // The cover runs up beneath the navigation header, so its content is pushed down by the header's
  // height plus 16: a header of 64 gives a top padding of 80. In React Native paddingTop wins over
  // the general padding of the cover style, which still holds for the other sides.
  const headerHeight = useHeaderHeight();
  const { value: diet } = useNutritionDiet();
  // Undefined and null differ here. While the diet is undefined the button stays hidden, so it
  // can't be offered for a diet that may turn out to be the current one; null lets any diet start.
  // With a stored diet, the button appears on the pages of the other diets only.
  const canStart = diet !== undefined && diet?.dietKey !== dietKey;
  // The picture is looked up with optional chaining, so a key absent from the catalogue gives an
  // undefined source and doesn't throw.
  return (
    <PVLScreen disableSafeViewArea>
      <UXTolvaro isOpaque>
        <PVLImageShadow
          imageSource={getDietsMap().get(dietKey)?.picture}
          opacities={[0.5, 0.2, 0, 0]}
          style={styles.picture}
          containerStyle={[styles.cover, { paddingTop: headerHeight + 16 }]}
        >
          <PVLLabel tag="h3" themeShade="sb" textAlign="center">
            {name}
          </PVLLabel>
          <NutritionDietItemLabel dietKey={dietKey} />
        </PVLImageShadow>
        <View style={styles.body}>
          {dietKey === 'dietWeightLoss' ? (
            <NutritionDietWeightLossPresentation />
          ) : (
            <NutritionDietCommonPresentation dietKey={dietKey} />
          )}
        </View>
      </UXTolvaro>
      {canStart ? (
        <PVLScreenFoot>
          <PVLButton
            tag="p"
            size="l"
            title={localText.startDiet}
            onPress={() => navigation.navigate('NutritionDietFormScreen', { dietKey })}
          />
        </PVLScreenFoot>
      ) : null}
    </PVLScreen>
  );
}

/**
 * A fragment adds no view of its own, so these blocks become direct children of the body view and
 * its gap of 40 spaces them. Wrapping them in a plain View would lose that spacing.
 */
const NutritionDietWeightLossPresentation = () => (
  <>
    <NutritionCheefPresentationWidget />
    <NutritionCheefSolicitingDelivery />
    <NutritionDietPhasePresentation />
    <NutritionDietWeightLossExplanation />
  </>
);

/**
 * The title and subtitle have a view of their own to sit 4 apart, while the card keeps 24 between
 * that pair and the icon blocks.
 */
function NutritionDietWeightLossExplanation() {
  const { localText } = useTranslation('NutritionDietWeightLossExplanation');
  return (
    <PVLViewSurface style={styles.card}>
      <View style={styles.titles}>
        <PVLLabel tag="h6" textAlign="center">
          {localText.title}
        </PVLLabel>
        <PVLLabel odd="t2" textAlign="center">
          {localText.subtitle}
        </PVLLabel>
      </View>
      <IconBlock
        icon="scale-bathroom"
        iconSize={24}
        title={localText.block1Title}
        body={localText.block1Body}
      />
      <IconBlock
        icon="food-variant"
        iconSize={24}
        title={localText.block2Title}
        body={localText.block2Body}
      />
    </PVLViewSurface>
  );
}

/**
 * The heading is made of two texts with the logo between them. The accessible view groups them for
 * a screen reader, and the row wraps, so long translations or large text move parts to a new line
 * instead of overflowing.
 */
function NutritionCheefPresentationWidget() {
  const { localText } = useTranslation('NutritionCheefPresentationWidget');
  return (
    <View style={styles.column}>
      <View accessible style={styles.title}>
        <PVLLabel tag="h5" headingLevel={null}>
          {localText.title1}
        </PVLLabel>
        <NutritionCheefLogo width={56} height={24} />
        <PVLLabel tag="h5" headingLevel={null}>
          {localText.title2}
        </PVLLabel>
      </View>
      <PVLLabel tag="h6" odd="t2" textAlign="center">
        {localText.intro}
      </PVLLabel>
      <CheckList texts={localText.arguments} iconSize={24} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 0 },
  cover: { minHeight: 440, alignItems: 'center', gap: 8, padding: 16 },
  body: { gap: 40, paddingHorizontal: 16, paddingTop: 32, paddingBottom: 40 },
  card: { borderRadius: 24, padding: 24, gap: 24 },
  titles: { gap: 4 },
  column: { gap: 16, paddingHorizontal: 8 },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
