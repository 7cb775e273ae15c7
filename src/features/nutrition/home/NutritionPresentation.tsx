/*
 * Presents the feature as a centred title over a column of icon blocks, whose texts are found by
 * block name.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { IconBlock } from '../shared/IconBlock';

/**
 * Pairs a text prefix with an icon: block1 reads block1Title and block1Body. Without the const
 * assertion the prefix would widen to string and these lookups would lose their type check.
 */
const blocks = [
  ['block1', 'cards'],
  ['block2', 'chef-hat'],
  ['block3', 'chart-timeline-variant-shimmer'],
] as const;

export function NutritionPresentation() {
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

const styles = StyleSheet.create({ column: { gap: 24, paddingHorizontal: 32 } });
