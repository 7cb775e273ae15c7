/*
 * Shows one run as a calendar, below a band of totals. The route gives the run's id, the load
 * fetches it, and the load state fills the screen until a run is there. That one object then feeds
 * both the header and the calendar, so their figures come from the same answer. Nothing on the
 * screen changes the run.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { getWorkoutPackReport } from '@/stores/training/workoutPackApi';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { PVLSeparator, PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { CalendarEvent } from '../calendar/CalendarEvent';
import { ScheduleHeading } from '../calendar/ScheduleHeading';
import { countSessions, getCalendarStatus, getRunEvents, type RunProps } from './runFacts';

export function WorkoutPackReportCalendarScreen({
  route,
}: ScreenProps<'WorkoutPackReportCalendarScreen'>) {
  const { workoutPackReportId } = route.params;
  // The id is listed as a dependency so that the load follows the route if it comes to name
  // another run.
  const load = useLoad(() => getWorkoutPackReport(workoutPackReportId), [workoutPackReportId], {
    retriesOffline: true,
  });
  const run = load.value;
  // This hook has to stay above the early return. React needs the same hooks in the same order on
  // each render, including those where the run is still missing.
  const now = useNow(60_000);
  if (!run) return <LoadState load={load} />;
  return (
    <PVLScreen themeShade="s1" disableSafeViewArea>
      <UXTolvaro themeShade="s1" deltaHeight={50} useHeightPadding>
        <WorkoutPackReportCalendarHeader workoutPackReport={run} />
        {/* Nothing here is pressed, so this is what a keyboard scrolls the screen by. */}
        <View tabIndex={0} style={styles.months}>
          <CalendarEvent
            startDate={run.startedAt}
            events={getRunEvents(run, now, getCalendarStatus)}
            showWeekDay
          />
        </View>
      </UXTolvaro>
    </PVLScreen>
  );
}

/**
 * The number of weeks is the length of the run's plan, or 0 when the run carries no plan. The
 * number of days is how many weekdays were chosen, so a run on Monday, Wednesday and Friday gives
 * 3, whatever its sessions hold.
 */
function WorkoutPackReportCalendarHeader({ workoutPackReport: run }: RunProps) {
  const { localText } = useTranslation('WorkoutPackReportCalendarHeader');
  const { workoutCount, workoutDoneCount } = countSessions(run);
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
 * The two round badges overlap on purpose of these widths: the count spans 0 to 32 and the tick,
 * pinned to the right of a box 56 wide, spans 24 to 56, so 8 are shared. The count is rendered
 * later and covers the tick's edge, and the left padding of 4 moves the tick away from the covered
 * part. Change the three sizes together.
 */
const styles = StyleSheet.create({
  months: { padding: 16 },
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
