/*
 * Draws a thin progress line in which a fill as wide as the track slides in from the left with
 * `position`, while the track clips what sticks out.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type SeparatorsProps = Pick<MaterialTopTabBarProps, 'position' | 'state'>;

/** A line with one segment for each block, filled up to the block on screen. */
export function TrainingBlockTabSeparators({ position, state: { routes } }: SeparatorsProps) {
  const { s1, s1i, sc2 } = useContextTheme().palette;
  const [width, setWidth] = useState(0);
  // This is 0 for a single block and before the first layout; the fill then covers the whole
  // track.
  const segment = routes.length > 1 ? width / routes.length : 0;
  const start = segment ? segment - width : 0;
  // Two points are enough, as `interpolate` extends the line past 1. At width 300 with three
  // blocks the shift is -200, -100 and 0, which leaves 100, 200 and 300 filled.
  const translateX = position.interpolate({
    inputRange: [0, 1],
    outputRange: [start, start + segment],
  });
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.track, { backgroundColor: sc2.raw }]}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, { backgroundColor: s1i.raw, transform: [{ translateX }] }]}
      />
      {routes.slice(1).map(({ key }) => (
        <View key={key} style={[styles.separator, { backgroundColor: s1.raw }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', justifyContent: 'space-evenly', height: 2, overflow: 'hidden' },
  separator: { width: 2 },
});
