/*
 * Paints a strip as high as the top inset behind the system's icons, and tells the platform which
 * icons and which navigation bar fit. The strip's colour comes from the geometry context, the mode
 * from the first kit's theme.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setNavigationBarMode, setStatusBarIcons } from '@/platform/systemBars';
import { luminance } from './colors';
import { useContextGeometry } from './GeometryProvider';
import { useContextTheme } from './PVLThemeProvider';

/** The system draws its icons over the app, so the colour behind them is the app's to paint. */
export function VLStatusBar() {
  const { colorStatusBar } = useContextGeometry();
  const { modeTheme } = useContextTheme();
  const { top } = useSafeAreaInsets();
  // The bar's own brightness decides, not the mode: `#c8c8c8` has brightness 200 and gets dark
  // icons.
  const tone = luminance(colorStatusBar) === '#000000' ? 'dark' : 'light';
  useEffect(() => setStatusBarIcons(tone), [tone]);
  useEffect(() => setNavigationBarMode(modeTheme), [modeTheme]);
  return (
    <View style={[styles.bar, { height: top, backgroundColor: colorStatusBar || 'transparent' }]} />
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
