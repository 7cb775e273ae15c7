import type { RouteCall } from '@/app/navigation/routes';
import { DateUtils, type DateValue } from '@/localization/DateUtils';
import type {
  WorkoutPlannedStatus,
  WorkoutReportTimelineStatus,
} from '@/stores/reference/plannedStatuses';
import {
  type WorkoutPackReport,
  workoutPackReportFindNextWorkout,
} from '@/stores/training/workoutPackApi';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';
import { addDays, type DayEvent, dayPerWeek, startOfWeek } from '../calendar/calendarMonths';

export type RunProps = { workoutPackReport: WorkoutPackReport };

type Session = Pick<
  WorkoutReport,
  'id' | 'plannedAt' | 'startDate' | 'reportDate' | 'deletionDate'
>;

export const getSessions = ({ workoutPlanReport = [] }: WorkoutPackReport): WorkoutReport[] =>
  workoutPlanReport.flatMap((week) => week.workoutReports);

export const isInProgress = ({ startDate, reportDate, deletionDate }: Session): boolean =>
  Boolean(startDate) && !reportDate && !deletionDate;

export const getNextSession = (run: WorkoutPackReport, now: number): WorkoutReport | null =>
  workoutPackReportFindNextWorkout(run.workoutPlanReport, now);

export function countSessions(run: WorkoutPackReport) {
  const sessions = getSessions(run);
  return {
    workoutCount: sessions.length,
    workoutDoneCount: sessions.filter(({ reportDate }) => reportDate).length,
  };
}

/** The time spent in the sessions that are done. One that was never started counts nothing. */
export const getTotalTimeInMs = (run: WorkoutPackReport): number =>
  getSessions(run).reduce(
    (total, { startDate, reportDate }) =>
      total + (startDate && reportDate ? Date.parse(reportDate) - Date.parse(startDate) : 0),
    0,
  );

/** Counts from the week of the first training day, which is 1, and goes on before and after the run. */
export function getWeekNumber(
  {
    startedAt,
    selectedIsoWeekDay: [isoWeekDay],
  }: Pick<WorkoutPackReport, 'startedAt' | 'selectedIsoWeekDay'>,
  date: DateValue,
  firstWeekday: number,
): number {
  const daysToFirstSession = isoWeekDay
    ? (isoWeekDay - DateUtils.date(startedAt).day() + dayPerWeek) % dayPerWeek
    : 0;
  const firstWeek = startOfWeek(addDays(startedAt, daysToFirstSession), firstWeekday);
  // Rounded, since a change of the clocks can leave a week an hour short.
  return Math.round(startOfWeek(date, firstWeekday).diff(firstWeek, 'week', true)) + 1;
}

// The three views of a run differ on purpose in what they make of a dropped session.

/** In the three weeks of the run's screen, dropping a session changes nothing. */
export function getWidgetStatus(session: Session, now: number): WorkoutPlannedStatus {
  if (session.reportDate) return 'done';
  return DateUtils.date(now).isSameOrBefore(session.plannedAt, 'day') ? 'planned' : 'skipped';
}

/** In the month calendars a dropped session is skipped, even when it was done. */
export const getCalendarStatus = (session: Session, now: number): WorkoutPlannedStatus =>
  session.deletionDate ? 'skipped' : getWidgetStatus(session, now);

/** On the timeline a dropped session is ignored, unless it was done. */
export function getTimelineStatus(
  session: Session,
  now: number,
  nextId?: string,
): WorkoutReportTimelineStatus {
  if (session.id === nextId) return 'next';
  if (session.reportDate) return 'done';
  return session.deletionDate || DateUtils.date(now).isAfter(session.plannedAt)
    ? 'ignored'
    : 'futur';
}

export const getRunEvents = (
  run: WorkoutPackReport,
  now: number,
  getStatus: typeof getWidgetStatus,
): DayEvent[] =>
  getSessions(run).flatMap((session) =>
    session.plannedAt ? { date: session.plannedAt, status: getStatus(session, now) } : [],
  );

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
  if (session.reportDate) return ['WorkoutReportDetailScreen', { workoutReportId }];
  if (isInProgress(session)) return ['WorkoutPerformScreen', { workoutReportId }];
  return [
    'WorkoutDetailScreen',
    { workoutReportId, fromWorkoutPackReportId: session.workoutPackReportId ?? undefined },
  ];
}
