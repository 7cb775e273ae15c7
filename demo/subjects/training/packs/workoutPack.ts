import { Hono } from 'hono';
import type { ClubEnv } from '../../../http/access.ts';
import { requireOwnClub } from '../../../http/membership.ts';
import type { Athlete, World } from '../../../world.ts';
import { historyClubsOf } from '../historyClubs.ts';
import { type Pack, packIdOf, packsOf, requirePack } from './packs.ts';

/** A coach has shared the strength programme with the member who follows it. */
const forMember = (world: World, athlete: Athlete, pack: Pack) => ({
  ...pack,
  isShared: historyClubsOf(world, athlete).some((club) => packIdOf(club, 'strong') === pack.id),
});

export const workoutPack = (world: World) =>
  new Hono<ClubEnv>()
    .get('/', (c) => {
      const { athlete } = c.var;
      const packs = packsOf(world, requireOwnClub(world, athlete, c.req.query('clubId')));
      return c.json(
        packs.map((pack) => ({ ...forMember(world, athlete, pack), workoutPlan: undefined })),
      );
    })
    .get('/:id', (c) => {
      const { athlete } = c.var;
      return c.json(forMember(world, athlete, requirePack(world, athlete, c.req.param('id'))));
    });
