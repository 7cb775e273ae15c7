/*
 * Draws a switch whose state belongs to the caller: a press only reports the opposite of `value`.
 * When `value` changes, an effect moves one animated number between 0 and 1, and both the track's
 * colour and the thumb's place are derived from it. If the caller keeps the old value, nothing
 * moves.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, Pressable, StyleSheet } from 'react-native';
import { PressReach } from '@/ui/shared/touch/PressReach';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';

type PVLSwitchProps = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  /** What the switch turns on, for screen readers. */
  'aria-label'?: string;
};

export function PVLSwitch({ value, onValueChange, 'aria-label': label }: PVLSwitchProps) {
  const { palette } = useContextTheme();
  const isMotionReduced = useReduceMotion();
  // Made once and kept across renders. It starts at the present value, so a switch that is on from
  // the start does not slide there.
  const [position] = useState(() => new Animated.Value(Number(value)));

  useEffect(() => {
    const slide = Animated.timing(position, {
      toValue: Number(value),
      duration: isMotionReduced ? 0 : 100,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    // A slide still under way stops before the next one starts or the switch goes away.
    return () => slide.stop();
  }, [value, isMotionReduced, position]);

  const backgroundColor = position.interpolate({
    inputRange: [0, 1],
    outputRange: [palette.sc3.raw, accentColor(palette, 'c1')],
  });
  // The track is 44 wide with 2 of padding on each side, which leaves a thumb of 20 just 44 - 4 -
  // 20 = 20 to travel.
  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [0, 20] });
  return (
    <Pressable
      role="switch"
      aria-checked={value}
      aria-label={label}
      style={styles.switch}
      onPress={() => onValueChange(!value)}
    >
      <PressReach by={10} />
      <Animated.View style={[styles.track, { backgroundColor }]}>
        <Animated.View
          style={[styles.thumb, { backgroundColor: palette.sw.raw, transform: [{ translateX }] }]}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  switch: { width: 44, height: 24 },
  track: { flex: 1, padding: 2, borderRadius: 12 },
  thumb: { width: 20, height: 20, borderRadius: 10 },
});
