/*
 * Draws the word "or" of the current language between two lines; each line has flex 1, so they
 * share the width that the word leaves, whatever its length.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

export function ActionSeparator() {
  const { localText } = useTranslation('ActionSeparator');
  return (
    <View style={styles.row}>
      <PVLSeparator themeShade="b2" style={styles.line} />
      <PVLLabel odd="t2">{localText.or}</PVLLabel>
      <PVLSeparator themeShade="b2" style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, alignSelf: 'center' },
});
