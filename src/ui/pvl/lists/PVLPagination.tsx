import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';

type PVLPaginationProps = {
  /** Place of the lit bar, from 0. */
  value: number;
  total?: number;
  style?: StyleProp<ViewStyle>;
};

export function PVLPagination({ value, total, style }: PVLPaginationProps) {
  const count = total || 1;
  return (
    <View
      role="progressbar"
      aria-label={`${value + 1}/${count}`}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={value + 1}
      style={[styles.row, style]}
    >
      {Array.from({ length: count }, (_, index) => (
        <PVLViewSurface
          key={index}
          themeShade={index === value ? 'c1' : 's1i'}
          style={[styles.bar, index !== value && styles.unlit]}
        />
      ))}
    </View>
  );
}

type PVLPaginationAnimatedProps = {
  /** The lit segment, from 0; between two whole numbers it lies between two segments. */
  animationValue: Animated.Value;
  total: number;
  style?: StyleProp<ViewStyle>;
  widthOfSeparator?: number;
};

/** A track cut into segments, with a light that slides along them. */
export function PVLPaginationAnimated({
  animationValue,
  total,
  style,
  widthOfSeparator = 8,
}: PVLPaginationAnimatedProps) {
  const { palette } = useContextTheme();
  const [trackWidth, setTrackWidth] = useState(0);
  const width = trackWidth && (trackWidth - (total - 1) * widthOfSeparator) / total;

  return (
    <View aria-hidden style={style}>
      <View
        style={[styles.track, { backgroundColor: palette.b1.raw }]}
        onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
      >
        {Array.from({ length: total - 1 }, (_, index) => (
          <View
            key={index}
            style={[
              styles.separator,
              {
                left: (index + 1) * width + index * widthOfSeparator,
                width: widthOfSeparator,
                backgroundColor: palette.s1.raw,
              },
            ]}
          />
        ))}
        <Animated.View
          style={[
            styles.light,
            {
              width,
              left: Animated.multiply(animationValue, width + widthOfSeparator),
              backgroundColor: accentColor(palette, 'c1'),
            },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, height: 4 },
  bar: { flex: 1, borderRadius: 8 },
  unlit: { opacity: 0.1 },
  track: { height: 4 },
  separator: { position: 'absolute', height: 4 },
  light: { position: 'absolute', height: 4 },
});
