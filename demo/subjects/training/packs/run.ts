/*
 * Turns a pack and a list of dated slots into a run, with a report for each session under its week
 * of the pack. New runs and the written history share this code, so the caller passes in the time
 * and the maker of ids. Nothing is stored here: the caller puts the run and its sessions in the
 * journal.
 */
import { refuse } from '../../../http/refusal.ts';
import type { Listed } from '../historyClubs.ts';
import { type MakeId, type Report, reportOf } from '../reports/report.ts';
import type { Pack } from './packs.ts';

/** A member's run of a pack. Its sessions are also among the member's reports. */
export type Run = Listed & {
  id: string;
  workoutPackId: string;
  name: string;
  pictureFileName: string;
  startedAt: string;
  finishedAt?: string;
  selectedIsoWeekDay: number[];
  workoutPlanReport: { id: string; description?: string; workoutReports: Report[] }[];
};

type Schedule = {
  startedAt: string;
  selectedIsoWeekDay: number[];
  /**
   * `workoutPlanId` is the id of a slot in the week, not of a workout. Null is a rest.
   */
  plannedWorkouts: { weekPlanId: string; workoutPlanId: string | null; date: string }[];
};

/**
 * Returns the reports themselves and no copies, so changing one changes it in the run.
 */
export const sessionsOf = (run: Run): Report[] =>
  run.workoutPlanReport.flatMap((week) => week.workoutReports);

/** Plans a session for each dated slot that is no rest. Refuses slots that the pack lacks. */
export function planRun(pack: Pack, schedule: Schedule, now: string, makeId: MakeId): Run {
  // Made first, because each session refers back to it.
  const id = makeId();
  const weeks: Run['workoutPlanReport'] = pack.workoutPlan.map(({ description }) => ({
    id: makeId(),
    description,
    workoutReports: [],
  }));
  for (const { weekPlanId, workoutPlanId, date } of schedule.plannedWorkouts) {
    if (!workoutPlanId) continue;
    // An unknown week gives -1 and so no slots, which ends in the refusal below. A slot of a
    // different week is refused too.
    const weekIndex = pack.workoutPlan.findIndex((week) => week.id === weekPlanId);
    const slots = pack.workoutPlan[weekIndex]?.workouts ?? [];
    const workoutIndex = slots.findIndex((slot) => slot?.id === workoutPlanId);
    const slot = slots[workoutIndex] ?? refuse(422, { detail: { field: 'plannedWorkouts' } });
    weeks[weekIndex].workoutReports.push({
      ...reportOf(slot, now, makeId),
      workoutId: slot.workoutId,
      workoutPackId: pack.id,
      workoutIndex,
      workoutPackReportId: id,
      plannedAt: date,
    });
  }
  return {
    id,
    clubId: pack.clubId,
    workoutPackId: pack.id,
    name: pack.name,
    pictureFileName: pack.pictureFileName,
    startedAt: schedule.startedAt,
    selectedIsoWeekDay: schedule.selectedIsoWeekDay,
    workoutPlanReport: weeks,
  };
}
