import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { type SurfaceProps, useSurfaceStyle } from './useSurfaceStyle';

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
  return (
    <Pressable
      role="button"
      {...pressable}
      disabled={disabled}
      style={[surface, disabled && styles.disabled, style]}
    />
  );
}

const styles = StyleSheet.create({ disabled: { opacity: 0.5 } });
