/*
 * A plain view with rounded corners in a shade's colour, `surface` by default; the caller's style
 * comes last and wins.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useShade } from '@/ui/nvl/shades/useShade';
import type { NVLShade } from '@/ui/theme/NVLThemeProvider';

type NVLViewSurfaceProps = ViewProps & { themeShade?: NVLShade };

export function NVLViewSurface({ themeShade, style, ...view }: NVLViewSurfaceProps) {
  const { raw } = useShade(themeShade, 'surface');
  return <View {...view} style={[styles.surface, { backgroundColor: raw }, style]} />;
}

const styles = StyleSheet.create({ surface: { borderRadius: 8 } });
