/*
 * Loads the report of a finished workout and shows it under a bar to quit by. Until `load.value`
 * holds a report, `PendingLoad` fills the screen and gets its own way back, since the header bar
 * needs the report to know where quitting leads.
 */
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { getWorkoutReport } from '@/stores/workout-report/workoutReportApi';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { WorkoutReportBody } from '../../reports/WorkoutReportBody';
import { PendingLoad } from '../blocks/PendingLoad';
import { WorkoutFinishedHeaderBar } from './WorkoutFinishedHeaderBar';
import { WorkoutFinishedTitle } from './WorkoutFinishedTitle';

/** Takes the live workout's place once the server has accepted its end. */
export function WorkoutFinishedScreen({ navigation, route }: ScreenProps<'WorkoutFinishedScreen'>) {
  const { workoutReportId } = route.params;
  // This is a plain read, so repeating it has no second effect, unlike a creation. A new id in the
  // route loads anew.
  const load = useLoad(() => getWorkoutReport(workoutReportId), [workoutReportId], {
    retriesOffline: true,
  });
  const contentStyle = useSafeAreaStyle();
  const report = load.value;
  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      {report ? (
        <>
          <WorkoutFinishedHeaderBar workoutReportData={report} />
          <WorkoutReportBody
            workoutReport={report}
            finishedTitle={<WorkoutFinishedTitle workoutReport={report} />}
            disableNavigation
            contentContainerStyle={contentStyle}
          />
        </>
      ) : (
        <PendingLoad load={load} onQuit={navigation.goBack} />
      )}
    </PVLScreen>
  );
}
