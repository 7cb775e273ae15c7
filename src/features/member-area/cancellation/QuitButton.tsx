import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useAreaNavigation } from '../common/useAreaNavigation';

export function QuitButton() {
  const { localText } = useTranslation('CancellationResamaniaScreen');
  const navigation = useAreaNavigation();
  return (
    <Touchable style={styles.button} onPress={() => navigation.goBack()}>
      <PVLLabel tag="b2">{localText.quit}</PVLLabel>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 16 },
});
