/*
 * Loads a run by the id in the route and shows its whole calendar under a summary. The run and the
 * current time are turned into day events by getRunEvents, with getCalendarStatus deciding how
 * each session is classed, and CalendarEvent draws them from the run's start date on.
 */
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/app/loading/useLoad';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { getWorkoutPackReport } from '@/stores/workout-pack/workoutPackReportApi';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { UXTolvaro } from '@/ui/pvl/screens/UXTolvaro';
import { CalendarEvent } from '../../calendar/CalendarEvent';
import { getCalendarStatus, getRunEvents } from '../runFacts';
import { WorkoutPackReportCalendarHeader } from './WorkoutPackReportCalendarHeader';

export function WorkoutPackReportCalendarScreen({
  route,
}: ScreenProps<'WorkoutPackReportCalendarScreen'>) {
  const { workoutPackReportId } = route.params;
  const {
    value: run,
    error,
    reload,
  } = useLoad(() => getWorkoutPackReport(workoutPackReportId), [workoutPackReportId], {
    retriesOffline: true,
  });
  // Called before the early return below, because hooks must run in the same order at every
  // render.
  const now = useNow(60_000);
  // The error is only looked at while there is no run; once a run is held, the calendar stays on
  // screen.
  if (!run) return <LoadState error={error} onRetry={reload} />;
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

const styles = StyleSheet.create({ months: { padding: 16 } });
