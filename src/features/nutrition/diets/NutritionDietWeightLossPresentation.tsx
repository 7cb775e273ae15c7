/*
 * Lays out the weight loss diet's page body: the partner's introduction and delivery block, the
 * phases, and a card that explains the diet in two icon blocks. The parts take no props, so the
 * order below is all that ties them together.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NutritionCheefPresentationWidget } from '../partner/NutritionCheefPresentationWidget';
import { NutritionCheefSolicitingDelivery } from '../partner/NutritionCheefSolicitingDelivery';
import { IconBlock } from '../shared/IconBlock';
import { NutritionDietPhasePresentation } from './NutritionDietPhasePresentation';

/**
 * Returns a fragment, so the spacing between the four blocks is up to the parent's layout.
 */
export const NutritionDietWeightLossPresentation = () => (
  <>
    <NutritionCheefPresentationWidget />
    <NutritionCheefSolicitingDelivery />
    <NutritionDietPhasePresentation />
    <NutritionDietWeightLossExplanation />
  </>
);

/**
 * Kept private to the module. Its texts have exactly two numbered blocks, so a third needs both
 * new text keys and another IconBlock.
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

const styles = StyleSheet.create({
  card: { borderRadius: 24, padding: 24, gap: 24 },
  titles: { gap: 4 },
});
