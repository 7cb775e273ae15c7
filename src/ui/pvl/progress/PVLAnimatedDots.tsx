import { useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, View } from 'react-native';
import { type LabelStyle, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';

type PVLAnimatedDotsProps = {
  themeShade?: PVLShade;
  numberOfDots?: number;
  isVisible?: boolean;
  textStyle?: StyleProp<LabelStyle>;
};

const animVerticalMove = -0.3;
const defaultFontSize = 14;
const duration = 500;

/** Dots that rise and fall in turn. They keep their place while they can't be seen. */
export function PVLAnimatedDots({
  themeShade = 'c1',
  numberOfDots = 3,
  isVisible = false,
  textStyle,
}: PVLAnimatedDotsProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const isMotionReduced = useReduceMotion();
  const isMoving = isVisible && !isMotionReduced;

  useEffect(() => {
    if (!isMoving) return;
    const steps = Array.from({ length: numberOfDots }, (_, dot) =>
      Animated.timing(progress, {
        toValue: 2 * (dot + 1),
        duration,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    const loop = Animated.loop(Animated.sequence(steps));
    loop.start();
    return () => {
      loop.stop();
      progress.setValue(0);
    };
  }, [isMoving, numberOfDots, progress]);

  const height = animVerticalMove * (StyleSheet.flatten(textStyle)?.fontSize ?? defaultFontSize);
  return (
    <View aria-hidden style={[styles.row, !isVisible && styles.hidden]}>
      {Array.from({ length: numberOfDots }, (_, dot) => {
        const translateY = progress.interpolate({
          inputRange: [2 * dot, 2 * dot + 1, 2 * dot + 2],
          outputRange: [0, height, 0],
          extrapolate: 'clamp',
        });
        return (
          <Animated.View key={dot} style={{ transform: [{ translateY }] }}>
            <PVLLabel tag="b1" themeShade={themeShade} style={textStyle}>
              .
            </PVLLabel>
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
