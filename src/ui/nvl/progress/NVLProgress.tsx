/*
 * Holds the loading indicators of the kit: a large arc, a small spinner, and a wrapper that lays
 * the large arc over its children. The arc is drawn by `TurningArc`, where one animated value from
 * 0 to 1 drives both the turning and the length, while a timer of the same period changes the
 * colour. The small spinner and the overlay come from shared components and only get their colours
 * here.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTranslation } from '@/localization/LocalizationProvider';
import { contentColor } from '@/ui/nvl/shades/shadeRules';
import { LoaderOverlay } from '@/ui/shared/progress/LoaderOverlay';
import { Spinner } from '@/ui/shared/progress/Spinner';
import { shapeContrast } from '@/ui/theme/contrast';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';

type MediumProgressProps = Partial<TurningArcProps> & { containerStyle?: StyleProp<ViewStyle> };

const colors = ['red', 'green', 'blue'];

/** Says that a whole screen or widget is loading. */
export const NVLMediumProgress = ({ containerStyle, ...arc }: MediumProgressProps) => (
  <View style={[styles.container, containerStyle]}>
    <TurningArc size={85} thickness={3} color={colors} {...arc} />
  </View>
);

type LittleProgressProps = { size?: 'small' | 'large'; style?: StyleProp<ViewStyle> };

export function NVLLittleProgress(indicator: LittleProgressProps) {
  const { palette } = useNVLTheme();
  // Held to the contrast of a shape, not of a text, so a fainter accent may stay as it is.
  return (
    <Spinner {...indicator} color={contentColor(palette, { themeShadeAlt: 'c1' }, shapeContrast)} />
  );
}

type NVLLoaderWrapperProps = {
  /** True when left out. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export const NVLLoaderWrapper = (props: NVLLoaderWrapperProps) => (
  <LoaderOverlay {...props} indicator={<NVLMediumProgress />} overlayStyle={styles.overlay} />
);

type TurningArcProps = {
  size: number;
  thickness: number;
  /** With several colours the arc takes the next one each time it has grown and shrunk. */
  color: string | readonly string[];
};

/**
 * Shared by the animation and the colour timer. With two different periods the colour would change
 * in the middle of a breath.
 */
const breathTime = 1600;

/**
 * A spinner whose arc grows and shrinks. It is made of two half circles that turn out of sight, so
 * that it keeps moving while the script is busy.
 */
function TurningArc({ size, thickness, color }: TurningArcProps) {
  const { localText } = useTranslation('General');
  // Kept in state so that each render uses the same value; a new one would restart the effect
  // below.
  const [progress] = useState(() => new Animated.Value(0));
  const [breaths, setBreaths] = useState(0);

  useEffect(() => {
    // The native driver runs the loop outside the script on a phone. The web has none, so it is
    // turned off there.
    const loop = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: breathTime,
        easing: Easing.linear,
        useNativeDriver: Platform.OS !== 'web',
      }),
    );
    loop.start();
    // Counts in step with the loop, so the colour changes about when the arc is at its shortest.
    const timer = setInterval(() => setBreaths((count) => count + 1), breathTime);
    // Without this the timer would go on setting state after the spinner has gone.
    return () => {
      loop.stop();
      clearInterval(timer);
    };
  }, [progress]);

  // Makes a list of a single colour too. With three colours, breaths 0, 1 and 2 take each in turn
  // and breath 3 starts over.
  const colors = [color].flat();
  const centre = size / 2;
  // A stroke lies half on either side of its path. For size 85 and thickness 3 the radius is 41,
  // so the outer edge is at 42.5, just inside the box.
  const radius = (size - thickness) / 2;
  // Two whole turns end at the angle where they began, so the loop repeats without a jump.
  const turn = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '720deg'] });
  // How far each half circle is turned out of its window. At -168 degrees 12 of its 180 are in
  // sight, at -45 degrees 135 are; with the mirrored half the arc grows from 24 to 270 degrees and
  // back.
  const hiddenPart = progress.interpolate({
    inputRange: [0, 0.1, 0.4, 0.5, 0.6, 0.9, 1],
    outputRange: ['-168deg', '-158deg', '-55deg', '-45deg', '-55deg', '-158deg', '-168deg'],
  });
  const square = { width: size, height: size };
  // The negative margin puts the centre of the circle on the window's inner edge, so only the
  // right half of the square can be seen.
  const half = (
    <Animated.View style={[square, { marginLeft: -centre, transform: [{ rotate: hiddenPart }] }]}>
      <Svg {...square}>
        <Path
          d={`M${centre} ${centre - radius} A${radius} ${radius} 0 0 1 ${centre} ${centre + radius}`}
          fill="none"
          stroke={colors[breaths % colors.length]}
          strokeWidth={thickness}
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  );
  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={localText.loading}
      style={[styles.halves, square, { transform: [{ rotate: turn }] }]}
    >
      <View style={[styles.window, styles.mirrored]}>{half}</View>
      <View style={styles.window}>{half}</View>
    </Animated.View>
  );
}

/**
 * The hidden overflow of `window` is what shortens the arc, and `mirrored` flips one half so that
 * both meet at the top.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  halves: { flexDirection: 'row' },
  window: { flex: 1, overflow: 'hidden' },
  mirrored: { transform: [{ scaleX: -1 }] },
  overlay: { backgroundColor: '#00000080' },
});
