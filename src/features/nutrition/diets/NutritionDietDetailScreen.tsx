import { useHeaderHeight } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useNutritionDiet } from '@/stores/nutrition/useNutrition';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLImageShadow } from '@/ui/pvl/pictures/PVLImageShadow';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { getDietsMap } from '../rules/dietCatalogue';
import { NutritionDietCommonPresentation } from './NutritionDietCommonPresentation';
import { NutritionDietItemLabel } from './NutritionDietItemLabel';
import { NutritionDietWeightLossPresentation } from './NutritionDietWeightLossPresentation';
import { useDietTitle } from './useDietTitle';

export function NutritionDietDetailScreen({
  route,
  navigation,
}: ScreenProps<'NutritionDietDetailScreen'>) {
  const { dietKey } = route.params;
  const { localText } = useTranslation('NutritionDietDetailScreen');
  const name = useDietTitle(dietKey);
  const headerHeight = useHeaderHeight();
  const footerStyle = useSafeAreaStyle(styles.footer, { keyStyle: 'bottom' });
  const { value: diet } = useNutritionDiet();
  const canStart = diet !== undefined && diet?.dietKey !== dietKey;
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
        <View style={footerStyle}>
          <PVLButton
            tag="p"
            size="l"
            title={localText.startDiet}
            onPress={() => navigation.navigate('NutritionDietFormScreen', { dietKey })}
          />
        </View>
      ) : null}
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  picture: { flexGrow: 0 },
  cover: { minHeight: 440, alignItems: 'center', gap: 8, padding: 16 },
  body: { gap: 40, paddingHorizontal: 16, paddingTop: 32, paddingBottom: 128 },
  footer: { position: 'absolute', left: 16, right: 16, bottom: 16 },
});
