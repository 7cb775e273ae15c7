/*
 * Invites the member to choose a diet, with title, intro and button laid over a full-width
 * picture. The picture comes from the bundle configuration or the bundled photo, and the button
 * opens the diet list.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { getBundleConfigValue } from '@/app/config/getBundleConfigValue';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import introPicture from '../../../../assets/images/Nutrition/NutritionDiet/intro.jpg';

export function NutritionDietSoliciting() {
  const { localText } = useTranslation('NutritionDietSoliciting');
  const navigation = useNavigation();
  // The header's height differs between devices, so it is added at render time: with a header of
  // 64 the title starts 64 + 152 = 216 from the top of the picture, clear of the header.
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
 * The padding of 24 applies to the sides and the bottom only, as the inline paddingTop replaces it
 * at the top.
 */
const styles = StyleSheet.create({
  picture: { flexGrow: 0 },
  content: { padding: 24, gap: 4 },
  button: { marginTop: 16 },
});
