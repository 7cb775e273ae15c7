/*
 * Serves a member's workout reports over HTTP, from starting and editing one to its cover photo
 * and the next planned session. Handlers look the report up in the signed-in member's journal and
 * change it in place, so there is no separate save step. Deleting only stamps a date, which the
 * lists then filter on. Block edits are handed on, while plain fields are applied together with a
 * new update time.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../../http/access.ts';
import { readBody, readQuery, text } from '../../../http/input.ts';
import { requireOwnClub } from '../../../http/membership.ts';
import { refuse } from '../../../http/refusal.ts';
import { toIso } from '../../../kit/calendar.ts';
import { newId } from '../../../kit/ids.ts';
import type { Athlete, World } from '../../../world.ts';
import { requireExercise } from '../exercises/library.ts';
import { listedFor } from '../historyClubs.ts';
import { requirePack } from '../packs/packs.ts';
import { sessionsOf } from '../packs/run.ts';
import { applyChanges, instant, level, longText } from '../records.ts';
import { requireWorkout } from '../workouts/workouts.ts';
import { coverFileSchema, setCover } from './covers.ts';
import { logOf } from './exerciseReport.ts';
import { journalOf, requireReport } from './journal.ts';
import { type Report, reportOf, withoutBlocks } from './report.ts';
import {
  applyOperation,
  type FindExercise,
  operationSchema,
  replaceBlocks,
  storedBlockSchema,
} from './reportChanges.ts';

const search = z.object({ workoutId: text.optional(), isInProgress: z.stringbool().optional() });

const creation = z.object({
  clubId: text,
  defaultBlockName: text,
  startDate: instant,
  workoutId: text.optional(),
  workoutPackWorkout: z
    .object({ workoutPackId: text, weekIndex: z.int(), workoutIndex: z.int() })
    .optional(),
  name: longText.optional(),
});

/**
 * Sending deletionDate as null brings a deleted report back. The patch tuple takes exactly one
 * operation.
 */
const changes = z.object({
  startDate: instant.optional(),
  reportDate: instant.optional(),
  deletionDate: instant.nullish(),
  ratingDifficulty: level.nullish(),
  ratingFeeling: level.nullish(),
  comment: longText.nullish(),
  patch: z.tuple([operationSchema]).optional(),
  blocks: z.array(storedBlockSchema).max(100).optional(),
});

/**
 * A workoutId wins over a pack slot, and both win over an empty report. With either source the
 * name comes from the workout and the body's name is not used.
 */
function createReport(world: World, athlete: Athlete, body: z.output<typeof creation>): Report {
  const updatedAt = toIso(world.now());
  if (body.workoutId)
    return reportOf(requireWorkout(world, athlete, body.workoutId), updatedAt, newId);
  if (body.workoutPackWorkout) {
    const { workoutPackId, weekIndex, workoutIndex } = body.workoutPackWorkout;
    // An index outside the plan and an empty rest slot both end in the 404.
    const slot =
      requirePack(world, athlete, workoutPackId).workoutPlan[weekIndex]?.workouts[workoutIndex] ??
      refuse(404, { resource: { type: 'Workout' } });
    // reportOf puts the slot's own id in workoutId, so the spread comes first and the id of the
    // workout behind the slot overrides it.
    return {
      ...reportOf(slot, updatedAt, newId),
      workoutId: slot.workoutId,
      workoutPackId,
      workoutIndex,
    };
  }
  // Only a report without a source needs a name, so the schema leaves it optional and the check
  // sits here.
  const name = body.name ?? refuse(422, { detail: { field: 'name' } });
  return { id: newId(), clubId: body.clubId, name, updatedAt, blocks: [] };
}

/** An added exercise begins where the member left it last time, else with the coach's first series. */
const exerciseFinder =
  (world: World, athlete: Athlete): FindExercise =>
  (id) => {
    const exercise = requireExercise(world, athlete, id);
    // Relies on the log running from oldest to newest. With neither a logged set nor a coach's
    // series the values are empty.
    const last = logOf(journalOf(world, athlete), id).at(-1);
    return { exercise, values: last?.format ?? exercise.seriesFormats?.[0] ?? {} };
  };

export const workoutReport = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { workoutId, isInProgress } = readQuery(c, search);
      const isListed = listedFor(world, c);
      const reports = journalOf(world, c.var.athlete).reports.filter((report) => {
        if (report.deletionDate) return false;
        if (workoutId && report.workoutId !== workoutId) return false;
        // True asks for started, unfinished reports. False falls through like a missing value and
        // lists finished ones, where naming a workout lifts the isListed test.
        if (isInProgress) return report.startDate && !report.reportDate;
        return report.reportDate && (workoutId || isListed(report));
      });
      return c.json(reports.map(withoutBlocks));
    })
    .post('/', async (c) => {
      const { athlete } = c.var;
      const body = await readBody(c, creation);
      requireOwnClub(world, athlete, body.clubId);
      const report = { ...createReport(world, athlete, body), startDate: body.startDate };
      // A free workout starts with one empty block, since adding an exercise needs a block id to
      // aim at.
      if (report.blocks.length === 0) {
        report.blocks.push({ id: newId(), name: body.defaultBlockName, exercises: [] });
      }
      journalOf(world, athlete).reports.push(report);
      return c.json(report, 201);
    })
    .get('/_nextPlanned', (c) => {
      // This route has to stand before the one with :id, which would otherwise take _nextPlanned
      // for a report id and answer 404. Dates are compared as text, which follows time order as
      // long as they share one ISO format and offset.
      const { plannedAtGte } = readQuery(c, z.object({ plannedAtGte: instant }));
      const [next] = journalOf(world, c.var.athlete)
        .runs.filter(listedFor(world, c))
        .filter((run) => !run.finishedAt)
        .flatMap(sessionsOf)
        .filter((one) => !one.reportDate && !one.deletionDate && `${one.plannedAt}` >= plannedAtGte)
        .sort((one, other) => `${one.plannedAt}`.localeCompare(`${other.plannedAt}`));
      return next ? c.json(next) : c.body(null, 204);
    })
    .get('/:id', (c) => c.json(requireReport(world, c.var.athlete, c.req.param('id'))))
    .patch('/:id', async (c) => {
      const { athlete } = c.var;
      const { patch, blocks, ...fields } = await readBody(c, changes);
      const report = requireReport(world, athlete, c.req.param('id'));
      // The operation runs before the block list, so when both are sent the list has the last word
      // on the blocks.
      if (patch) applyOperation(report, patch[0], exerciseFinder(world, athlete));
      if (blocks) replaceBlocks(report, blocks);
      applyChanges(report, { ...fields, updatedAt: toIso(world.now()) });
      return c.body(null, 204);
    })
    .delete('/:id', (c) => {
      // The report stays in the journal, so a later PATCH can still find and restore it.
      const now = toIso(world.now());
      applyChanges(requireReport(world, c.var.athlete, c.req.param('id')), {
        deletionDate: now,
        updatedAt: now,
      });
      return c.body(null, 204);
    })
    .post('/:id/cover', async (c) => {
      const { file } = await readBody(c, z.object({ file: coverFileSchema }));
      const report = requireReport(world, c.var.athlete, c.req.param('id'));
      setCover(world, report, file);
      return c.json({ coverImage: report.coverImage }, 201);
    })
    .delete('/:id/cover', (c) => {
      setCover(world, requireReport(world, c.var.athlete, c.req.param('id')), null);
      return c.body(null, 204);
    });
