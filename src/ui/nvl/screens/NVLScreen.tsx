/*
 * Paints the frame, its safe area and the band behind the status bar in the same `background`
 * colour, so that no seam shows between them. The caller's styles come last and can replace the
 * colour of the first two, but not that of the band.
 */
import { StyleSheet } from 'react-native';
import { useShade } from '@/ui/nvl/shades/useShade';
import { ScreenFrame, type ScreenFrameProps } from '@/ui/shared/layout/ScreenFrame';
import { StatusBarBand } from '@/ui/shared/layout/StatusBarBand';
import { type NVLShade, useNVLTheme } from '@/ui/theme/NVLThemeProvider';

/** The root of a screen of the second kit. Its children share out the free height. */
export function NVLScreen({ style, safeAreaStyle, ...frame }: ScreenFrameProps) {
  const ground = { backgroundColor: useNVLTheme().palette.background.raw };
  return (
    <ScreenFrame
      {...frame}
      style={[styles.content, ground, style]}
      safeAreaStyle={[ground, safeAreaStyle]}
      statusBarBackground={<NVLStatusBarBackground themeShade="background" />}
    />
  );
}

function NVLStatusBarBackground({ themeShade }: { themeShade?: NVLShade }) {
  // Falls back to `surface`, which is why the screen names `background` itself.
  const { raw } = useShade(themeShade, 'surface');
  return <StatusBarBand color={raw} />;
}

const styles = StyleSheet.create({ content: { justifyContent: 'space-between' } });
