/*
 * Stacks a picture, a gradient and a scrolling form in a screen that reaches under the system
 * bars. The form stands at the foot and the gradient takes the room above it. While mounted, the
 * screen forces the status bar's colour, and on request it follows the keyboard to scroll to the
 * end. The insets are added to the form's padding, since the screen itself does not keep clear of
 * them.
 */
import type { ImageSource } from 'expo-image';
import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { innerSpace } from '@/ui/shared/layout/innerSpace';
import { Backdrop } from '@/ui/shared/pictures/Backdrop';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { PVLScreen } from './PVLScreen';

type UXScreenImageGradientProps = {
  imageSource: ImageSource | number | string;
  /** "scrollToEnd" keeps the last fields in sight when the keyboard comes up. */
  keyboardBehavior?: 'scrollToEnd';
  styleContent?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Opacities of the surface from the top of the form downwards. The part above the form ends with
 * the first step and the form's own gradient starts with it, so the two meet without an edge.
 */
const gradientStep1 = 0.5;
const gradientStep2 = 1;
const gradientStep3 = 1;

/** A picture over the whole window that fades into the surface on which a form stands. */
export function UXScreenImageGradient({
  imageSource,
  keyboardBehavior,
  styleContent,
  children,
}: UXScreenImageGradientProps) {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const { palette } = useContextTheme();
  const { setColorStatusBarForce } = useContextGeometry();
  const { isKeyboardShown, addKeyboardListener } = useContextKeyboard();
  const scrollView = useRef<ComponentRef<typeof ScrollView>>(null);
  const statusBarColor = palette.ot.raw;

  // The setter's return value becomes the effect's cleanup, so the forced colour is released on
  // unmount and before another one is set. Braces around the call would lose that.
  useEffect(() => setColorStatusBarForce(statusBarColor), [setColorStatusBarForce, statusBarColor]);

  useEffect(() => {
    // Without the behaviour no listener is added, and the form stays where it is when the keyboard
    // comes up.
    if (keyboardBehavior !== 'scrollToEnd') return;
    const listener = addKeyboardListener((isShown) => {
      // Only the keyboard's coming scrolls; its going leaves the position alone. The ref is null
      // while no scroll view is mounted.
      if (isShown) scrollView.current?.scrollToEnd();
    });
    return () => listener.remove();
  }, [addKeyboardListener, keyboardBehavior]);

  // The paddings set below replace those of `styleContent`, so its own space is measured first and
  // added to the insets. With `paddingBottom: 30` and an inset of 24 the form ends 54 above the
  // edge, or 30 while the keyboard covers that inset.
  const space = innerSpace(styleContent);
  return (
    <PVLScreen disableSafeViewArea style={styles.screen}>
      <Backdrop source={imageSource} width={width} height={height} />
      <View style={styles.above}>
        <LinearGradientBackground themeShade="s1" opacities={[0, gradientStep1]} />
      </View>
      <View style={styles.content}>
        <LinearGradientBackground
          themeShade="s1"
          opacities={[gradientStep1, gradientStep2, gradientStep3]}
        />
        <PVLViewSurface themeShade="s1" style={[styles.below, { height }]} />
        <ScrollView
          ref={scrollView}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[
            styleContent,
            {
              paddingTop: insets.top + space.top,
              paddingBottom: (isKeyboardShown ? 0 : insets.bottom) + space.bottom,
            },
          ]}
        >
          {children}
        </ScrollView>
      </View>
    </PVLScreen>
  );
}

/**
 * A short form keeps its own height and `above` grows over the rest. A long one shrinks to the
 * window, which is what lets its scroll view scroll. `below` hangs a window's height under the
 * form, so the surface goes on there instead of the picture.
 */
const styles = StyleSheet.create({
  screen: { justifyContent: 'flex-end' },
  above: { flexGrow: 1 },
  content: { flexShrink: 1 },
  below: { position: 'absolute', top: '100%', left: 0, right: 0, borderRadius: 0 },
});
