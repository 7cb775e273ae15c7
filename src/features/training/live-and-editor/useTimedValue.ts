import { useEffect, useState } from 'react';
import { Animated, type EasingFunction, Platform } from 'react-native';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';

/** An animated value that starts at `toValue` and follows its changes. `easing` must be stable. */
export function useTimedValue(toValue: number, duration: number, easing?: EasingFunction) {
  const isMotionReduced = useReduceMotion();
  const [{ value, reached }] = useState(() => ({
    value: new Animated.Value(toValue),
    reached: new Set([toValue]),
  }));
  useEffect(() => {
    // A list mounts dozens of these, and none has anywhere to go yet.
    if (reached.has(toValue)) return;
    reached.clear();
    const timing = Animated.timing(value, {
      toValue,
      duration: isMotionReduced ? 0 : duration,
      easing,
      useNativeDriver: Platform.OS !== 'web',
    });
    timing.start();
    return () => timing.stop();
  }, [value, reached, toValue, duration, easing, isMotionReduced]);
  return value;
}
