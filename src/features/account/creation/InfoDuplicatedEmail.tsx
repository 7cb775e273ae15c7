/*
 * Shows a card with an information text and a button for resetting the password, or nothing while
 * it is not visible. What the button does is left to the parent through onPress.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type InfoDuplicatedEmailProps = { visible: boolean; onPress: () => void };

export function InfoDuplicatedEmail({ visible, onPress }: InfoDuplicatedEmailProps) {
  const { localText } = useTranslation('InfoDuplicatedEmail');
  // This return has to stay below the hook: React needs the same hooks in the same order, whether
  // the card shows or not.
  if (!visible) return null;
  return (
    <PVLViewSurface themeShade="si" style={styles.card}>
      <View style={styles.row}>
        <PVLIcon name="information" size={24} themeShade="si" />
        <PVLLabel tag="s1" themeShade="si" flex={1}>
          {localText.content}
        </PVLLabel>
      </View>
      <PVLButton themeShade="mi" title={localText.resetPassword} onPress={onPress} />
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
