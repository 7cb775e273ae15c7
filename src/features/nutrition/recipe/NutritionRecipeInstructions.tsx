/*
 * Draws a recipe's instructions as numbered rows, with a round badge beside each text.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Section } from '../shared/Section';

/**
 * The number comes from the position, so the first text gets 1 and the array must arrive in the
 * order of work. The position is the key too, which lets two steps share the same text.
 */
export function NutritionRecipeInstructions({ instructions }: { instructions: readonly string[] }) {
  const { localText } = useTranslation('NutritionRecipeInstructions');
  return (
    <Section title={localText.title}>
      <View style={styles.steps}>
        {instructions.map((text, place) => (
          <View key={place} accessible style={styles.step}>
            <PVLViewSurface style={styles.badge}>
              <PVLLabel tag="h3" headingLevel={null} maxFontSizeMultiplier={1} textAlign="center">
                {place + 1}
              </PVLLabel>
            </PVLViewSurface>
            <PVLLabel tag="b3" flex={1}>
              {text}
            </PVLLabel>
          </View>
        ))}
      </View>
    </Section>
  );
}

/**
 * The badge has a minimum width, so it can widen for longer numbers.
 */
const styles = StyleSheet.create({
  steps: { gap: 24 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  badge: { minWidth: 56, padding: 8, borderRadius: 999 },
});
