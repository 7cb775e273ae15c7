/*
 * Turns a run into the sections of its timeline and decides which screen a session opens. One
 * running status passes through the weeks in order, so each section and session knows the colour
 * that the line has when it arrives.
 */
import type { RouteCall } from '@/app/navigation/routes';
import type { WorkoutReportTimelineStatus } from '@/stores/reference/plannedStatuses';
import type { WorkoutPackReport } from '@/stores/workout-pack/workoutPackReportApi';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { getNextSession, getSessions, getTimelineStatus, isInProgress } from '../runFacts';

/** The line takes its colour from the session before, up to the next one. */
type AfterStatus = { statusPrevious: WorkoutReportTimelineStatus };

export type TimelineSession = WorkoutReport & AfterStatus & { status: WorkoutReportTimelineStatus };

export type TimelineSection = AfterStatus & {
  id: string;
  /** From 1. */
  number: number;
  description?: string | null;
  isFirst: boolean;
  isLast: boolean;
  data: TimelineSession[];
};

export function toTimelineSections(run: WorkoutPackReport, now: number): TimelineSection[] {
  const nextId = getNextSession(run, now)?.id;
  const [first] = getSessions(run);
  // Starting from the first session's own status gives the line above it that colour. A run
  // without sessions starts from "done".
  let running = first ? getTimelineStatus(first, now, nextId) : 'done';

  return (run.workoutPlanReport ?? []).map(({ id, description, workoutReports }, index, weeks) => {
    const week = {
      id,
      description,
      number: index + 1,
      isFirst: index === 0,
      isLast: index === weeks.length - 1,
      statusPrevious: running,
    };
    const data = workoutReports.map((session) => {
      // Read before the next line overwrites it. After sessions "ignored" and "next", a following
      // "futur" one gets "next" here, even when an empty week lies between.
      const statusPrevious = running;
      running = getTimelineStatus(session, now, nextId);
      return { ...session, statusPrevious, status: running };
    });
    return { ...week, data };
  });
}

/** A session opens where it stands: as a report, in the live workout, or as what is planned. */
export function getSessionRoute(session: WorkoutReport): RouteCall {
  const workoutReportId = session.id;
  // A report wins even over a dropped session. One that was started and then dropped isn't in
  // progress, so it falls through to the planned detail.
  if (session.reportDate) return ['WorkoutReportDetailScreen', { workoutReportId }];
  if (isInProgress(session)) return ['WorkoutPerformScreen', { workoutReportId }];
  return [
    'WorkoutDetailScreen',
    { workoutReportId, fromWorkoutPackReportId: session.workoutPackReportId ?? undefined },
  ];
}
