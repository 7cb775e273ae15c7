/*
 * Draws a gift icon beside a name on one surface; the caller may add to the row's style.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

/**
 * The outer style is applied after the row's own, so it can override the padding or gap. The name
 * takes the remaining width and wraps there.
 */
type InviteLineProps = { name?: string | null; style?: StyleProp<ViewStyle> };

/** One gift for an invitation. */
export const InviteLine = ({ name, style }: InviteLineProps) => (
  <NVLViewSurface style={[styles.row, style]}>
    <NVLIcon name="gift-outline" size={24} themeShadeAlt="c1" />
    <NVLLabel style={styles.name}>{name}</NVLLabel>
  </NVLViewSurface>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  name: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'left' },
});
