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

type LoaderOverlayProps = {
  isLoading?: boolean;
  /** What shows that something is on its way. */
  indicator: ReactNode;
  overlayStyle: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

const fadeIn = { toValue: 1, duration: 1000, easing: Easing.linear };
const fadeOut = { toValue: 0, duration: 300, easing: Easing.inOut(Easing.ease) };

/** Dims its children and keeps presses off them while they load. */
export function LoaderOverlay({
  isLoading = true,
  indicator,
  overlayStyle,
  style,
  children,
}: LoaderOverlayProps) {
  const [opacity] = useState(() => new Animated.Value(isLoading ? 1 : 0));
  const [isShown, setIsShown] = useState(isLoading);
  if (isLoading && !isShown) setIsShown(true);

  useEffect(() => {
    const fade = Animated.timing(opacity, {
      ...(isLoading ? fadeIn : fadeOut),
      useNativeDriver: Platform.OS !== 'web',
    });
    fade.start(({ finished }) => {
      if (finished) setIsShown(isLoading);
    });
    return () => fade.stop();
  }, [isLoading, opacity]);

  return (
    <View aria-busy={isLoading} style={[styles.wrapper, style]}>
      {children}
      {isShown ? (
        <Animated.View style={[StyleSheet.absoluteFill, overlayStyle, { opacity }]}>
          {indicator}
        </Animated.View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // A list must not push it beyond its parent, or it would have nothing to scroll.
  wrapper: { flexGrow: 1, flexShrink: 1, alignItems: 'stretch' },
});
