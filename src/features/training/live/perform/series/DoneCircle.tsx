/*
 * Draws a round backdrop that shows whether a series is done, for both the number and the tick
 * button of a row. A green layer lies over a grey circle and only its opacity changes, so the
 * children, drawn last, stay readable on top. Callers colour those children with `toneOnCircle`,
 * which switches at once while the green still fades.
 */
import type { ReactNode } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useTimedValue } from '../../blocks/useTimedValue';

type DoneCircleProps = { isDone: boolean; style: StyleProp<ViewStyle>; children: ReactNode };

const easing = Easing.inOut(Easing.exp);

/** The shade and tone of what stands on a `DoneCircle`. */
export const toneOnCircle = (isDone: boolean) =>
  isDone
    ? ({ themeShade: 's1i', odd: 't1' } as const)
    : ({ themeShade: 'sc2', odd: 't2' } as const);

/** Fades from grey to green when its series is done. */
export function DoneCircle({ isDone, style, children }: DoneCircleProps) {
  const { palette } = useContextTheme();
  const opacity = useTimedValue(isDone ? 1 : 0, 500, easing);
  return (
    <View style={[styles.circle, { backgroundColor: palette.sc2.raw }, style]}>
      <Animated.View
        style={[styles.fill, { backgroundColor: palette['training.seriesDone'].on, opacity }]}
      />
      {children}
    </View>
  );
}

/**
 * The fill repeats the radius because the circle does not clip it: without that, green corners
 * would stick out.
 */
const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 32 },
  fill: { position: 'absolute', inset: 0, borderRadius: 32 },
});
