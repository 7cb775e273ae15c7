/*
 * Makes the navigation header transparent and pins a fading gradient of the same height beneath
 * it, so that header and status bar stay readable over a picture.
 */
import { useHeaderHeight } from '@react-navigation/elements';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { useContextGeometry } from '@/ui/theme/GeometryProvider';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

/** Lays the screen's header over a picture, and darkens the picture under it. */
export function NavigationHeaderGradient() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const height = useHeaderHeight();
  const { raw, on } = useContextTheme().palette.otb;
  const { setColorStatusBarForce } = useContextGeometry();

  // What the setter returns becomes the effect's cleanup, which runs when focus is lost, the
  // colour changes or the screen unmounts.
  useEffect(() => {
    if (isFocused) return setColorStatusBarForce(raw);
  }, [isFocused, setColorStatusBarForce, raw]);

  // A layout effect applies the options before the frame is painted, avoiding a flash of the
  // opaque header.
  useLayoutEffect(() => {
    navigation.setOptions({ headerTransparent: true, headerTintColor: on });
  }, [navigation, on]);

  return (
    <View style={[styles.pinned, { height }]}>
      <LinearGradientBackground opacities={[0.4, 0]} />
    </View>
  );
}

/**
 * Touches pass through the overlay to the content under it.
 */
const styles = StyleSheet.create({
  pinned: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
