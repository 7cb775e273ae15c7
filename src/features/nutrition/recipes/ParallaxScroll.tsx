import { useHeaderHeight } from '@react-navigation/elements';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useLayoutEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { PictureThumbnail } from '@/ui/pvl/pictures/PictureThumbnail';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import type { PictureSource } from '@/ui/shared/pictures/usePicture';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type ParallaxScrollProps = {
  imageSource?: PictureSource | null;
  startHeight?: number;
  endHeight?: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Lies over the picture, and follows its height. */
  HeaderComponent?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * A scroll view under a picture that shrinks into a band. The picture is a part of the scrolled
 * content, so that its lower edge never lags behind the finger; a pinned copy takes over as the band.
 */
export function ParallaxScroll({
  imageSource,
  startHeight = 375,
  endHeight = 96,
  contentContainerStyle,
  HeaderComponent,
  headerStyle,
  children,
}: ParallaxScrollProps) {
  const height = imageSource ? startHeight : 0;
  const bandHeight = imageSource ? endHeight : 0;
  const range = height - bandHeight;

  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(
    (event) => offset.set(Math.max(0, event.contentOffset.y)),
    [offset],
  );
  const centred = useAnimatedStyle(
    () => ({ transform: [{ translateY: Math.min(offset.get(), range) / 2 }] }),
    [offset, range],
  );
  const band = useAnimatedStyle(() => ({ opacity: offset.get() > range ? 1 : 0 }), [offset, range]);
  const overlay = useAnimatedStyle(
    () => ({ height: height - Math.min(offset.get(), range) }),
    [offset, range, height],
  );

  const picture = <PictureThumbnail source={imageSource} style={{ height }} />;
  return (
    <View style={styles.fill}>
      <Animated.ScrollView tabIndex={0} onScroll={onScroll} scrollEventThrottle={16}>
        <View style={styles.window}>
          <Animated.View style={centred}>{picture}</Animated.View>
        </View>
        <View style={contentContainerStyle}>{children}</View>
      </Animated.ScrollView>
      <Animated.View
        testID="picture-band"
        style={[styles.pinned, styles.window, { height: bandHeight }, band]}
      >
        <View style={{ marginTop: -range / 2 }}>{picture}</View>
        {/* The middle of a dish is often a white plate, like the back arrow. */}
        <LinearGradientBackground opacities={[0.45, 0.35]} />
      </Animated.View>
      <NavigationHeaderGradient />
      <Animated.View testID="picture-overlay" style={[styles.pinned, headerStyle, overlay]}>
        {HeaderComponent}
      </Animated.View>
    </View>
  );
}

/** Lays the screen's header over a picture, and darkens the picture under it. */
function NavigationHeaderGradient() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const height = useHeaderHeight();
  const { raw, on } = useContextTheme().palette.otb;
  const { setColorStatusBarForce } = useContextGeometry();

  useEffect(() => {
    if (isFocused) return setColorStatusBarForce(raw);
  }, [isFocused, setColorStatusBarForce, raw]);

  useLayoutEffect(() => {
    navigation.setOptions({ headerTransparent: true, headerTintColor: on });
  }, [navigation, on]);

  return (
    <View style={[styles.pinned, { height }]}>
      <LinearGradientBackground opacities={[0.4, 0]} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  window: { overflow: 'hidden' },
  pinned: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
