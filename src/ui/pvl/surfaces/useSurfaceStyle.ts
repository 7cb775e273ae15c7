import { StyleSheet } from 'react-native';
import { thinLine } from '@/ui/shared/layout/thinLine';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

export type SurfaceProps = {
  themeShade?: PVLShade;
  /** Without it the surface has no border. */
  themeShadeBorder?: PVLShade;
};

/** What all surfaces of the kit look like, pressable or not. */
export function useSurfaceStyle({ themeShade = 's2', themeShadeBorder }: SurfaceProps) {
  const { palette } = useContextTheme();
  return [
    styles.surface,
    { backgroundColor: palette[themeShade].raw },
    themeShadeBorder && { borderWidth: thinLine, borderColor: palette[themeShadeBorder].raw },
  ];
}

const styles = StyleSheet.create({ surface: { borderRadius: 12 } });
