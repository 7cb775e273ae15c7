/*
 * Serves the workout routes: listing, creating, reading, printing, changing and deleting. Bodies
 * and queries pass a zod schema before use, and single workouts are fetched through
 * requireWorkout, or requireOwnWorkout where they are to be changed. Creation, changes and
 * deletion all act in place on the records behind memberWorkoutsOf, so later requests see them.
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
import { listedFor } from '../historyClubs.ts';
import { applyChanges, longText, seconds } from '../records.ts';
import { requireReport } from '../reports/journal.ts';
import { toWorkoutBlocks } from '../reports/report.ts';
import { workoutBlockSchema } from './workoutBlock.ts';
import { workoutPdf } from './workoutSheet.ts';
import {
  clubWorkoutsOf,
  madeBy,
  memberWorkoutsOf,
  requireWorkout,
  type Workout,
} from './workouts.ts';

/**
 * Query values arrive as text. stringbool reads "false" as false, where plain coercion would turn
 * any non-empty text into true. A limit of 0 is rejected.
 */
const search = z.object({
  client: z.stringbool().optional(),
  clubs: text.optional(),
  createdByUser: z.stringbool().optional(),
  sortDescending: z.stringbool().optional(),
  limit: z.coerce.number().int().positive().optional(),
});

/**
 * The first matching form wins, and zod drops keys it does not know: a body with both a
 * workoutReportId and a name is treated as a copy of the report.
 */
const creation = z.union([
  z.object({ workoutReportId: text }),
  z.object({ clubId: text, name: longText, defaultBlockName: text }),
]);

/**
 * Name and blocks may be left out but not null, while the others accept null too. Fields not
 * listed, such as athleteId or tags, are stripped and so cannot be changed by a PATCH.
 */
const changes = z.object({
  name: longText.optional(),
  info: longText.nullish(),
  difficulty: z.int().min(0).max(3).nullish(),
  duration: seconds.nullish(),
  calories: z.number().min(0).nullish(),
  blocks: z.array(workoutBlockSchema).max(100).optional(),
});

/**
 * Does not check the club itself; the POST route does that for both forms once the clubId is
 * known.
 */
function contentOf(world: World, athlete: Athlete, body: z.output<typeof creation>) {
  if ('workoutReportId' in body) {
    const { clubId, name, pictureFileName, blocks } = requireReport(
      world,
      athlete,
      body.workoutReportId,
    );
    return { clubId, name, pictureFileName, blocks: toWorkoutBlocks(blocks) };
  }
  const blocks = [{ id: newId(), name: body.defaultBlockName, exercises: [] }];
  return { clubId: body.clubId, name: body.name, blocks };
}

function requireOwnWorkout(world: World, athlete: Athlete, id: string): Workout {
  const found = requireWorkout(world, athlete, id);
  // Club workouts carry no athleteId and sent ones only a clientId, so both are refused here. An
  // unknown or deleted id has already ended in 404 or 410.
  return found.athleteId === athlete.id ? found : refuse(403, { resource: { type: 'Workout' } });
}

export const workout = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { client, clubs, createdByUser, sortDescending, limit } = readQuery(c, search);
      const { athlete } = c.var;
      const all = client
        ? memberWorkoutsOf(world, athlete).filter(listedFor(world, c))
        : clubWorkoutsOf(world, requireOwnClub(world, athlete, clubs));
      // filter returns a new array, so sorting and reversing leave the shared list alone. An
      // absent createdByUser counts as false: asking for false finds the club's and sent workouts.
      const found = all
        .filter((one) => !one.isDeleted)
        .filter((one) => createdByUser === undefined || createdByUser === !!one.createdByUser)
        .sort((one, other) => one.createdAt.localeCompare(other.createdAt));
      // The limit is applied after the order is set, so sortDescending with a limit of 3 gives the
      // newest three. Without a limit, slice returns everything.
      return c.json((sortDescending ? found.reverse() : found).slice(0, limit));
    })
    .post('/', async (c) => {
      const { athlete } = c.var;
      const content = contentOf(world, athlete, await readBody(c, creation));
      requireOwnClub(world, athlete, content.clubId);
      const made: Workout = {
        id: newId(),
        ...content,
        ...madeBy(world, athlete, content.clubId),
        tags: [],
        createdAt: toIso(world.now()),
      };
      memberWorkoutsOf(world, athlete).push(made);
      return c.json({ ...made, workoutId: made.id }, 201);
    })
    .get('/:id', (c) => c.json(requireWorkout(world, c.var.athlete, c.req.param('id'))))
    .get('/:id/pdf', (c) =>
      workoutPdf(world, requireWorkout(world, c.var.athlete, c.req.param('id'))),
    )
    .patch('/:id', async (c) => {
      const body = await readBody(c, changes);
      applyChanges(requireOwnWorkout(world, c.var.athlete, c.req.param('id')), body);
      return c.body(null, 204);
    })
    .delete('/:id', (c) => {
      // Only marks the record, which stays in the member's list. That is why a later request for
      // it gets 410, not 404.
      requireOwnWorkout(world, c.var.athlete, c.req.param('id')).isDeleted = true;
      return c.body(null, 204);
    });
