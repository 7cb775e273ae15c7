/*
 * Provides the kit's rounded grounds, one that can be pressed and one that cannot, and a
 * separating line. Each looks its colour up through `useShade` and puts the caller's style last,
 * so that it can override the colour.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useShade } from '@/ui/nvl/shades/useShade';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

export type NVLTouchableSurfaceProps = ComponentProps<typeof Touchable> & { themeShade?: NVLShade };

export function NVLTouchableSurface({
  themeShade,
  disabled = false,
  style,
  ...touchable
}: NVLTouchableSurfaceProps) {
  // A missing or unknown shade gives `surface`, so the ground is not left without a colour.
  const { raw } = useShade(themeShade, 'surface');
  return (
    <Touchable
      activeOpacity={0.5}
      {...touchable}
      disabled={disabled}
      style={[styles.surface, { backgroundColor: raw }, disabled && styles.disabled, style]}
    />
  );
}

type NVLViewSurfaceProps = ViewProps & { themeShade?: NVLShade };

export function NVLViewSurface({ themeShade, style, ...view }: NVLViewSurfaceProps) {
  const { raw } = useShade(themeShade, 'surface');
  return <View {...view} style={[styles.surface, { backgroundColor: raw }, style]} />;
}

type NVLSeparatorProps = {
  type?: 'h' | 'v';
  /** Null gives the thinnest line of the screen. */
  size?: number | null;
  themeShade?: NVLShade;
  style?: StyleProp<ViewStyle>;
};

export function NVLSeparator({ type = 'h', size = 1, themeShade, style }: NVLSeparatorProps) {
  const { raw } = useShade(themeShade, 'neutral');
  // The default covers only `undefined`, so null gets through to the hairline.
  const extent = size ?? StyleSheet.hairlineWidth;
  const thickness = type === 'h' ? { height: extent } : { width: extent };
  return <View style={[styles.line, thickness, { backgroundColor: raw }, style]} />;
}

const styles = StyleSheet.create({
  surface: { borderRadius: 8 },
  disabled: { opacity: 0.5 },
  line: { alignSelf: 'stretch' },
});
