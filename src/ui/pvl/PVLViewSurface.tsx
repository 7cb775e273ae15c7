/*
 * Gives a plain view a rounded background from the theme palette and, on request, a thin border.
 * It handles no presses itself.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLViewSurfaceProps = Omit<ViewProps, 'style'> & {
  children?: ReactNode;
  themeShade?: PVLShade;
  themeShadeBorder?: PVLShade;
  style?: StyleProp<ViewStyle>;
};

export function PVLViewSurface({
  themeShade = 's2',
  themeShadeBorder,
  style,
  ...view
}: PVLViewSurfaceProps) {
  const { palette } = useContextTheme();
  // The caller's style comes last, which lets the section header drop the radius and the tag label
  // enlarge it.
  return (
    <View
      {...view}
      style={[
        styles.surface,
        { backgroundColor: palette[themeShade].raw },
        themeShadeBorder && {
          borderWidth: 2 * StyleSheet.hairlineWidth,
          borderColor: palette[themeShadeBorder].raw,
        },
        style,
      ]}
    />
  );
}

const styles = StyleSheet.create({ surface: { borderRadius: 12 } });
