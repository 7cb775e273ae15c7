/*
 * Turns the route's parameters into one loadable report. An existing id is read; otherwise a
 * report is created from a workout, a pack workout or just a dated name. The created report is not
 * used directly: only its id is kept, by writing it into the route, and since that id is among the
 * values given to useLoad, the reading path then supplies the report.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import type { Pending } from '@/app/loading/pending';
import { readAfterSaves } from '@/app/loading/requestTurns';
import { useLoad } from '@/app/loading/useLoad';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session/session';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import {
  createWorkoutReport,
  getWorkoutReport,
  type WorkoutReportSource,
} from '@/stores/workout-report/workoutReportApi';

export type PerformRoute = {
  navigation: ScreenProps<'WorkoutPerformScreen'>['navigation'];
  params: Routes['WorkoutPerformScreen'];
};

/** Loads the route's report. Without one it creates it, and puts its id into the route. */
export function useOpenedReport({ navigation, params }: PerformRoute) {
  const { localText } = useTranslation('WorkoutPerformContextProvider');
  const { mainClubId } = useContextSession();
  const { workoutReportId, workoutId, workoutPackWorkout } = params ?? {};

  // The order decides: workoutId wins over workoutPackWorkout, and the name with today's date is
  // used only when both are absent.
  const getSource = (): WorkoutReportSource => {
    if (workoutId) return { workoutId };
    if (workoutPackWorkout) return { workoutPackWorkout };
    return { name: fillString(localText.newWorkoutReportName, DateUtils.format(new Date(), 'L')) };
  };

  const open = (): Pending<WorkoutReport | undefined> | null => {
    if (workoutReportId) return readAfterSaves(workoutReportId, (id) => getWorkoutReport(id));
    // Creation needs a club id, so without one there is no request to return. Reading above does
    // not depend on it.
    if (!mainClubId) return null;
    const create = () =>
      createWorkoutReport({
        clubId: mainClubId,
        defaultBlockName: localText.blockName,
        startDate: new Date().toISOString(),
        ...getSource(),
      });
    // The callback yields undefined, so a creation ends without a report of its own.
    const start = () =>
      mapAnswer(create(), ({ id }) => void navigation.setParams({ workoutReportId: id }));
    // The editor may still be saving this workout.
    return workoutId ? readAfterSaves(workoutId, start) : start();
  };

  // A creation is not repeated unasked: its response may have been lost, not the request.
  return useLoad(open, [workoutReportId, workoutId], { retriesOffline: Boolean(workoutReportId) });
}
