import { asList } from '@/app/http/checkedQueries';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';

type Session = Pick<WorkoutReport, 'plannedAt' | 'reportDate' | 'deletionDate'>;

/**
 * The first session of a run that is neither done nor dropped, and planned for today or later.
 * Components pass the `now` of `useNow`.
 */
export function workoutPackReportFindNextWorkout<Entry extends Session>(
  weeks: readonly { workoutReports: readonly (Entry | null)[] }[] | null | undefined,
  now: { valueOf(): number } = Date.now(),
): Entry | null {
  const startOfToday = new Date(now.valueOf()).setHours(0, 0, 0, 0);
  const isAhead = (session: Entry | null) =>
    session?.plannedAt &&
    !session.reportDate &&
    !session.deletionDate &&
    Date.parse(session.plannedAt) >= startOfToday;
  const sessions = asList(weeks).flatMap((week) => asList(week.workoutReports));
  return sessions.find(isAhead) ?? null;
}
