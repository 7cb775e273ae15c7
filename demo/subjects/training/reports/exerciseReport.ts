/*
 * Reads and changes single sets, whether they belong to a workout or were logged on their own. A
 * new set goes into the journal's `looseSets`, while `logOf` merges both kinds into one log of an
 * exercise. Changing and deleting first find the set together with its report, if there is one,
 * because a report must get a new `updatedAt` when one of its sets changes.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../../http/access.ts';
import { readBody, readQuery, text } from '../../../http/input.ts';
import { requireOwnClub } from '../../../http/membership.ts';
import { refuse } from '../../../http/refusal.ts';
import { toIso } from '../../../kit/calendar.ts';
import { newId } from '../../../kit/ids.ts';
import type { World } from '../../../world.ts';
import { requireExercise } from '../exercises/library.ts';
import { instant, valuesSchema } from '../records.ts';
import type { Journal } from './history.ts';
import { journalOf } from './journal.ts';
import { type LoggedSet, type Report, setsOf } from './report.ts';
import { removeSet } from './reportChanges.ts';

const creation = z.object({
  clubId: text,
  exerciseId: text,
  reportDate: instant,
  format: valuesSchema,
});
/**
 * A `reportDate` of null takes back that the set was done. A `format` replaces the old values as a
 * whole and is not merged with them.
 */
const changes = z.object({ reportDate: instant.nullish(), format: valuesSchema.optional() });

/** The sets of one exercise that have been done, oldest first. Dropped workouts don't count. */
export function logOf({ reports, looseSets }: Journal, exerciseId: string) {
  // A set without a date is still a plan and stays out of the log.
  const isLogged = (set: LoggedSet) => set.exerciseId === exerciseId && set.reportDate;
  const inWorkouts = reports
    .filter((report) => !report.deletionDate)
    .flatMap((report) =>
      setsOf(report)
        .filter(isLogged)
        .map((set) => ({ ...set, workoutReportId: report.id })),
    );
  // Sets from workouts are copies with the id of their report, and loose sets lack that field. The
  // sort is stable, so at equal times the loose ones come first.
  return [...looseSets.filter(isLogged), ...inWorkouts].sort(
    (one, other) => Date.parse(one.reportDate ?? '') - Date.parse(other.reportDate ?? ''),
  );
}

/**
 * Looks through the workouts first, from the end of the list where new ones are added, and then
 * through the loose sets. Without a `report` in the result, the set is a loose one. The set is the
 * one in the journal, so callers change it directly.
 */
function requireSet(journal: Journal, id: string): { set: LoggedSet; report?: Report } {
  const hasId = (set: LoggedSet) => set.id === id;
  const report = journal.reports.findLast((one) => setsOf(one).some(hasId));
  const set = (report ? setsOf(report) : journal.looseSets).find(hasId);
  return set ? { set, report } : refuse(404, { resource: { type: 'ExerciseReport' } });
}

export const exerciseReport = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { exerciseId } = readQuery(c, z.object({ exerciseId: text }));
      return c.json(logOf(journalOf(world, c.var.athlete), exerciseId));
    })
    .post('/', async (c) => {
      const { athlete } = c.var;
      const body = await readBody(c, creation);
      requireOwnClub(world, athlete, body.clubId);
      requireExercise(world, athlete, body.exerciseId);
      // The schema drops unknown fields, so an `id` in the body cannot replace the new one.
      const set = { id: newId(), ...body, isDone: true };
      journalOf(world, athlete).looseSets.push(set);
      return c.json(set, 201);
    })
    .patch('/:id', async (c) => {
      const body = await readBody(c, changes);
      const { set, report } = requireSet(journalOf(world, c.var.athlete), c.req.param('id'));
      Object.assign(set, body);
      // Follows from the date after the changes have been applied, so that a date of null also
      // clears the mark.
      set.isDone = set.reportDate !== null;
      if (report) report.updatedAt = toIso(world.now());
      return c.body(null, 204);
    })
    .delete('/:id', (c) => {
      const journal = journalOf(world, c.var.athlete);
      const { set, report } = requireSet(journal, c.req.param('id'));
      // `includes` compares by identity, which works because `requireSet` returns the set itself.
      // For a loose set this is undefined, and the last branch below removes it.
      const isInSuperset = report?.blocks.some(
        ({ supersetRepetition, exercises }) =>
          supersetRepetition && exercises.some((entry) => entry.exerciseReports.includes(set)),
      );
      // A superset keeps one series for each loop, so there the set is only no longer done.
      if (isInSuperset) Object.assign(set, { reportDate: null, isDone: false });
      else if (report) removeSet(report, set.id);
      else journal.looseSets = journal.looseSets.filter((other) => other !== set);
      if (report) report.updatedAt = toIso(world.now());
      return c.body(null, 204);
    });
