/*
 * Sets a small spinner on a rounded surface of shade `sw`, with a border shade that the caller may
 * choose.
 */
import { StyleSheet } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { LittleProgress } from './LittleProgress';

/** A small spinner that stays readable over any content. */
export const ProgressPill = ({ themeShadeBorder }: { themeShadeBorder?: PVLShade }) => (
  <PVLViewSurface themeShade="sw" themeShadeBorder={themeShadeBorder} style={styles.pill}>
    <LittleProgress size="small" />
  </PVLViewSurface>
);

/**
 * `alignSelf` keeps the pill as wide as its spinner and padding, where a column would otherwise
 * stretch it.
 */
const styles = StyleSheet.create({
  pill: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 16, borderRadius: 50 },
});
