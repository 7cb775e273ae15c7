import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

type AnimationSpinProps = {
  isActive?: boolean;
  /** Of one full turn, in ms. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function AnimationSpin({
  isActive = true,
  duration = 3000,
  style,
  children,
}: AnimationSpinProps) {
  const turn = useSharedValue(0);
  useEffect(() => {
    if (!isActive) return;
    turn.set(withRepeat(withTiming(360, { duration, easing: Easing.linear }), -1));
    // Setting the value ends the loop, so the content stands upright at once.
    return () => turn.set(0);
  }, [turn, isActive, duration]);
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.get()}deg` }] }), [turn]);
  return <Animated.View style={[style, turned]}>{children}</Animated.View>;
}
