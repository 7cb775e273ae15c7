import { ChronometerCore } from '../countdown/ChronometerCore';
import { useContextWorkoutPerform } from './state/WorkoutPerformContext';

const getTimeStamp = (date?: string | null) => (date && Date.parse(date)) || undefined;

/** The time since the start, or the whole duration of a finished workout. */
export function WorkoutPerformTimer() {
  const { startDate, reportDate } = useContextWorkoutPerform();
  const start = getTimeStamp(startDate);
  if (!start) return null;
  return <ChronometerCore startTimeStamp={start} endTimeStamp={getTimeStamp(reportDate)} />;
}
