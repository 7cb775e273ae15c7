/*
 * Draws a header button that goes back one step in the area's navigation, labelled from the texts
 * of CancellationResamaniaScreen.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { HeaderTextButton } from '@/ui/pvl/buttons/HeaderTextButton';
import { useAreaNavigation } from '../common/useAreaNavigation';

export function QuitButton() {
  const { localText } = useTranslation('CancellationResamaniaScreen');
  const navigation = useAreaNavigation();
  return <HeaderTextButton title={localText.quit} onPress={() => navigation.goBack()} />;
}
