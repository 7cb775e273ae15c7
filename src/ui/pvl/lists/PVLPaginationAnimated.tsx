import { useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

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
              backgroundColor: palette.c1.alt,
            },
          ]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 4 },
  separator: { position: 'absolute', height: 4 },
  light: { position: 'absolute', height: 4 },
});
