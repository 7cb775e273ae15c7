/*
 * Draws a centred logo whose colour and ground follow the theme mode. A single animated value, the
 * logo's side length, drives the whole transition: width and height read it directly and both
 * opacities are interpolated from it. Without `isAnimated` it stays at its start, so the logo
 * rests at 192, fully opaque.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { Logo } from '@/ui/shared/pictures/Logo';
import { resolveMode, useThemeSetting } from '@/ui/theme/themeMode';

const startValue = 192;
const endValue = 1024;
const time = 800;

/**
 * The logo on a plain ground. With `isAnimated` it grows and fades, and leaves a progress indicator
 * behind until the screen goes.
 */
export function SplashScreen({ isAnimated = false }: { isAnimated?: boolean }) {
  const isDark = resolveMode(useThemeSetting()) === 'dark';
  // Created once and kept in state, so a re-render does not put the logo back to its first size.
  const [side] = useState(() => new Animated.Value(startValue));

  useEffect(() => {
    if (!isAnimated) return;
    // Width and height are layout properties, which the native driver cannot animate.
    const growth = Animated.timing(side, {
      toValue: endValue,
      duration: time,
      easing: Easing.inOut(Easing.cubic),
      useNativeDriver: false,
    });
    growth.start();
    return () => growth.stop();
  }, [isAnimated, side]);

  // Halfway, at a side of 608, both opacities are 0.5.
  const fade = (from: number, to: number) =>
    side.interpolate({ inputRange: [startValue, endValue], outputRange: [from, to] });
  return (
    <SafeAreaView testID="splash" style={[styles.screen, isDark && styles.darkScreen]}>
      {isAnimated ? (
        <Animated.View style={[styles.progress, { opacity: fade(0, 1) }]}>
          <LittleProgress size="large" />
        </Animated.View>
      ) : null}
      <Animated.View style={{ width: side, height: side, opacity: fade(1, 0) }}>
        <Logo color={isDark ? 'white' : '#cecece'} />
      </Animated.View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: '#f5f5f5',
  },
  progress: { position: 'absolute' },
  darkScreen: { backgroundColor: '#000000' },
});
