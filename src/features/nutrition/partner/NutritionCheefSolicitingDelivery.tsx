/*
 * Shows a partner card whose button depends on the member's diagnostic: an existing one opens its
 * page, and none at all leads to the form. While that is undecided the card stays hidden.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useNutritionDiagnostic } from '@/stores/nutrition/StoreNutritionProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLCard } from '@/ui/pvl/pictures/PVLCard';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { openURL } from '@/ui/shared/links/openURL';
import startCheef from '../../../../assets/images/Nutrition/NutritionSolicitingDelivery/startCheef.jpg';

/** Leads to the partner's page, or first to the diagnostic that the page needs. */
export function NutritionCheefSolicitingDelivery({ style }: { style?: StyleProp<ViewStyle> }) {
  const { localText } = useTranslation('NutritionCheefSolicitingDelivery');
  const navigation = useNavigation();
  const { value: diagnostic, error } = useNutritionDiagnostic();
  const url = diagnostic?.cheefDiagnosticUrl;
  // After a failed read "none" may be out of date, and the member would send a second one.
  const hasNone = diagnostic === null && !error;
  // Undefined, as during loading, is neither a URL nor a certain "none", so nothing shows. A URL
  // that is already known keeps the card even when an error comes with it, while null together
  // with an error hides it.
  if (!url && !hasNone) return null;

  return (
    <PVLCard themeShade="sb" imageSource={startCheef} imageHeight={168} style={style}>
      <PVLLabel tag="h5" themeShade="sb" textAlign="center">
        {localText.title}
      </PVLLabel>
      <PVLLabel themeShade="sb" textAlign="center" style={styles.intro}>
        {localText.intro}
      </PVLLabel>
      <PVLButton
        tag="p"
        themeShade="sw"
        title={localText.button}
        onPress={() => (url ? openURL(url) : navigation.navigate('NutritionCheefFormScreen'))}
      />
    </PVLCard>
  );
}

const styles = StyleSheet.create({ intro: { opacity: 0.75 } });
