import { HeaderHeightContext, HeaderTitle } from '@react-navigation/elements';
import { type ParamListBase, useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';
import { use, useEffect, useLayoutEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { largestTitleScale } from '@/ui/shared/text/useTextGrowth';
import { luminance } from '@/ui/theme/colors';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

export type UXTolvaroOptions = {
  /** How far the member scrolls until the title and the overlay are fully there. */
  deltaHeight?: number;
  themeShade?: PVLShade;
  /** Lets the header's title fade in, in place of one that always stands there. */
  animateTitleOpacity?: boolean;
  /** Hides what has scrolled under the header: text in the title's colour would garble it. */
  isOpaque?: boolean;
};

type TitleOption = Extract<StackNavigationOptions['headerTitle'], (...props: never) => unknown>;

const maxOverlayOpacity = 0.7;

/**
 * Lays a screen's header transparently over its content and tints it as the content scrolls.
 * Returns the overlay under the list, the one over it, the list's scroll handler, the header's
 * height and the inset at the bottom.
 */
export function useUXTolvaro({
  deltaHeight = 100,
  themeShade = 'sb',
  animateTitleOpacity = true,
  isOpaque = false,
}: UXTolvaroOptions = {}) {
  const navigation = useNavigation<StackNavigationProp<ParamListBase>>();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const { bottom } = useSafeAreaInsets();
  const { palette } = useContextTheme();
  const { raw, on } = palette[themeShade];

  const [scrollY] = useState(() => new Animated.Value(0));
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
      useNativeDriver: false,
    }),
  );

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTransparent: true,
      headerTintColor: on,
      headerStyle: styles.transparent,
    });
    // A failure may take the content's place, and the tint would no longer follow the theme.
    return () => navigation.setOptions({ headerTintColor: undefined });
  }, [navigation, on]);

  useLayoutEffect(() => {
    if (!animateTitleOpacity) return;
    const opacity = scrollY.interpolate({
      inputRange: [0, deltaHeight],
      outputRange: [0, 1],
      easing: Easing.exp,
    });
    const headerTitle: TitleOption = (title) => (
      <HeaderTitle
        {...title}
        maxFontSizeMultiplier={largestTitleScale}
        style={[title.style, { opacity }]}
      />
    );
    navigation.setOptions({ headerTitle });
  }, [navigation, animateTitleOpacity, deltaHeight, scrollY]);

  useStatusBarOver(raw);

  const overlay = (inputRange: number[], outputRange: number[]) => (
    <Animated.View
      style={[
        styles.overlay,
        {
          height: headerHeight,
          backgroundColor: raw,
          opacity: scrollY.interpolate({
            inputRange,
            outputRange,
            easing: Easing.cubic,
            extrapolate: 'clamp',
          }),
        },
      ]}
    />
  );
  const pullOverlay = overlay([-headerHeight, 0], [maxOverlayOpacity, 0]);
  const scrollOverlay = overlay([0, deltaHeight], [0, isOpaque ? 1 : maxOverlayOpacity]);
  return [pullOverlay, scrollOverlay, onScroll, headerHeight, bottom] as const;
}

/** Keeps the status bar transparent, with icons that stand out from the surface below it. */
function useStatusBarOver(surface: string) {
  const isFocused = useIsFocused();
  const { palette } = useContextTheme();
  const { setColorStatusBarForce } = useContextGeometry();
  const isBright = luminance(surface) === '#000000';
  const color = palette[isBright ? 'otw' : 'otb'].raw;

  useEffect(() => {
    if (isFocused) return setColorStatusBarForce(color);
  }, [isFocused, setColorStatusBarForce, color]);
}

const styles = StyleSheet.create({
  transparent: {
    backgroundColor: 'transparent',
    elevation: 0,
    shadowOpacity: 0,
    borderBottomWidth: 0,
  },
  overlay: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
