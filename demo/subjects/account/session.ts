import { Hono } from 'hono';
import { z } from 'zod';
import { tidyEmail } from '../../accounts/emailAddress.ts';
import { hashPassword, isPassword } from '../../accounts/passwords.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { findByEmail, type World } from '../../world.ts';

const credentials = z.object({ email: text, password: text });

export function session(world: World) {
  // An unknown address takes as long as a wrong password.
  const nobody = hashPassword('');

  return new Hono<ClubEnv>()
    .post('/', async (c) => {
      const { email, password } = await readBody(c, credentials);
      const athlete = findByEmail(world, tidyEmail(email));
      if (athlete?.password === null) return refuse(401, { restCode: 'passwordToBeCreated' });
      const isRight = await isPassword(password, await (athlete?.password ?? nobody));
      if (!athlete || !isRight) return refuse(401, { restCode: 'authFailed' });
      c.header('set-authorization', await world.sessions.begin(athlete));
      return c.json({ athleteId: athlete.id }, 201);
    })
    .delete('/mine', (c) => {
      world.sessions.end(c.var.session);
      return c.body(null, 204);
    });
}
