import { apiPath } from '@/app/http/apiPath';
import {
  asList,
  queryDeletion,
  queryList,
  queryRecord,
  type Shape,
  withId,
} from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { mapAnswer, type ReadPair } from '@/app/loading/pending';
import { DateUtils } from '@/localization/DateUtils';
import { createOnce } from './createOnce';
import {
  type BlockExercise,
  completeWorkout,
  getBlockExerciseAt,
  type Workout,
  workoutShape,
} from './workoutApi';
import { completeWorkoutReport, reportShape, type WorkoutReport } from './workoutReportApi';

const { queryJSON } = initQueryManager();

/** A workout in a slot of a pack. `id` is the slot's. */
export type PlanWorkout = Workout & { workoutId: string };

export type WeekPlan = {
  id: string;
  description?: string | null;
  /** One slot for each training day. Null is a rest. */
  workouts: (PlanWorkout | null)[];
};

/** A club's programme over several weeks. */
export type WorkoutPack = {
  id: string;
  name: string;
  description?: string | null;
  pictureFileName?: string | null;
  isPremium?: boolean | null;
  /** A coach has shared it with the member. */
  isShared?: boolean | null;
  /** 1 to 3, or 0 when it is not set. */
  difficulty?: number | null;
  tags: string[];
  weekDuration: number;
  /** Training days in a week. */
  activeDayCount: number;
  updatedAt?: string | null;
  /** May be empty in a list of packs. */
  workoutPlan: WeekPlan[];
};

/** The address of a planned workout by its position, counted from 0. */
export type WorkoutPackWorkout = { workoutPackId: string; weekIndex: number; workoutIndex: number };

const packShape = {
  needs: ['id'],
  optionalTexts: ['name', 'description', 'pictureFileName', 'updatedAt'],
  holds: {
    workoutPlan: {
      optionalTexts: ['description'],
      holds: { workouts: { ...workoutShape, ids: [...workoutShape.ids, 'workoutId'] } },
    },
  },
} as const satisfies Shape<WorkoutPack>;

const completePack = (pack: WorkoutPack): WorkoutPack => ({
  ...pack,
  name: pack.name ?? '',
  tags: asList(pack.tags),
  weekDuration: pack.weekDuration ?? 0,
  activeDayCount: pack.activeDayCount ?? 0,
  workoutPlan: asList(pack.workoutPlan).map((week) => ({
    ...week,
    workouts: Array.isArray(week.workouts)
      ? week.workouts.map((slot) => (slot ? completeWorkout(slot) : null))
      : [],
  })),
});

export const getWorkoutPackSearch = (
  clubId: string,
  avoidCache = false,
): RequestPair<WorkoutPack[]> =>
  mapAnswer(
    queryList<WorkoutPack>(apiPath('workoutPack', { clubId }), {}, { ...packShape, avoidCache }),
    (packs) => packs.map(completePack),
  );

export const getWorkoutPack = (workoutPackId: string): RequestPair<WorkoutPack> =>
  mapAnswer(
    queryRecord<WorkoutPack>(apiPath('workoutPack', workoutPackId, {}), {}, packShape),
    completePack,
  );

/** The workout of a slot under the workout's own id, by which favourites and reports know it. */
export const getWorkoutWorkoutPack = (
  workoutPackId: string,
  weekIndex: number,
  workoutIndex: number,
): RequestPair<PlanWorkout> =>
  mapAnswer(getWorkoutPack(workoutPackId), ({ workoutPlan }) => {
    const week = workoutPlan[weekIndex];
    if (!week) throw new Error('Invalid week index');
    const slot = week.workouts[workoutIndex];
    if (!slot) throw new Error('Invalid workout index');
    return { ...slot, id: slot.workoutId };
  });

export const getExerciseWorkoutPack = (
  workoutPackId: string,
  weekIndex: number,
  workoutIndex: number,
  blockIndex: number,
  exerciseIndex: number,
): RequestPair<BlockExercise> =>
  mapAnswer(getWorkoutWorkoutPack(workoutPackId, weekIndex, workoutIndex), (workout) =>
    getBlockExerciseAt(workout, blockIndex, exerciseIndex),
  );

type WeekPlanReport = {
  id: string;
  description?: string | null;
  /** The week's sessions, without the empty entries that the server may send for rest days. */
  workoutReports: WorkoutReport[];
};

/** The member's run of a pack. */
export type WorkoutPackReport = {
  id: string;
  workoutPackId: string;
  name: string;
  pictureFileName?: string | null;
  videoUrl?: string | null;
  startedAt: string;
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

const shape = {
  needs: ['id', 'startedAt'],
  ids: ['id', 'workoutPackId'],
  lists: ['selectedIsoWeekDay'],
  texts: ['name'],
  optionalTexts: ['pictureFileName', 'videoUrl', 'startedAt', 'finishedAt'],
  holds: {
    workoutPlanReport: { optionalTexts: ['description'], holds: { workoutReports: reportShape } },
  },
} as const;

const completeWeek = (week: WeekPlanReport): WeekPlanReport => ({
  ...week,
  workoutReports: asList(week.workoutReports).map(completeWorkoutReport),
});

const completeRun = (run: WorkoutPackReport): WorkoutPackReport => ({
  ...run,
  workoutPlanReport: run.workoutPlanReport
    ? asList(run.workoutPlanReport).map(completeWeek)
    : undefined,
});

/** Joins a pack. */
export function createWorkoutPackReport(body: NewWorkoutPackReport): ReadPair<{ id: string }> {
  const { workoutPackId, startedAt, selectedIsoWeekDay: days } = body;
  return createOnce(
    `workoutPackReport ${workoutPackId} ${startedAt} ${days}`,
    () => queryRecord<{ id: string }>('workoutPackReport', { method: 'POST', body }, withId),
    () =>
      mapAnswer(workoutPackReportSearch({ isFinished: false }), (runs) =>
        runs.filter(
          (run) =>
            run.workoutPackId === workoutPackId &&
            run.selectedIsoWeekDay.join() === days.join() &&
            DateUtils.date(run.startedAt).isSame(startedAt),
        ),
      ),
  );
}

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

export const deleteWorkoutPackReport = (id: string): RequestPair<unknown> =>
  queryDeletion(apiPath('workoutPackReport', id));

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
