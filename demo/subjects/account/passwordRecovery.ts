/*
 * Sets a new password for somebody who cannot sign in: the first route mails a code to a known
 * address, the second trades it for the password. No session is involved, so the account is found
 * by the address in the body, and the code is what proves the right to change it.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { emailAddress } from '../../accounts/emailAddress.ts';
import { hashPassword } from '../../accounts/passwords.ts';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { findByEmail, type World } from '../../world.ts';

const request = z.object({ athlete: z.object({ email: emailAddress }) });
const change = z.object({
  code: text,
  athlete: z.object({ email: emailAddress, password: text.min(6) }),
});

export const passwordRecovery = (world: World) =>
  new Hono<ClubEnv>()
    .post('/', async (c) => {
      const { email } = (await readBody(c, request)).athlete;
      if (!findByEmail(world, email)) return refuse(422, { restCode: 'emailInvalid' });
      const isMailed = world.codes.send('passwordRecovery', email);
      // Who asks twice in a row already has a code that counts.
      if (!isMailed && !world.codes.isWaiting('passwordRecovery', email)) {
        return refuse(429, { reason: 'ALREADY_CREATED' });
      }
      return c.body(null, 204);
    })
    .patch('/:code', async (c) => {
      const { code, athlete } = await readBody(c, change);
      const account = findByEmail(world, athlete.email);
      // Checked before `use`, so a path and body that disagree never reach the stored code.
      if (!account || code !== c.req.param('code')) return refuse(422, { restCode: 'codeInvalid' });
      const outcome = world.codes.use('passwordRecovery', athlete.email, code);
      if (outcome === 'wrong') return refuse(422, { restCode: 'codeInvalid' });
      if (outcome === 'gone') return refuse(409, { restCode: 'resourceGone' });
      // Reached only with a code that counted. It also gives a first password to an account that
      // had null.
      account.password = hashPassword(athlete.password);
      account.passwordChanges += 1;
      // The code has reached its address: nothing is left to confirm.
      account.isEmailConfirmed = true;
      return c.body(null, 204);
    });
