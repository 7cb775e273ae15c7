/*
 * Draws the app's standard button and the dots that stand in for its content during loading. The
 * tag and shade choose a surface and a title colour from the palette, the size gives the paddings,
 * and buttonStyle is laid over both. From the result come the colours for pressed, loading and
 * disabled. A single animated value, kept by usePress, drives the change of colour or opacity
 * while a finger is down.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { hasRipple } from '@/platform/ripple';
import { PVLIcon, type PVLIconProps } from '@/ui/pvl/text/PVLIcon';
import { type LabelStyle, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { AnimatedDots } from '@/ui/shared/progress/AnimatedDots';
import { colorAlterLightness, colorMerge } from '@/ui/theme/colors';
import { textContrast } from '@/ui/theme/contrast';
import { type PVLPalette, type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor, onColor } from '@/ui/theme/pvlPalette';

type ButtonTag = 'p' | 's' | 't';

type PVLButtonProps = Omit<PressableProps, 'children' | 'style' | 'disabled'> & {
  title?: string;
  /** Primary (filled), secondary (outlined) or transparent. */
  tag?: ButtonTag;
  size?: keyof typeof sizes;
  themeShade?: PVLShade;
  iconL?: string | PVLIconProps;
  iconR?: string | PVLIconProps;
  loading?: boolean;
  disabled?: boolean;
  flex?: number;
  style?: StyleProp<ViewStyle>;
  /** Laid over the pressable's own colours, paddings and radius. */
  buttonStyle?: StyleProp<ViewStyle>;
};

const colorAlterThreshold = 0.2;
const pressedColorBackgroundCoefficient = 0.1;
const loadingColorBackgroundCoefficient = 0.15;
const opacityOnPressIn = 0.5;
const animationDurationIn = 150;
const animationDurationOut = 50;

/**
 * The gap and icon size go to the content, the rest to the pressable's box.
 */
const sizes = {
  s: { paddingVertical: 4, paddingHorizontal: 12, gap: 4, iconSize: 16, borderRadius: 12 },
  m: { paddingVertical: 12, paddingHorizontal: 16, gap: 8, iconSize: 20, borderRadius: 12 },
  l: { paddingVertical: 16, paddingHorizontal: 24, gap: 8, iconSize: 20, borderRadius: 12 },
  xl: { paddingVertical: 20, paddingHorizontal: 28, gap: 8, iconSize: 20, borderRadius: 0 },
};
const titleHeight = 20;
const smallestPressHeight = 44;

/**
 * Lets the pressable take animated values in its style.
 */
const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export function PVLButton({
  title,
  tag = 's',
  size = 'm',
  themeShade,
  iconL,
  iconR,
  loading = false,
  disabled = false,
  flex,
  style,
  buttonStyle,
  onPressIn,
  onPressOut,
  ...pressable
}: PVLButtonProps) {
  const { palette } = useContextTheme();
  // A loading button is as unpressable as a disabled one, but they look different.
  const isResting = loading || disabled;
  const { press, animatePress } = usePress(isResting);

  const { gap, iconSize, ...box } = sizes[size];
  const borderWidth = tag === 's' ? 1 : 0;
  const surfaceShade = surfaceShadeOf(tag, themeShade);
  const surface = palette[surfaceShade].raw;
  // Later entries win, so buttonStyle can replace each value above it. A padding given there is
  // taken as it is, without the border being subtracted.
  const merged: ViewStyle = {
    borderWidth,
    borderColor: palette[themeShade ?? 'b1'].raw,
    backgroundColor: surface,
    borderRadius: box.borderRadius,
    // The border grows inwards, so that all buttons of a size are equally large.
    paddingVertical: box.paddingVertical - borderWidth,
    paddingHorizontal: box.paddingHorizontal - borderWidth,
    ...StyleSheet.flatten(buttonStyle),
  };
  // Read after the merge, so that the loading and faded colours derive from a background set in
  // buttonStyle.
  const background = String(merged.backgroundColor);
  const border = String(merged.borderColor);

  const titleStyle = PVLLabel.getStyleTag('b2', {
    color: titleColorOf(tag, themeShade, palette),
  });
  // An icon's own size wins over that of the button. The title's line height is dropped, since the
  // glyph may be larger than the text, and the icon's own style comes last.
  const icon = (given: string | PVLIconProps) => {
    const props = typeof given === 'string' ? { name: given } : given;
    const fontSize = props.size ?? iconSize;
    const textStyle = { ...titleStyle, fontSize, lineHeight: undefined };
    return <PVLIcon {...props} themeShade={surfaceShade} style={[textStyle, props.style]} />;
  };

  let colors: object;
  // Checked before the resting state: a transparent button has no surface to darken or fade, so it
  // only changes its opacity when pressed. At rest, the styles of the content alone show the
  // state.
  if (tag === 't') {
    const opacity = press.interpolate({ inputRange: [0, 1], outputRange: [1, opacityOnPressIn] });
    colors = { backgroundColor: palette.ot.raw, opacity };
  } else if (isResting) {
    // Mixes a colour with the s1 surface, so that a disabled button recedes.
    const fade = (color: string) => colorMerge(color, palette.s1.raw);
    const backgroundColor = loading ? getLoadingColor(background) : fade(background);
    colors = { backgroundColor, borderColor: fade(border) };
  } else {
    // Where the platform draws a ripple, that shows the press. The plain surface is then the end
    // colour, and without a buttonStyle it equals the start, so nothing else moves.
    const pressedColor = hasRipple ? surface : getPressedColor(background);
    const backgroundColor = press.interpolate({
      inputRange: [0, 1],
      outputRange: [background, pressedColor],
    });
    colors = { backgroundColor };
  }

  // A small button is also pressed a little above and below its visible box.
  const height = titleHeight + 2 * box.paddingVertical;
  // Size s is 20 + 2 × 4 = 28 high and reaches 8 beyond each edge. Size m is 44 and needs nothing,
  // and for larger sizes the maximum keeps the reach from turning negative.
  const reach = Math.max(0, (smallestPressHeight - height) / 2);
  const hitSlop = { top: reach, bottom: reach };
  // The outer view carries the same hitSlop, because a touch area doesn't extend past its parent's
  // bounds. Without a ripple nothing is clipped, and an invisible child spans the reach instead.
  // The caller's pressable properties may replace the role and the ripple, but not disabled, which
  // follows them. The press handlers are taken out of those properties, so that the button's
  // animation and the caller's handler both run.
  return (
    <View
      hitSlop={hitSlop}
      style={[hasRipple && styles.clip, { borderRadius: merged.borderRadius, flex }, style]}
    >
      <AnimatedPressable
        role="button"
        aria-busy={loading}
        hitSlop={hitSlop}
        android_ripple={tag === 't' ? {} : { color: getPressedColor(background) }}
        {...pressable}
        disabled={isResting}
        onPressIn={(event) => {
          animatePress(1, animationDurationIn);
          onPressIn?.(event);
        }}
        onPressOut={(event) => {
          animatePress(0, animationDurationOut);
          onPressOut?.(event);
        }}
        style={[styles.row, styles.pressable, merged, colors]}
      >
        {hasRipple ? null : <View style={[styles.reach, { top: -reach, bottom: -reach }]} />}
        <View
          style={[
            styles.row,
            styles.content,
            { gap },
            disabled && styles.disabled,
            loading && styles.replaced,
          ]}
        >
          {iconL ? icon(iconL) : null}
          {title ? (
            <PVLLabel tag="b2" textAlign="center" style={titleStyle}>
              {title}
            </PVLLabel>
          ) : null}
          {iconR ? icon(iconR) : null}
        </View>
        {loading ? (
          <View style={[StyleSheet.absoluteFill, styles.row]}>
            <PVLAnimatedDots isVisible themeShade={surfaceShade} textStyle={titleStyle} />
          </View>
        ) : null}
      </AnimatedPressable>
    </View>
  );
}

/** How far the button is pressed, from 0 to 1. */
function usePress(isResting: boolean) {
  // The initialiser runs once, so the same value lasts through all renders.
  const [press] = useState(() => new Animated.Value(0));
  // Stops a running animation when the button is unmounted.
  useEffect(() => () => press.stopAnimation(), [press]);
  // The release animation stops halfway once nothing is rendered from it.
  useEffect(() => {
    // Without this, a button that began loading under the finger could come back half pressed.
    if (isResting) press.setValue(0);
  }, [isResting, press]);
  // The native driver can't animate background colours, so this runs in JavaScript.
  const animatePress = (toValue: number, duration: number) =>
    Animated.timing(press, { toValue, duration, useNativeDriver: false }).start();
  return { press, animatePress };
}

/**
 * Only a filled button takes the given shade as its surface, c1 if there is none. An outlined one
 * stays on s1 and a transparent one on ot.
 */
const surfaceShadeOf = (tag: ButtonTag, themeShade: PVLShade = 'c1'): PVLShade =>
  (({ p: themeShade, s: 's1', t: 'ot' }) as const)[tag];

/**
 * An outlined button with a shade writes its title in that shade's accent, chosen to contrast with
 * s1. A transparent one takes the colour that belongs on its shade, though that surface isn't
 * drawn. The others take the colour that belongs on their actual surface.
 */
function titleColorOf(tag: ButtonTag, themeShade: PVLShade | undefined, palette: PVLPalette) {
  if (tag === 's' && themeShade) return accentColor(palette, themeShade, 's1', textContrast);
  return onColor(palette, tag === 't' && themeShade ? themeShade : surfaceShadeOf(tag, themeShade));
}

const getPressedColor = (color: string) =>
  colorAlterLightness(color, pressedColorBackgroundCoefficient, colorAlterThreshold);

const getLoadingColor = (color: string) =>
  colorAlterLightness(color, loadingColorBackgroundCoefficient, colorAlterThreshold);

type PVLAnimatedDotsProps = {
  themeShade?: PVLShade;
  numberOfDots?: number;
  isVisible?: boolean;
  textStyle?: StyleProp<LabelStyle>;
};

/**
 * The dots need the font size as a number, so it is read from the flattened style, or 14 if that
 * has none.
 */
export const PVLAnimatedDots = ({
  themeShade = 'c1',
  textStyle,
  ...dots
}: PVLAnimatedDotsProps) => (
  <AnimatedDots
    {...dots}
    fontSize={StyleSheet.flatten(textStyle)?.fontSize ?? 14}
    dot={
      <PVLLabel tag="b1" themeShade={themeShade} style={textStyle}>
        .
      </PVLLabel>
    }
  />
);

/**
 * During loading the content is made invisible rather than removed, so the button keeps its width
 * and height under the dots.
 */
const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  // Beside a button with a longer title it is as high as that one.
  pressable: { flexGrow: 1 },
  content: { flexShrink: 1 },
  reach: { position: 'absolute', left: 0, right: 0 },
  disabled: { opacity: 0.5 },
  replaced: { opacity: 0 },
});
