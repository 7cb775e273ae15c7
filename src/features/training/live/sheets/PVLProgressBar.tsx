/*
 * Draws a fixed-size track with a fill whose width is the completion, rounded to a whole
 * percentage.
 */
import { StyleSheet } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';

/** A small bar, filled from 0 to 1. */
export function PVLProgressBar({ completion = 0 }: { completion?: number }) {
  // 0.666 fills 67%, 1.4 fills 100% and -0.2 fills nothing. NaN and Infinity both count as 0.
  const share = Number.isFinite(completion) ? Math.min(Math.max(completion, 0), 1) : 0;
  return (
    <PVLViewSurface themeShade="sc2" style={styles.track}>
      <PVLViewSurface
        themeShade="sc3"
        style={[styles.fill, { width: `${Math.round(share * 100)}%` }]}
      />
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  track: { flexDirection: 'row', width: 32, height: 6, borderRadius: 4 },
  fill: { borderRadius: 4 },
});
