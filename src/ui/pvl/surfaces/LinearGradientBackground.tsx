/*
 * Turns a list of opacities into colours of one palette shade and lays them along the line that
 * direction selects. The result fills the parent and lets touches through to what lies below.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { addAlpha } from '@/ui/theme/colors';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

/** From the first colour to the last. */
const gradientProps = {
  vTop: { start: { x: 0, y: 1 }, end: { x: 0, y: 0 } },
  vBottom: { start: { x: 0, y: 0 }, end: { x: 0, y: 1 } },
  hLeft: { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } },
  hRight: { start: { x: 1, y: 0 }, end: { x: 0, y: 0 } },
};

type GradientDirection = keyof typeof gradientProps;

export type LinearGradientBackgroundProps = {
  direction?: GradientDirection;
  /**
   * In the order of the line: with the defaults, opacity 0 is at the top and 1 at the bottom.
   */
  opacities?: readonly number[];
  /**
   * Where along the line the colours sit, from 0 to 1, one for each colour.
   */
  locations?: readonly number[];
  hide?: boolean;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
};

/** Fills its parent with one shade whose opacity changes along a line. */
export function LinearGradientBackground({
  direction = 'vBottom',
  opacities = [0, 1],
  locations,
  hide = false,
  themeShade = 'sb',
  style,
}: LinearGradientBackgroundProps) {
  const { palette } = useContextTheme();
  // A gradient needs two colours, so a single opacity is used twice: [0.4] becomes an even tint.
  // An empty list leaves first undefined, and nothing is drawn.
  const [first, second = first, ...others] = opacities.map((opacity) =>
    addAlpha(palette[themeShade].raw, opacity),
  );
  if (hide || !first || !second) return null;

  return (
    <LinearGradient
      {...gradientProps[direction]}
      colors={[first, second, ...others]}
      locations={locations as [number, number, ...number[]] | undefined}
      style={[StyleSheet.absoluteFill, styles.gradient, style]}
    />
  );
}

const styles = StyleSheet.create({ gradient: { pointerEvents: 'none' } });
