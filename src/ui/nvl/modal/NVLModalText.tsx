/*
 * Wraps the shared label in the smaller, fainter look of a secondary text, coloured for a
 * `surface` ground; the alignment comes from the dialog that shows it.
 */
import { StyleSheet } from 'react-native';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

type NVLModalTextProps = { textAlign: 'left' | 'center'; children?: string | null };

/** The explanation under a dialog's title. */
export const NVLModalText = ({ textAlign, children }: NVLModalTextProps) => (
  <NVLLabel themeShade="surface" style={[styles.text, { textAlign }]}>
    {children}
  </NVLLabel>
);

const styles = StyleSheet.create({ text: { fontSize: 14, lineHeight: 20, opacity: 0.6 } });
