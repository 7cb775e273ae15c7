import type { PVLShade } from '@/ui/theme/pvlShades';

/** The status of a pack run's day in the calendar. */
export type WorkoutPlannedStatus = 'planned' | 'skipped' | 'rest' | 'done';

/** What a calendar's legend lists. */
export const workoutPlannedStatusList = ['planned', 'skipped', 'done'] as const;

export const workoutPlannedStatusMap = {
  planned: { themeShade: 's1i', mode: 'plain' },
  skipped: { themeShade: 'b1', mode: 'diagonalHatch' },
  rest: { themeShade: 's1', mode: 'plain' },
  done: { themeShade: 'training.surfaceDone', mode: 'plain' },
} as const satisfies Record<WorkoutPlannedStatus, { themeShade: PVLShade; mode: string }>;

/** How a planned workout stands on the timeline of its run. */
export type WorkoutReportTimelineStatus = 'next' | 'done' | 'ignored' | 'futur';

type TimelineMark = Readonly<{
  iconName: 'arrow-down' | 'check' | 'rhombus-medium' | 'circle';
  themeShade: PVLShade;
  themeShadeAlt?: PVLShade;
  iconSize: number;
}>;

export const workoutReportTimelineStatusMap: Readonly<
  Record<WorkoutReportTimelineStatus, TimelineMark>
> = {
  ignored: { iconName: 'arrow-down', themeShade: 'b1', iconSize: 12 },
  done: { iconName: 'check', themeShade: 'training.surfaceDone', iconSize: 12 },
  next: { iconName: 'rhombus-medium', themeShade: 'ma', iconSize: 12 },
  futur: { iconName: 'circle', themeShade: 'b1', themeShadeAlt: 'b2', iconSize: 8 },
};
