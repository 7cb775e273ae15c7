/*
 * Lists a club's exercises, optionally just those for one machine number, and serves a single
 * exercise by id from the member's clubs.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../../http/access.ts';
import { requireOwnClub } from '../../../http/membership.ts';
import type { World } from '../../../world.ts';
import { libraryOf, requireExercise } from './library.ts';

export const exercise = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { club: clubId, exerciseId: machine } = c.req.query();
      const all = [...libraryOf(world, requireOwnClub(world, c.var.athlete, clubId)).values()];
      // An absent or empty number gives the full list; text that is not a number becomes NaN and
      // matches nothing.
      return c.json(machine ? all.filter((one) => one.machineNumber === Number(machine)) : all);
    })
    .get('/:id', (c) => c.json(requireExercise(world, c.var.athlete, c.req.param('id'))));
