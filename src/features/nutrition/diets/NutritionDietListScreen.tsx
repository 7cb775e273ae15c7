/*
 * Lists the catalogue's diets as cards below a short heading, in the order that getDietsArray
 * returns them. The screen holds no state and handles no presses: the cards navigate by
 * themselves.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getDietsArray } from '../rules/dietCatalogue';
import { NutritionDietItem } from './NutritionDietItem';

export function NutritionDietListScreen() {
  const { localText } = useTranslation('NutritionDietListScreen');
  // The dietKey serves as the React key, so it must be unique in the catalogue; a duplicate would
  // confuse the matching of cards between renders.
  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      <UXTolvaro
        isOpaque
        deltaHeight={50}
        themeShade="s1"
        useHeightPadding
        contentContainerStyle={styles.content}
      >
        <View style={styles.header}>
          <PVLLabel tag="h4">{localText.title}</PVLLabel>
          <PVLLabel odd="t2">{localText.header}</PVLLabel>
        </View>
        {getDietsArray().map(({ dietKey, picture }) => (
          <NutritionDietItem key={dietKey} dietKey={dietKey} picture={picture} />
        ))}
      </UXTolvaro>
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 16, gap: 16 },
  header: { gap: 4 },
});
