/*
 * Fills the place of a picture with a themed surface and a centred icon, either bare or inside a
 * disc with a ring around it.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type ImagePlaceHolderProps = {
  iconSize?: number;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
  /** Puts the icon into a ringed circle. */
  decorated?: boolean;
  /**
   * Wins over `decorated`: the ring goes too, and only the surface stays.
   */
  hideIcon?: boolean;
};

export function ImagePlaceHolder({
  iconSize = 24,
  themeShade = 's2',
  style,
  decorated = false,
  hideIcon = false,
}: ImagePlaceHolderProps) {
  const { palette } = useContextTheme();
  const icon = <PVLIcon name="weight-lifter" size={iconSize} color={palette.b1.raw} />;
  return (
    <PVLViewSurface themeShade={themeShade} style={[styles.surface, style]}>
      {!hideIcon && !decorated && icon}
      {!hideIcon && decorated && (
        <PVLViewSurface themeShade="s4" style={styles.ring}>
          <PVLViewSurface themeShade="s2" style={[styles.disc, { width: iconSize + 40 }]}>
            {icon}
          </PVLViewSurface>
        </PVLViewSurface>
      )}
    </PVLViewSurface>
  );
}

/**
 * With the default icon of 24 the disc is 64 wide, and the vertical padding of 20 adds the same 40
 * to its height, which keeps it round. The ring adds 8 on each side.
 */
const styles = StyleSheet.create({
  surface: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 0 },
  ring: { padding: 8, borderRadius: 1000 },
  disc: { alignItems: 'center', paddingVertical: 20, borderRadius: 1000 },
});
