/*
 * Explains the phases of the diet in a column, with an icon, a title, a position marker and a body
 * for each phase.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NutritionPagination } from '../shared/NutritionPagination';

/**
 * Matched to the translated phases by position, and its length is the total shown by the
 * pagination. A phase added to the texts needs an icon here: a fourth one would get an undefined
 * icon name and index 3 out of a total of 3.
 */
const phaseIcons = ['karate', 'human-handsup', 'meditation'];

/**
 * Phase titles double as React keys, so they must differ from one another in each language.
 */
export function NutritionDietPhasePresentation() {
  const { localText } = useTranslation('NutritionDietPhasePresentation');
  return (
    <View style={styles.column}>
      <View style={styles.block}>
        <PVLLabel tag="h5" textAlign="center">
          {localText.title}
        </PVLLabel>
        <PVLLabel odd="t2" textAlign="center">
          {localText.intro}
        </PVLLabel>
      </View>
      {localText.phases.map(({ title, body }, index) => (
        <View key={title} style={styles.block}>
          <PVLIcon name={phaseIcons[index]} size={28} />
          <PVLLabel tag="s2" textAlign="center">
            {title}
          </PVLLabel>
          <NutritionPagination index={index} total={phaseIcons.length} />
          <PVLLabel tag="c1" odd="t2" textAlign="center">
            {body}
          </PVLLabel>
        </View>
      ))}
      <PVLLabel odd="t2" textAlign="center">
        {localText.footer}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 24, paddingHorizontal: 16 },
  block: { alignItems: 'center', gap: 8 },
});
