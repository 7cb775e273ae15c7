/*
 * Holds the spinners of this kit in rising order of dress: a bare one, one centred in a screen,
 * one on a pill, and a wrapper that lays the pill over content. Each reads its colours from the
 * theme context while it renders, so a change of palette reaches it by itself.
 */
import type { ReactNode } from 'react';
import {
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { LoaderOverlay } from '@/ui/shared/progress/LoaderOverlay';
import { Spinner } from '@/ui/shared/progress/Spinner';
import { type LabelShadeOdd, oddColor } from '@/ui/theme/oddColor';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';

type MediumProgressProps = ActivityIndicatorProps & { containerStyle?: StyleProp<ViewStyle> };

/** Says that a whole screen is loading. */
export function MediumProgress({ containerStyle, ...indicator }: MediumProgressProps) {
  const { palette } = useContextTheme();
  // `indicator` is spread after the defaults, so a caller can replace both size and colour.
  return (
    <View style={[styles.container, containerStyle]}>
      <Spinner size="large" color={accentColor(palette, 'c1')} {...indicator} />
    </View>
  );
}

type LittleProgressProps = {
  themeShade?: PVLShade;
  /** Which colour of the shade to draw in. */
  shade?: 'raw' | 'alt' | 'on';
  /**
   * Any value but `t1` passes the chosen colour through `oddColor`, which also takes the mode.
   */
  odd?: LabelShadeOdd;
  size?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
};

export function LittleProgress({
  themeShade = 'c1',
  shade = 'alt',
  odd = 't1',
  size,
  style,
}: LittleProgressProps) {
  const { palette, modeTheme } = useContextTheme();
  // `alt` goes through `accentColor`, while `raw` and `on` are read directly from the palette.
  // With no props at all the result is the accent of `c1`, the same colour as in `MediumProgress`.
  const color = shade === 'alt' ? accentColor(palette, themeShade) : palette[themeShade][shade];
  return (
    <Spinner
      color={odd === 't1' ? color : oddColor(modeTheme, odd, color)}
      size={size}
      style={style}
    />
  );
}

/** A small spinner that stays readable over any content. */
export const ProgressPill = ({ themeShadeBorder }: { themeShadeBorder?: PVLShade }) => (
  <PVLViewSurface themeShade="sw" themeShadeBorder={themeShadeBorder} style={styles.pill}>
    <LittleProgress size="small" />
  </PVLViewSurface>
);

type PVLLoaderWrapperProps = {
  /**
   * Left out, it counts as loading; only an explicit false uncovers the children.
   */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export function PVLLoaderWrapper(props: PVLLoaderWrapperProps) {
  const { palette } = useContextTheme();
  // The indicator and the overlay's style follow the spread, so they cannot be replaced through
  // the props.
  return (
    <LoaderOverlay
      {...props}
      indicator={<ProgressPill />}
      overlayStyle={[styles.overlay, { backgroundColor: palette.o1.raw }]}
    />
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pill: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 16, borderRadius: 50 },
  overlay: { paddingTop: 24 },
});
