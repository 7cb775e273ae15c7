/*
 * Keeps its children mounted while hidden and moves them down by a distance that depends on their
 * measured height.
 */
import { type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { outOfReach } from '@/ui/shared/touch/outOfReach';
import { useTimedValue } from '../blocks/useTimedValue';

type BottomOverlayProps = { isVisible: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

const duration = 500;
/**
 * Used before the first layout and for a measured 0, which would otherwise leave the hidden offset
 * at zero.
 */
const defaultHeight = 100;

/** Slides in from below the screen's edge. */
export function BottomOverlay({ isVisible, style, children }: BottomOverlayProps) {
  const [height, setHeight] = useState(defaultHeight);
  // Hidden is 2, beyond the input range, and `interpolate` extends the line by default: a height
  // of 100 gives an offset of 400.
  const progress = useTimedValue(isVisible ? 0 : 2, duration);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [0, 2 * height] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height || defaultHeight)}
      style={[styles.overlay, style, { transform: [{ translateY }] }]}
    >
      <View {...outOfReach(!isVisible)}>{children}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
