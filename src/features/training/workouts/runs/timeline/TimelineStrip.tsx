/*
 * Paints a vertical piece of line that runs from one status colour to another, with room for a
 * mark on top. The colours are looked up in the status map, so callers pass statuses and no
 * shades.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  type WorkoutReportTimelineStatus,
  workoutReportTimelineStatusMap,
} from '@/stores/reference/plannedStatuses';
import { PVLSpecialSurface } from '@/ui/pvl/surfaces/PVLSpecialSurface';

/**
 * Without `to`, `from` is used twice and the piece keeps one colour.
 */
type TimelineStripProps = {
  from: WorkoutReportTimelineStatus;
  /** Reached at half the height. */
  to?: WorkoutReportTimelineStatus;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** One row's piece of the dashed line down the left of a timeline. */
export const TimelineStrip = ({ from, to, style, children }: TimelineStripProps) => (
  <PVLSpecialSurface
    mode="dashedLineGradient"
    themeShades={[from, to ?? from].map(
      (status) => workoutReportTimelineStatusMap[status].themeShade,
    )}
    style={[styles.strip, style]}
  >
    {children}
  </PVLSpecialSurface>
);

const styles = StyleSheet.create({
  strip: { width: 20, justifyContent: 'center', borderRadius: 0 },
});
