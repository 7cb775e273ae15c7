/*
 * Turns the result of a password check into rows of a mark and a text, holding no state of its
 * own.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { type PasswordRule, rules } from './checkPasswordCorrect';

/** The rules of a new password, each with a mark once the typed text keeps it. */
export function RulesValidation({ results }: { results: Record<PasswordRule, boolean> }) {
  const { localText } = useTranslation('PasswordValidation');
  // The rows come back as a bare list with no view around them, so the parent sets the space
  // between them. Their order is that of rules.
  return rules.map((rule) => (
    <View key={rule} style={styles.row}>
      {results[rule] ? (
        <PVLIcon name="check" themeShade="ss" />
      ) : (
        <PVLIcon name="close" themeShade="s1" odd="t3" />
      )}
      <PVLLabel flex={1}>{localText.rules[rule]}</PVLLabel>
    </View>
  ));
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
