/*
 * Draws a bar of segments of which one can be selected, with an indicator that slides behind the
 * labels. The bar keeps the selection itself: a press stores the value, its index in the options
 * drives the animation, and the caller is told through onValueChange. If large letters need more
 * room than a segment has, the segments are stacked and the indicator moves down instead of
 * sideways.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { ChoiceOption } from '@/ui/shared/inputs/ChoiceOption';
import { thinLine } from '@/ui/shared/layout/thinLine';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';

type TabOption<Value extends string | number> = ChoiceOption<Value> & {
  iconR?: ComponentProps<typeof PVLIcon>['name'];
};

type PVLTabButtonsProps<Value extends string | number, Option extends TabOption<Value>> = {
  options?: readonly (Option & TabOption<Value>)[];
  /**
   * NoInfer leaves the value type to the options, so a value of another type is an error instead
   * of widening it.
   */
  initialValue?: NoInfer<Value> | null;
  onValueChange?: (value: Value, option: Option) => void;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
};

/** Switches between a few views or values. */
export function PVLTabButtons<Value extends string | number, Option extends TabOption<Value>>({
  options = [],
  initialValue = null,
  onValueChange,
  themeShade = 'c2',
  style,
}: PVLTabButtonsProps<Value, Option>) {
  const { palette } = useContextTheme();
  const isMotionReduced = useReduceMotion();
  // The initial value counts only at the first render. A later change of the property doesn't move
  // the selection.
  const [selected, setSelected] = useState<Value | null>(initialValue);
  // -1 if no option has the value, which hides the indicator.
  const index = options.findIndex(({ value }) => value === selected);
  // Starts at the selected index, so the bar appears with its indicator in place.
  const [position] = useState(() => new Animated.Value(index));

  useEffect(() => {
    // The easing carries the indicator slightly past its goal and back.
    const slide = Animated.timing(position, {
      toValue: index,
      duration: isMotionReduced ? 0 : 300,
      easing: Easing.out(Easing.back(1.4)),
      useNativeDriver: false,
    });
    slide.start();
    // A new press ends the running slide, and the next one starts from where the indicator is.
    return () => slide.stop();
  }, [index, isMotionReduced, position]);

  // Large letters get a line for each segment, rather than breaking words.
  const { fontScale } = useWindowDimensions();
  // Infinite until the layout is measured, so the first render isn't stacked.
  const [barWidth, setBarWidth] = useState(Number.POSITIVE_INFINITY);
  // With three options on a bar of 300, each has 100. At a font scale of 1.5 a word of eight
  // letters needs 8 × 8.5 × 1.5 + 8 = 110, so the bar is stacked.
  const isStacked =
    fontScale > 1 &&
    options.some((option) => roomFor(option, fontScale) > barWidth / options.length);

  // The maximum avoids a division by zero when there are no options.
  const share = `${100 / Math.max(options.length, 1)}%` as const;
  // The range ends at 1 but is extended beyond it: with three options, index 2 gives twice 33.3%.
  // The offset is then used as left or as top.
  const offset = position.interpolate({ inputRange: [0, 1], outputRange: ['0%', share] });
  return (
    <PVLViewSurface themeShade={themeShade} style={[styles.bar, style]}>
      <View
        style={styles.indicatorRail}
        onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      >
        <Animated.View
          style={[
            styles.indicator,
            isStacked
              ? { width: '100%', height: share, left: 0, top: offset }
              : { width: share, height: '100%', left: offset, top: 0 },
            {
              opacity: index < 0 ? 0 : 1,
              backgroundColor: palette.s1.raw,
              borderColor: palette.b1.raw,
            },
          ]}
        />
      </View>
      <View role="tablist" style={!isStacked && styles.segments}>
        {options.map((option) => {
          const isSelected = option.value === selected;
          const odd = isSelected ? 't1' : 't2';
          return (
            <Touchable
              key={option.value}
              role="tab"
              aria-selected={isSelected}
              style={[styles.segment, !isStacked && styles.share]}
              onPress={() => {
                // Runs for the selected segment too, so the caller hears of repeated presses.
                setSelected(option.value);
                onValueChange?.(option.value, option);
              }}
            >
              <PVLLabel
                tag={isSelected ? 'b2' : 'b1'}
                odd={odd}
                textAlign="center"
                maxFontSizeMultiplier={maxFontScale}
                style={styles.label}
              >
                {option.label}
              </PVLLabel>
              {option.iconR ? <PVLIcon name={option.iconR} odd={odd} /> : null}
            </Touchable>
          );
        })}
      </View>
    </PVLViewSurface>
  );
}

/**
 * Caps the labels and the estimate alike. If they differed, the bar would stack too early or too
 * late.
 */
const maxFontScale = 1.5;
/** On average, in the selected segment's bold type. */
const letterWidth = 8.5;

/** The width that a segment needs for its longest word, estimated. */
function roomFor({ label, iconR }: TabOption<string | number>, fontScale: number): number {
  // Only the longest word counts, since a label can break at its spaces: "Last week" counts as 4.
  const letters = Math.max(
    ...String(label)
      .split(' ')
      .map((word) => word.length),
  );
  // The 8 are the segment's two side paddings of 4. An icon adds 28 for itself and the gap before
  // it.
  return letters * letterWidth * Math.min(fontScale, maxFontScale) + (iconR ? 36 : 8);
}

/**
 * The rail's inset equals the bar's padding, so the indicator's percentages refer to the same area
 * as the segments.
 */
const styles = StyleSheet.create({
  bar: { padding: 2, borderRadius: 10 },
  indicatorRail: { position: 'absolute', inset: 2 },
  indicator: {
    position: 'absolute',
    borderWidth: thinLine,
    borderRadius: 8,
  },
  segments: { flexDirection: 'row' },
  share: { flex: 1 },
  segment: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 44,
    paddingHorizontal: 4,
    paddingVertical: 4,
  },
  /** A browser would let a long word reach into the next segment. */
  label: { minWidth: 0 },
});
