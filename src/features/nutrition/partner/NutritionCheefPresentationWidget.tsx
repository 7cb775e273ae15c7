/*
 * Introduces the partner with a title, an intro and a list of arguments. The title is one sentence
 * cut in two, with the logo set between its halves as if it were a word.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { CheckList } from '../shared/CheckList';
import { NutritionCheefLogo } from './NutritionCheefLogo';

export function NutritionCheefPresentationWidget() {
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

/**
 * Wrapping lets the second half of the title drop to a new line on narrow screens or with large
 * fonts, and the row stays centred.
 */
const styles = StyleSheet.create({
  column: { gap: 16, paddingHorizontal: 8 },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
});
