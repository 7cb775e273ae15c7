import { Hono } from 'hono';
import type { ClubEnv } from '../../../http/access.ts';
import { requireOwnClub } from '../../../http/membership.ts';
import { refuse } from '../../../http/refusal.ts';
import { demoClip } from '../../../pictures/addresses.ts';
import type { World } from '../../../world.ts';
import { exerciseRows, libraryOf, requireExercise } from './library.ts';

export const exercise = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { club: clubId, exerciseId: machine } = c.req.query();
      const all = [...libraryOf(world, requireOwnClub(world, c.var.athlete, clubId)).values()];
      return c.json(machine ? all.filter((one) => one.machineNumber === Number(machine)) : all);
    })
    .get('/:id', (c) => c.json(requireExercise(world, c.var.athlete, c.req.param('id'))));

export const exerciseProvider = () =>
  new Hono<ClubEnv>().get('/:id', (c) =>
    exerciseRows.some(({ pose }) => pose === c.req.param('id'))
      ? c.json({ videoUrl: demoClip.mp4 })
      : refuse(404, { resource: { type: 'Video' } }),
  );
