/*
 * Lets a signed-in member ask for a code by mail and hand it in to confirm the address.
 * `world.codes` keeps the codes under a purpose and an address, so both routes have to name the
 * same pair.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import type { World } from '../../world.ts';

export const emailValidation = (world: World) =>
  new Hono<ClubEnv>()
    .post('/', (c) => {
      const { email, isEmailConfirmed } = c.var.athlete;
      if (isEmailConfirmed) return refuse(422, { reason: 'ALREADY_VALIDATED' });
      const isMailed = world.codes.send('emailConfirmation', email);
      return isMailed ? c.body(null, 204) : refuse(429, { reason: 'ALREADY_CREATED' });
    })
    .patch('/', async (c) => {
      const { code } = await readBody(c, z.object({ code: text }));
      // The response to the first try may have got lost.
      if (c.var.athlete.isEmailConfirmed) return c.body(null, 204);
      // A wrong code gets 422 and one that is gone 409; neither touches the account.
      const outcome = world.codes.use('emailConfirmation', c.var.athlete.email, code);
      if (outcome === 'wrong') return refuse(422, { restCode: 'codeInvalid' });
      if (outcome === 'gone') return refuse(409, { restCode: 'resourceGone' });
      c.var.athlete.isEmailConfirmed = true;
      return c.body(null, 204);
    });
