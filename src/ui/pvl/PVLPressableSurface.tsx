/*
 * Wraps Pressable in a rounded surface whose colours come from the theme palette. Everything but
 * the theme props, disabled and style passes straight through.
 */
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLPressableSurfaceProps = Omit<PressableProps, 'style'> & {
  themeShade?: PVLShade;
  themeShadeBorder?: PVLShade;
  style?: StyleProp<ViewStyle>;
};

/** Keeps its look while pressed, for surfaces that answer a press by a change of their own. */
export function PVLPressableSurface({
  themeShade = 's2',
  themeShadeBorder,
  disabled = false,
  style,
  ...pressable
}: PVLPressableSurfaceProps) {
  const { palette } = useContextTheme();
  // The role stands before the spread, so a caller can replace it, while disabled stands after it.
  // The caller's style comes last and can override the background, the border and the dimming.
  return (
    <Pressable
      role="button"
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
