/*
 * Measures itself first and draws second. The first layout event stores the size, and only then
 * does the strip render an SVG whose view box equals that size, so the outline from `maskPath` is
 * in layout units and the corners stay round. A later layout replaces the size and redraws the
 * outline.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useShade } from '@/ui/nvl/shades/useShade';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';
import { type MaskShape, maskPath } from './maskPath';

export type NVLRoundMaskedProps = Partial<MaskShape> & {
  /** Wins over the shade. */
  color?: string;
  themeShade?: NVLShade;
  style?: StyleProp<ViewStyle>;
};

/** A strip that paints two corners in the colour around it: what passes under it looks rounded. */
export function NVLRoundMasked({
  orientation = 'top',
  radius = 8,
  padding = [0, 0],
  cropWidth,
  color,
  themeShade,
  style,
}: NVLRoundMaskedProps) {
  const { raw } = useShade(themeShade, 'background');
  // Undefined until the first layout, which keeps the SVG out. Each side is at least 1, since a
  // view box with a zero side draws nothing.
  const [size, setSize] = useState<{ width: number; height: number }>();
  // The radius sets the strip's thickness: its width at the left or right, otherwise its height.
  // The other side stretches with the parent.
  const isUpright = orientation === 'left' || orientation === 'right';
  return (
    <View
      aria-hidden
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: Math.max(1, layout.width), height: Math.max(1, layout.height) })
      }
      style={[styles.strip, isUpright ? { width: radius } : { height: radius }, style]}
    >
      {size ? (
        <Svg
          width="100%"
          height="100%"
          viewBox={`0 0 ${size.width} ${size.height}`}
          preserveAspectRatio="none"
          style={[StyleSheet.absoluteFill]}
        >
          <Path
            d={maskPath({ orientation, radius, padding, cropWidth }, size)}
            fill={color ?? raw}
          />
        </Svg>
      ) : null}
    </View>
  );
}

/**
 * Touches go through the strip to the content it overlaps.
 */
const styles = StyleSheet.create({ strip: { alignSelf: 'stretch', pointerEvents: 'none' } });
