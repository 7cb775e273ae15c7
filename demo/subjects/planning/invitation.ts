/*
 * Records the friends whom a member invites, in the order of the requests, and answers with an
 * empty 204. The list is kept for each member and exported for other code to read.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { nullOr, readBody, text } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { perMember } from '../../kit/state.ts';
import type { World } from '../../world.ts';
import { requireSession } from './seance.ts';

const invitationSchema = z.object({
  user: z.object({
    phone: text.min(1),
    firstname: nullOr(text),
    lastname: nullOr(text),
    email: nullOr(text),
  }),
  club: z.object({ id: text }),
  seance: z.object({ id: text }).optional(),
});

/** The friends whom a member has invited. */
export const invitationsOf = perMember((): z.output<typeof invitationSchema>[] => []);

export const invitation = (world: World) =>
  new Hono<ClubEnv>().post('/', async (c) => {
    const { athlete } = c.var;
    const invited = await readBody(c, invitationSchema);
    requireOwnClub(world, athlete, invited.club.id);
    // Neither this check nor the one above has its result used, so they can stop a request only by
    // throwing. They stand before the push so that a refused invitation is not recorded.
    if (invited.seance) requireSession(world, athlete, invited.seance.id, invited.club.id);
    invitationsOf(world, athlete).push(invited);
    return c.body(null, 204);
  });
