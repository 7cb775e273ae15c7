/*
 * Reads and changes the notes that a club keeps on a member. Both routes check membership first
 * and then work on the same object, one for each member and club.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody } from '../../http/input.ts';
import { requireOwnClub } from '../../http/membership.ts';
import { inLanguage } from '../../kit/language.ts';
import { perClient } from '../../kit/state.ts';
import type { World } from '../../world.ts';

/**
 * The BMI in the body analyses uses this constant, so a height changed by PATCH doesn't affect it.
 */
export const heightInCm = 168;

const fields = z
  .object({
    height: z.int().min(0).max(300),
    activity: z.int().min(0).max(2),
    notes: z.string().max(5_000),
  })
  .partial();

/**
 * PATCH writes into the returned object, so it has to be a new one for each client, and perClient
 * must return it again.
 */
const formReportOf = perClient((_world, { hasHistory }, club): z.output<typeof fields> => {
  if (!hasHistory) return {};
  const notes = inLanguage(club, {
    en: 'Go easy on the left knee in deep squats.',
    fr: 'Ménager le genou gauche en squat profond.',
    es: 'Cuidar la rodilla izquierda en las sentadillas.',
  });
  return { height: heightInCm, activity: 1, notes };
});

export const formReport = (world: World) =>
  new Hono<ClubEnv>()
    .get('/:clubId', (c) => {
      const club = requireOwnClub(world, c.var.athlete, c.req.param('clubId'));
      return c.json(formReportOf(world, c.var.athlete, club));
    })
    .patch('/:clubId', async (c) => {
      const club = requireOwnClub(world, c.var.athlete, c.req.param('clubId'));
      Object.assign(formReportOf(world, c.var.athlete, club), await readBody(c, fields));
      return c.body(null, 204);
    });
