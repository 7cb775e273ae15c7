/*
 * Serves the packs of a member's clubs and the runs that the member makes of them. A new run is
 * checked, planned by `planRun` and put in the journal, where its sessions also stand among the
 * reports. These are the same objects in both places, so a session that is changed as a report has
 * changed in its run as well.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../../http/access.ts';
import { nullOr, readBody, readQuery, text } from '../../../http/input.ts';
import { requireOwnClub } from '../../../http/membership.ts';
import { refuse } from '../../../http/refusal.ts';
import { toIso } from '../../../kit/calendar.ts';
import { newId } from '../../../kit/ids.ts';
import type { Athlete, World } from '../../../world.ts';
import { historyClubsOf, listedFor } from '../historyClubs.ts';
import { instant } from '../records.ts';
import { journalOf } from '../reports/journal.ts';
import { withoutBlocks } from '../reports/report.ts';
import { type Pack, packIdOf, packsOf, requirePack } from './packs.ts';
import { planRun, type Run, sessionsOf } from './run.ts';

/** A coach has shared the strength programme with the member who follows it. */
const forMember = (world: World, athlete: Athlete, pack: Pack) => ({
  ...pack,
  isShared: historyClubsOf(world, athlete).some((club) => packIdOf(club, 'strong') === pack.id),
});

export const workoutPack = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { athlete } = c.var;
      // The plans stay out of this list: a field that is undefined does not appear in the JSON.
      const packs = packsOf(world, requireOwnClub(world, athlete, c.req.query('clubId')));
      return c.json(
        packs.map((pack) => ({ ...forMember(world, athlete, pack), workoutPlan: undefined })),
      );
    })
    .get('/:id', (c) => {
      const { athlete } = c.var;
      return c.json(forMember(world, athlete, requirePack(world, athlete, c.req.param('id'))));
    });

/**
 * Weekdays run from 1 to 7, and `workoutPlanId` is the id of a slot or null for a rest. `instant`
 * rewrites dates in UTC, so 08:00 at +02:00 is kept as 06:00Z.
 */
const creation = z.object({
  clubId: text,
  workoutPackId: text,
  startedAt: instant,
  selectedIsoWeekDay: z.array(z.int().min(1).max(7)).max(7),
  plannedWorkouts: z
    .array(z.object({ weekPlanId: text, workoutPlanId: nullOr(text), date: instant }))
    .max(400),
});

/**
 * Hands out the run in the journal itself, which is why the PATCH route can simply assign to it. A
 * run of someone else is not found here and gives a 404.
 */
const requireRun = (world: World, athlete: Athlete, id: string): Run =>
  journalOf(world, athlete).runs.find((run) => run.id === id) ??
  refuse(404, { resource: { type: 'WorkoutPackReport' } });

/**
 * Copies the run and its weeks, so that the lists of sessions in the journal are not replaced.
 */
const withWeeks = (run: Run) => ({
  ...run,
  workoutPlanReport: run.workoutPlanReport.map((week) => ({
    ...week,
    workoutReports: week.workoutReports.map(withoutBlocks),
  })),
});

export const workoutPackReport = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      // The query holds text, which `stringbool` turns into a boolean. Without the parameter, both
      // finished and open runs are listed.
      const { isFinished } = readQuery(c, z.object({ isFinished: z.stringbool().optional() }));
      const runs = journalOf(world, c.var.athlete)
        .runs.filter(listedFor(world, c))
        .filter((run) => isFinished === undefined || isFinished === Boolean(run.finishedAt));
      return c.json(
        runs.map((run) =>
          run.finishedAt ? { ...run, workoutPlanReport: undefined } : withWeeks(run),
        ),
      );
    })
    .post('/', async (c) => {
      const { athlete } = c.var;
      const { clubId, workoutPackId, ...schedule } = await readBody(c, creation);
      requireOwnClub(world, athlete, clubId);
      const pack = requirePack(world, athlete, workoutPackId);
      // `planRun` may refuse the schedule, so it has to finish before anything goes into the
      // journal.
      const run = planRun(pack, schedule, toIso(world.now()), newId);
      const journal = journalOf(world, athlete);
      journal.runs.push(run);
      journal.reports.push(...sessionsOf(run));
      return c.json(withWeeks(run), 201);
    })
    .get('/:id', (c) => c.json(withWeeks(requireRun(world, c.var.athlete, c.req.param('id')))))
    .patch('/:id', async (c) => {
      const { finishedAt } = await readBody(c, z.object({ finishedAt: instant }));
      requireRun(world, c.var.athlete, c.req.param('id')).finishedAt = finishedAt;
      return c.body(null, 204);
    })
    .delete('/:id', (c) => {
      const run = requireRun(world, c.var.athlete, c.req.param('id'));
      const journal = journalOf(world, c.var.athlete);
      journal.runs = journal.runs.filter((other) => other !== run);
      // What has been performed stays in the history, on its own.
      for (const session of sessionsOf(run)) {
        // The run is gone, so its sessions must no longer point to it.
        session.workoutPackReportId = undefined;
        // Sessions that were not performed are marked as deleted and stay among the reports. `??=`
        // keeps the earlier date of a session that had already been dropped.
        if (!session.reportDate) session.deletionDate ??= toIso(world.now());
      }
      return c.body(null, 204);
    });
