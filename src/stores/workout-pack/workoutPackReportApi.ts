/*
 * Creates, reads, changes and deletes a member's runs of workout packs on the server. Both reading
 * calls pass their answers through `completeRun`, which fills gaps in the nested weeks, sessions
 * and blocks, so users of a run need not check those lists for null. The writing calls return the
 * server's answer without that step.
 */
import { apiPath } from '@/app/http/apiPath';
import { asList, queryList, queryRecord, withId } from '@/app/http/checkedQueries';
import { mapAnswer } from '@/app/http/mapAnswer';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { completeWorkoutReport, type WorkoutReport } from '@/stores/workout-report/workoutReport';

type WeekPlanReport = {
  id: string;
  description?: string | null;
  /** The week's sessions, without the empty entries that the server may send for rest days. */
  workoutReports: WorkoutReport[];
};

/** The member's run of a pack. */
export type WorkoutPackReport = {
  /**
   * The run's own id, which the calls for one run take. `workoutPackId` names the pack it follows,
   * and a new run starts from that.
   */
  id: string;
  workoutPackId: string;
  name: string;
  pictureFileName?: string | null;
  videoUrl?: string | null;
  startedAt: string;
  /**
   * `editWorkoutPackReport` sets this to end a run.
   */
  finishedAt?: string | null;
  /** 1 is Monday, 7 Sunday. */
  selectedIsoWeekDay: number[];
  /** A search may leave the weeks out. */
  workoutPlanReport?: WeekPlanReport[];
};

/** A slot of the pack's plan with its day. A rest has no `workoutPlanId`. */
export type PlannedWorkout = { weekPlanId: string; workoutPlanId: string | null; date: string };

type NewWorkoutPackReport = {
  clubId: string;
  workoutPackId: string;
  startedAt: string;
  selectedIsoWeekDay: number[];
  plannedWorkouts: PlannedWorkout[];
};

const { query, queryJSON } = initQueryManager();

/**
 * Describes the fields of a run itself for the checked queries. The nested weeks are not covered
 * here, so `completeRun` handles them.
 */
const shape = {
  needs: ['id', 'startedAt'],
  lists: ['selectedIsoWeekDay'],
  texts: ['name'],
} as const;

/**
 * `completeWorkoutReport` reads fields of its argument at once, so empty entries have to be gone
 * before the map.
 */
const completeWeek = (week: WeekPlanReport): WeekPlanReport => ({
  ...week,
  workoutReports: asList(week.workoutReports).map(completeWorkoutReport),
});

/**
 * Weeks that were left out stay undefined instead of becoming an empty list, so a caller can tell
 * a shortened search result from a run without weeks.
 */
const completeRun = (run: WorkoutPackReport): WorkoutPackReport => ({
  ...run,
  workoutPlanReport: run.workoutPlanReport
    ? asList(run.workoutPlanReport).map(completeWeek)
    : undefined,
});

export const createWorkoutPackReport = (body: NewWorkoutPackReport): RequestPair<{ id: string }> =>
  queryRecord<{ id: string }>('workoutPackReport', { method: 'POST', body }, withId);

/**
 * The default `{}` allows a call without arguments, in which case `isFinished` reaches the path as
 * undefined.
 */
export const workoutPackReportSearch = ({
  isFinished,
}: {
  isFinished?: boolean;
} = {}): RequestPair<WorkoutPackReport[]> =>
  mapAnswer(
    queryList<WorkoutPackReport>(apiPath('workoutPackReport', { isFinished }), {}, shape),
    (runs) => runs.map(completeRun),
  );

export const getWorkoutPackReport = (id: string): RequestPair<WorkoutPackReport> =>
  mapAnswer(
    queryRecord<WorkoutPackReport>(apiPath('workoutPackReport', id), {}, shape),
    completeRun,
  );

export const editWorkoutPackReport = (
  id: string,
  body: { finishedAt: string },
): RequestPair<unknown> => queryJSON(apiPath('workoutPackReport', id), { method: 'PATCH', body });

/**
 * Uses `query` and not `queryJSON`, so the caller gets the plain `Response` instead of a parsed
 * body.
 */
export const deleteWorkoutPackReport = (id: string): RequestPair<Response> =>
  query(apiPath('workoutPackReport', id), { method: 'DELETE' });
