/*
 * Draws a line in the given shade, or in `neutral`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useShade } from '@/ui/nvl/shades/useShade';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

type NVLSeparatorProps = {
  type?: 'h' | 'v';
  /** Null gives the thinnest line of the screen. */
  size?: number | null;
  themeShade?: NVLShade;
  style?: StyleProp<ViewStyle>;
};

export function NVLSeparator({ type = 'h', size = 1, themeShade, style }: NVLSeparatorProps) {
  const { raw } = useShade(themeShade, 'neutral');
  // Only null reaches the hairline: a size left out has already become 1, and 0 stays 0.
  const extent = size ?? StyleSheet.hairlineWidth;
  const thickness = type === 'h' ? { height: extent } : { width: extent };
  return <View style={[styles.line, thickness, { backgroundColor: raw }, style]} />;
}

/**
 * Sets the line's length, as only its thickness is given: 'h' suits a column and 'v' a row.
 */
const styles = StyleSheet.create({ line: { alignSelf: 'stretch' } });
