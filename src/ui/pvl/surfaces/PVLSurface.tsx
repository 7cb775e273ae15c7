/*
 * Holds the kit's surfaces, touchable, pressable and plain, together with a separator line. The
 * three surfaces pass their shades to useSurfaceStyle and put the caller's style after its result,
 * so the caller has the last word on looks. The separator reads the palette itself and has neither
 * the rounding nor the border.
 */
import type { ComponentProps } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { thinLine } from '@/ui/shared/layout/thinLine';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLTouchableSurfaceProps = SurfaceProps & ComponentProps<typeof Touchable>;

export function PVLTouchableSurface({
  themeShade,
  themeShadeBorder,
  disabled = false,
  style,
  ...pressable
}: PVLTouchableSurfaceProps) {
  const surface = useSurfaceStyle({ themeShade, themeShadeBorder });
  // activeOpacity stands before the spread and can be replaced by the caller. The style order lets
  // the caller's opacity win over the dimming of a disabled surface.
  return (
    <Touchable
      activeOpacity={0.5}
      {...pressable}
      disabled={disabled}
      style={[surface, disabled && styles.disabled, style]}
    />
  );
}

/**
 * Pressable also accepts a function as style, but here the style is placed in an array, where a
 * function would not be called; the type rules it out.
 */
type PVLPressableSurfaceProps = SurfaceProps &
  Omit<PressableProps, 'style'> & { style?: StyleProp<ViewStyle> };

/** Keeps its look while pressed, for surfaces that react to a press with a change of their own. */
export function PVLPressableSurface({
  themeShade,
  themeShadeBorder,
  disabled = false,
  style,
  ...pressable
}: PVLPressableSurfaceProps) {
  const surface = useSurfaceStyle({ themeShade, themeShadeBorder });
  // The role is a default that the caller may replace, for example with 'link'.
  return (
    <Pressable
      role="button"
      {...pressable}
      disabled={disabled}
      style={[surface, disabled && styles.disabled, style]}
    />
  );
}

type PVLViewSurfaceProps = SurfaceProps &
  Omit<ViewProps, 'style'> & {
    style?: StyleProp<ViewStyle>;
  };

export function PVLViewSurface({
  themeShade,
  themeShadeBorder,
  style,
  ...view
}: PVLViewSurfaceProps) {
  // Shades left out arrive as undefined, which lets the hook's default of 's2' apply.
  const surface = useSurfaceStyle({ themeShade, themeShadeBorder });
  return <View {...view} style={[surface, style]} />;
}

type PVLSeparatorProps = {
  type?: 'h' | 'v';
  size?: number;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
};

export function PVLSeparator({
  type = 'h',
  size = thinLine,
  themeShade = 'b1',
  style,
}: PVLSeparatorProps) {
  // size is the thickness; the length comes from stretching across the parent's main axis.
  const { palette } = useContextTheme();
  return (
    <View
      style={[
        styles.line,
        type === 'h' ? { height: size } : { width: size },
        { backgroundColor: palette[themeShade].raw },
        style,
      ]}
    />
  );
}

type SurfaceProps = {
  themeShade?: PVLShade;
  /** Without it the surface has no border. */
  themeShadeBorder?: PVLShade;
};

/** What all surfaces of the kit look like, pressable or not. */
function useSurfaceStyle({ themeShade = 's2', themeShadeBorder }: SurfaceProps) {
  const { palette } = useContextTheme();
  // Without a border shade the last entry is undefined, which React Native skips in a style array.
  return [
    styles.surface,
    { backgroundColor: palette[themeShade].raw },
    themeShadeBorder && { borderWidth: thinLine, borderColor: palette[themeShadeBorder].raw },
  ];
}

/**
 * The opacity for disabled applies to the whole surface, its children included.
 */
const styles = StyleSheet.create({
  disabled: { opacity: 0.5 },
  surface: { borderRadius: 12 },
  line: { alignSelf: 'stretch' },
});
