/*
 * Slides a coloured layer over a series row when it is done, and back out when the tick is
 * removed.
 */
import { useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions } from 'react-native';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useTimedValue } from '../../blocks/useTimedValue';

const easing = Easing.out(Easing.cubic);

/** The colour of a done series, which slides in from the left. */
export function WorkoutPerformSeriesFormatBackground({ isDone }: { isDone: boolean }) {
  const { palette } = useContextTheme();
  // The window's width serves until the layout is known. A measured width of 0 is ignored and
  // keeps the former one.
  const [width, setWidth] = useState(useWindowDimensions().width);
  const progress = useTimedValue(isDone ? 0 : 1, 1000, easing);
  // With a width of 390, progress 1 gives -390 (hidden), 0.5 gives -195 and 0 gives 0 (covering
  // the row).
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [0, -width] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(Math.ceil(nativeEvent.layout.width) || width)}
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: palette['training.seriesDone'].raw, transform: [{ translateX }] },
      ]}
    />
  );
}
