/*
 * Gives a Touchable the common surface look and dims it while disabled.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { type SurfaceProps, useSurfaceStyle } from './useSurfaceStyle';

type PVLTouchableSurfaceProps = SurfaceProps & ComponentProps<typeof Touchable>;

export function PVLTouchableSurface({
  themeShade,
  themeShadeBorder,
  disabled = false,
  style,
  ...pressable
}: PVLTouchableSurfaceProps) {
  const surface = useSurfaceStyle({ themeShade, themeShadeBorder });
  // activeOpacity may be overridden by the caller's props, and the caller's style comes last, so
  // an opacity in it also replaces the dimming for disabled.
  return (
    <Touchable
      activeOpacity={0.5}
      {...pressable}
      disabled={disabled}
      style={[surface, disabled && styles.disabled, style]}
    />
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
