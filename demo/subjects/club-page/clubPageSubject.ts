import { Hono } from 'hono';
import type { Club } from '../../data/clubs.ts';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { refuse } from '../../http/refusal.ts';
import type { Subject } from '../../subject.ts';
import { clubsOf, type World } from '../../world.ts';
import { giftsOf } from './gifts.ts';
import { membershipsOf } from './memberships.ts';
import { partnersOf } from './partners.ts';

/** The records of the club that the query's `parameter` names. */
const listBy = (parameter: string, listOf: (club: Club) => object[]) => (world: World) =>
  new Hono<ClubEnv>().get('/', (c) =>
    c.json(listOf(requireOwnClub(world, c.var.athlete, c.req.query(parameter)))),
  );

const partner = (world: World) =>
  listBy(
    'clubId',
    partnersOf,
  )(world).get('/:id', (c) => {
    const partners = clubsOf(world, c.var.athlete.id).flatMap(partnersOf);
    const found = partners.find(({ id }) => id === c.req.param('id'));
    return found ? c.json(found) : refuse(404, { resource: { type: 'Partner' } });
  });

export const clubPageSubject: Subject = {
  api: { gift: listBy('clubs', giftsOf), membership: listBy('clubs', membershipsOf), partner },
};
