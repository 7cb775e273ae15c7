/*
 * Introduces a diet before its full description: a cover with name, state tag and button, then a
 * short intro and recipes for that diet. The dietKey from the route feeds all of these and is
 * passed on to the detail screen when the button is pressed.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NutritionCheefLogo } from '../partner/NutritionCheefLogo';
import { MealRecipeRows } from '../recipes/NutritionRecipeWidget';
import { getDietsMap } from '../rules/dietCatalogue';
import { NutritionDietItemLabel, useDietTitle } from './NutritionDietItem';

export function NutritionDietPresentationScreen({
  route,
  navigation,
}: ScreenProps<'NutritionDietPresentationScreen'>) {
  const { dietKey } = route.params;
  const { localText } = useTranslation('NutritionDietPresentationScreen');
  // Also puts the name in the navigation header, as a side effect of the hook.
  const name = useDietTitle(dietKey);
  // Used as the cover's top padding, so that the name starts below the navigation header while the
  // picture still reaches up behind it.
  const headerHeight = useHeaderHeight();
  // The name keeps its size whatever the system's text setting, through a multiplier of 1, to fit
  // its narrow column. The intro is looked up by key, so a diet without an entry in these texts
  // would throw here. The logo is shown for weight loss alone.
  return (
    <PVLScreen disableSafeViewArea>
      <UXTolvaro isOpaque contentContainerStyle={styles.content}>
        <PVLImageShadow
          imageSource={getDietsMap().get(dietKey)?.picture}
          opacities={[0.5, 0.2, 0, 0.3]}
          style={styles.picture}
          containerStyle={[styles.cover, { paddingTop: headerHeight }]}
        >
          <View style={styles.titles}>
            <PVLLabel tag="h3" themeShade="sb" maxFontSizeMultiplier={1} style={styles.name}>
              {name}
            </PVLLabel>
            <NutritionDietItemLabel dietKey={dietKey} />
          </View>
          <PVLButton
            tag="p"
            size="l"
            title={localText.seeDiet}
            onPress={() => navigation.navigate('NutritionDietDetailScreen', { dietKey })}
          />
        </PVLImageShadow>
        <View style={styles.intro}>
          <PVLLabel tag="b3" odd="t2" textAlign="center">
            {localText[dietKey].intro}
          </PVLLabel>
          {dietKey === 'dietWeightLoss' ? <NutritionCheefLogo width={42} height={18} /> : null}
        </View>
        <MealRecipeRows dietKey={dietKey} />
      </UXTolvaro>
    </PVLScreen>
  );
}

/**
 * The cover has a minimum height, not a fixed one, so it can grow with its content; any spare room
 * goes between the titles at the top and the button at the bottom.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingBottom: 64 },
  picture: { flexGrow: 0 },
  cover: { minHeight: 460, justifyContent: 'space-between', gap: 16, padding: 16 },
  titles: { alignItems: 'flex-start', gap: 8 },
  name: { maxWidth: 184 },
  intro: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 24,
  },
});
