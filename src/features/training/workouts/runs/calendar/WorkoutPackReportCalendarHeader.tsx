/*
 * Shows the summary above a run's calendar: a heading with the number of weeks and training days,
 * then a band with the total of sessions and the number done. Both totals come from one
 * countSessions call on the run.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ScheduleHeading } from '../../calendar/ScheduleHeading';
import { countSessions, type RunProps } from '../runFacts';

/**
 * A run without a plan counts as 0 weeks, while the days per week come from the run's selected
 * weekdays and do not depend on the plan.
 */
export function WorkoutPackReportCalendarHeader({ workoutPackReport: run }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportCalendarHeader');
  const { workoutCount, workoutDoneCount } = countSessions(run);
  // The check badge is placed before the number badge because later siblings are painted on top.
  // The number's text growth is capped at 1.2, since its circle has a fixed size.
  return (
    <>
      <View style={styles.heading}>
        <ScheduleHeading
          texts={localText}
          workoutPack={run}
          weekCount={run.workoutPlanReport?.length ?? 0}
          dayCount={run.selectedIsoWeekDay.length}
        />
      </View>
      <PVLSeparator />
      <View style={styles.band}>
        <View style={styles.half}>
          <PVLLabel tag="h4" headingLevel={null}>
            {workoutCount}
          </PVLLabel>
          <PVLLabel>{localText.workoutCount}</PVLLabel>
        </View>
        <View style={styles.half}>
          <View style={styles.badges}>
            <PVLViewSurface
              themeShade="s1"
              themeShadeBorder="s1i"
              style={[styles.badge, styles.behind]}
            >
              <PVLIcon name="check" size={16} themeShadeAlt="training.surfaceDone" />
            </PVLViewSurface>
            <PVLViewSurface themeShade="s1" themeShadeBorder="s1i" style={styles.badge}>
              <PVLLabel tag="s2" maxFontSizeMultiplier={1.2}>
                {workoutDoneCount}
              </PVLLabel>
            </PVLViewSurface>
          </View>
          <PVLLabel>{localText.workoutFinished}</PVLLabel>
        </View>
      </View>
      <PVLSeparator />
    </>
  );
}

/**
 * The badges overlap: in a box 56 wide, the check circle of 32 sits at the right edge and starts
 * at 24, so the number circle, from 0 to 32, covers 8 of it. The left padding of 4 shifts the
 * check towards the part that stays visible. The band wraps when its two halves do not fit side by
 * side.
 */
const styles = StyleSheet.create({
  heading: { paddingHorizontal: 16, paddingBottom: 16 },
  band: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  half: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  badges: { width: 56 },
  badge: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
  },
  behind: { position: 'absolute', right: 0, paddingLeft: 4, borderStyle: 'dashed' },
});
