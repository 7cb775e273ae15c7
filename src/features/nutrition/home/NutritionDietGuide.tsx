/*
 * Renders a card that introduces one diet and links to its detail screen. The diet key drives it
 * all: it is checked against the catalogue, selects the intro text and travels on as the route
 * parameter.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { DietKey } from '@/stores/nutrition/nutritionDietApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getDietsMap } from '../rules/dietCatalogue';

type NutritionDietGuideProps = { dietKey: DietKey; style?: StyleProp<ViewStyle> };

export function NutritionDietGuide({ dietKey, style }: NutritionDietGuideProps) {
  const { localText } = useTranslation('NutritionDietGuide');
  const navigation = useNavigation();
  // A key that the catalogue lacks gives no card at all, rather than one without an intro. The
  // check follows the hooks, which may not be skipped between renders.
  if (!getDietsMap().has(dietKey)) return null;
  return (
    <PVLViewSurface themeShadeBorder="b1" style={[styles.card, style]}>
      <PVLLabel tag="h5" textAlign="center">
        {localText.title}
      </PVLLabel>
      <PVLLabel tag="b3" odd="t2" textAlign="center" empty>
        {localText.intros[dietKey]}
      </PVLLabel>
      <PVLButton
        size="l"
        title={localText.buttonLabel}
        onPress={() => navigation.navigate('NutritionDietDetailScreen', { dietKey })}
      />
    </PVLViewSurface>
  );
}

/**
 * The caller's style comes after this one in the array, so it can add margins or override these
 * values.
 */
const styles = StyleSheet.create({ card: { borderRadius: 24, padding: 16, gap: 16 } });
