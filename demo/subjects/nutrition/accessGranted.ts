/*
 * Tells whether the request's athlete may use the nutrition area: `requireOwnClub` runs first,
 * then the answer is true just for the target `nutrition` and an email outside the exclusion list.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { requireOwnClub } from '../../http/membership.ts';
import type { World } from '../../world.ts';

/** Their subscriptions leave the nutrition area out. */
const withoutNutrition = ['max@club.test', 'tom@club.test'];

export const accessGranted = (world: World) =>
  new Hono<ClubEnv>().get('/', (c) => {
    const { athlete } = c.var;
    requireOwnClub(world, athlete, c.req.query('clubId'));
    const isNutrition = c.req.query('targetedAccessGranted') === 'nutrition';
    return c.json({ hasAccess: isNutrition && !withoutNutrition.includes(athlete.email) });
  });
