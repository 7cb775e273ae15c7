/*
 * Draws a row of copies of one dot and moves them all from a single looping value. Each dot reads
 * its own stretch of that value, so one dot moves at a time. The loop runs only while the row is
 * visible and motion isn't reduced; its cleanup sets the value back to 0, where every dot lies at
 * rest.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';

type AnimatedDotsProps = {
  numberOfDots?: number;
  isVisible?: boolean;
  /** Of the dot, which rises by a share of it. */
  fontSize: number;
  dot: ReactNode;
};

const animVerticalMove = -0.3;
const durationPerDot = 500;

/** Dots that rise and fall in turn. They keep their place while they can't be seen. */
export function AnimatedDots({
  numberOfDots = 3,
  isVisible = false,
  fontSize,
  dot,
}: AnimatedDotsProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const isMotionReduced = useReduceMotion();
  const isMoving = isVisible && !isMotionReduced;

  useEffect(() => {
    if (!isMoving) return;
    // Two units per dot, one up and one down, at an even pace. Three dots take the value from 0 to
    // 6 in 1500 ms.
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 2 * numberOfDots,
        duration: durationPerDot * numberOfDots,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    loop.start();
    return () => {
      loop.stop();
      progress.setValue(0);
    };
  }, [isMoving, numberOfDots, progress]);

  return (
    <View aria-hidden style={[styles.row, !isVisible && styles.hidden]}>
      {Array.from({ length: numberOfDots }, (_, place) => {
        // Dot 1 rises from 2 to 3 and falls from 3 to 4; at size 20 its peak is 6 above the row.
        // Without the clamp it would sink below its place outside that stretch.
        const translateY = progress.interpolate({
          inputRange: [2 * place, 2 * place + 1, 2 * place + 2],
          outputRange: [0, animVerticalMove * fontSize, 0],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={place} style={{ transform: [{ translateY }] }}>
            {dot}
          </Animated.View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  hidden: { opacity: 0 },
});
