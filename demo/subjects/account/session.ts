/*
 * Begins and ends sessions, and holds the two exchanges that work with a mailed code: confirming
 * an address and replacing a password. Both send and use codes through `world.codes`, each under
 * its own purpose, so a code for one does not serve the other. Changes are written straight to the
 * account object, once the code has been accepted.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { emailAddress, tidyEmail } from '../../accounts/emailAddress.ts';
import { hashPassword, isPassword } from '../../accounts/passwords.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { findByEmail, type World } from '../../world.ts';

/**
 * The address is plain text here, so a malformed one ends as a failed sign-in with 401 and not as
 * a field error.
 */
const credentials = z.object({ email: text, password: text });

export function session(world: World) {
  // An unknown address takes as long as a wrong password.
  const nobody = hashPassword('');

  return new Hono<ClubEnv>()
    .post('/', async (c) => {
      const { email, password } = await readBody(c, credentials);
      const athlete = findByEmail(world, tidyEmail(email));
      // Null marks an account that has no password yet. An unknown address gives undefined instead
      // and goes on to the comparison.
      if (athlete?.password === null) return refuse(401, { restCode: 'passwordToBeCreated' });
      // The inner `await` is needed because accounts store what `hashPassword` returned without
      // awaiting it.
      const isRight = await isPassword(password, await (athlete?.password ?? nobody));
      // Both parts count: for an unknown address the comparison ran against `nobody`, and even a
      // match there must not begin a session.
      if (!athlete || !isRight) return refuse(401, { restCode: 'authFailed' });
      // The token travels in this header; the body holds just the athlete's id.
      c.header('set-authorization', await world.sessions.begin(athlete));
      return c.json({ athleteId: athlete.id }, 201);
    })
    .delete('/mine', (c) => {
      // Ends the session of this request; others of the same member go on.
      world.sessions.end(c.var.session);
      return c.body(null, 204);
    });
}

export const emailValidation = (world: World) =>
  new Hono<ClubEnv>()
    .post('/', (c) => {
      const { email, isEmailConfirmed } = c.var.athlete;
      if (isEmailConfirmed) return refuse(422, { reason: 'ALREADY_VALIDATED' });
      // A false result means that no new mail went out, and becomes 429.
      const isMailed = world.codes.send('emailConfirmation', email);
      return isMailed ? c.body(null, 204) : refuse(429, { reason: 'ALREADY_CREATED' });
    })
    .patch('/', async (c) => {
      const { code } = await readBody(c, z.object({ code: text }));
      // The response to the first try may have got lost.
      if (c.var.athlete.isEmailConfirmed) return c.body(null, 204);
      // The address comes from the account, not from the body, so a member can confirm no other.
      const outcome = world.codes.use('emailConfirmation', c.var.athlete.email, code);
      if (outcome === 'wrong') return refuse(422, { restCode: 'codeInvalid' });
      if (outcome === 'gone') return refuse(409, { restCode: 'resourceGone' });
      c.var.athlete.isEmailConfirmed = true;
      return c.body(null, 204);
    });

const recoveryRequest = z.object({ athlete: z.object({ email: emailAddress }) });
const newPassword = z.object({
  code: text,
  athlete: z.object({ email: emailAddress, password: text.min(6) }),
});

export const passwordRecovery = (world: World) =>
  new Hono<ClubEnv>()
    .post('/', async (c) => {
      const { email } = (await readBody(c, recoveryRequest)).athlete;
      // Unlike signing in, this does tell an unknown address apart.
      if (!findByEmail(world, email)) return refuse(422, { restCode: 'emailInvalid' });
      const isMailed = world.codes.send('passwordRecovery', email);
      // Who asks twice in a row already has a code that counts.
      if (!isMailed && !world.codes.isWaiting('passwordRecovery', email)) {
        return refuse(429, { reason: 'ALREADY_CREATED' });
      }
      return c.body(null, 204);
    })
    .patch('/:code', async (c) => {
      const { code, athlete } = await readBody(c, newPassword);
      const account = findByEmail(world, athlete.email);
      // An unknown account and a path that differs from the body get the answer of a wrong code,
      // without a call to `use`.
      if (!account || code !== c.req.param('code')) return refuse(422, { restCode: 'codeInvalid' });
      // Accepting the code also uses it up: handing it in again gives `gone`, hence 409.
      const outcome = world.codes.use('passwordRecovery', athlete.email, code);
      if (outcome === 'wrong') return refuse(422, { restCode: 'codeInvalid' });
      if (outcome === 'gone') return refuse(409, { restCode: 'resourceGone' });
      // An account whose password was null can sign in from here on.
      account.password = hashPassword(athlete.password);
      account.passwordChanges += 1;
      // The code has reached its address: nothing is left to confirm.
      account.isEmailConfirmed = true;
      return c.body(null, 204);
    });
