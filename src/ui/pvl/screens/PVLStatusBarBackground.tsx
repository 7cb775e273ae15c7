import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

type PVLStatusBarBackgroundProps = { show?: boolean; themeShade?: PVLShade };

/** Keeps the status bar readable over content that reaches under it. */
export function PVLStatusBarBackground({
  show = true,
  themeShade = 's1',
}: PVLStatusBarBackgroundProps) {
  const { top } = useSafeAreaInsets();
  if (!show) return null;
  return <PVLViewSurface themeShade={themeShade} style={[styles.strip, { height: top }]} />;
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, borderRadius: 0, opacity: 0.4 },
});
