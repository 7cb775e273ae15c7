/*
 * Wraps TouchableOpacity in a rounded, themed surface that fades while pressed. Palette colours
 * are looked up on each render, so a theme change shows at once.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLTouchableSurfaceProps = ComponentProps<typeof TouchableOpacity> & {
  themeShade?: PVLShade;
  themeShadeBorder?: PVLShade;
};

export function PVLTouchableSurface({
  themeShade = 's2',
  themeShadeBorder,
  disabled = false,
  style,
  ...pressable
}: PVLTouchableSurfaceProps) {
  const { palette } = useContextTheme();
  // Role and pressed opacity precede the spread and serve as defaults; PVLInputChoiceLine turns
  // the role into a checkbox this way. The caller's style has the last word.
  return (
    <TouchableOpacity
      role="button"
      activeOpacity={0.5}
      {...pressable}
      disabled={disabled}
      style={[
        styles.surface,
        { backgroundColor: palette[themeShade].raw },
        themeShadeBorder && {
          borderWidth: 2 * StyleSheet.hairlineWidth,
          borderColor: palette[themeShadeBorder].raw,
        },
        disabled && styles.disabled,
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  surface: { borderRadius: 12 },
  disabled: { opacity: 0.5 },
});
