/*
 * Puts a rounded ground in a shade's colour under something that can be pressed.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useShade } from '@/ui/nvl/shades/useShade';
import { Touchable } from '@/ui/shared/touch/Touchable';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

export type NVLTouchableSurfaceProps = ComponentProps<typeof Touchable> & { themeShade?: NVLShade };

/**
 * `disabled` is taken out of the props because it also halves the opacity. The pressed opacity is
 * set before the spread, so a caller can change it.
 */
export function NVLTouchableSurface({
  themeShade,
  disabled = false,
  style,
  ...touchable
}: NVLTouchableSurfaceProps) {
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

const styles = StyleSheet.create({ surface: { borderRadius: 8 }, disabled: { opacity: 0.5 } });
