import { StyleSheet } from 'react-native';
import { ScreenFrame, type ScreenFrameProps } from '@/ui/shared/layout/ScreenFrame';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { NVLStatusBarBackground } from './NVLStatusBarBackground';

/** The root of a screen of the second kit. Its children share out the free height. */
export function NVLScreen({ style, safeAreaStyle, ...frame }: ScreenFrameProps) {
  const ground = { backgroundColor: useContextTheme().palette.background.raw };
  return (
    <ScreenFrame
      {...frame}
      style={[styles.content, ground, style]}
      safeAreaStyle={[ground, safeAreaStyle]}
      statusBarBackground={<NVLStatusBarBackground themeShade="background" />}
    />
  );
}

const styles = StyleSheet.create({ content: { justifyContent: 'space-between' } });
