/*
 * Creates, shows, changes and deletes accounts. An account lives in `world.athletes`, while
 * photos, memberships and phones are kept apart and point back to it by athlete id, so leaving has
 * to clear them one by one. The `/me` routes take the account from the request's session and not
 * from an id in the request. Showing and changing both answer through `toAnswer`.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { emailAddress, tidyEmail } from '../../accounts/emailAddress.ts';
import { hashPassword } from '../../accounts/passwords.ts';
import type { ClubEnv } from '../../http/access.ts';
import { nullOr, readBody, text, webAddress } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { dayInMs } from '../../kit/calendar.ts';
import { newId } from '../../kit/ids.ts';
import { type Athlete, findByEmail, type World } from '../../world.ts';
import { removePhotos } from './avatar.ts';

const gender = z.enum(['female', 'male']);

/** From 1900 until today, which begins earlier elsewhere. */
const birthdate = (now: number) =>
  z
    .union([z.iso.date(), z.iso.datetime({ offset: true, local: true })])
    .refine(
      (date) => Date.parse(date) >= Date.UTC(1900, 0, 1) && Date.parse(date) <= now + dayInMs,
    );

/** The account as its member sees it, from the phone that asks. */
function toAnswer(world: World, athlete: Athlete, sessionId: string) {
  // Muted clubs belong to a phone, not to the account. A session whose phone is not registered
  // finds nothing here, and its clubs all count as not muted.
  const here = world.installations.values().find((entry) => entry.sessionId === sessionId);
  const clients = world.clients.filter((client) => client.athleteId === athlete.id);
  return {
    id: athlete.id,
    email: athlete.email,
    firstname: athlete.firstname,
    lastname: athlete.lastname,
    phone: athlete.phone,
    gender: athlete.gender,
    birthdate: athlete.birthdate,
    avatarURL: athlete.avatarURL,
    clubs: clients.map(({ clubId }) => ({
      id: clubId,
      notificationDisabled: here?.silentClubIds.has(clubId) ?? false,
    })),
  };
}

export const athlete = (world: World) =>
  new Hono<ClubEnv>()
    .post('/', async (c) => {
      // Built anew for each request, because the latest birthdate depends on the current time.
      const newAccount = z.object({
        user: z.object({
          email: emailAddress,
          firstname: text.min(1),
          lastname: text.min(1),
          phone: text.min(5).max(40),
          gender: nullOr(gender),
          birthdate: nullOr(birthdate(world.now())),
          password: text.min(6),
        }),
      });
      // Splits off the plain password, so that `person` can be copied into the account as it is.
      const { password, ...person } = (await readBody(c, newAccount)).user;
      // Nothing is awaited between this check and the `set` below, so two requests with the same
      // address cannot both pass. An `await` in between would open that gap.
      if (findByEmail(world, person.email)) return refuse(409, { restCode: 'emailAlreadyUsed' });
      const id = newId();
      // `hashPassword` is not awaited here; signing in awaits the stored value before it compares.
      world.athletes.set(id, {
        ...person,
        id,
        isEmailConfirmed: false,
        password: hashPassword(password),
        passwordChanges: 0,
        avatarURL: null,
        hasHistory: false,
      });
      return c.json({ id }, 201);
    })
    .get('/me', (c) => c.json(toAnswer(world, c.var.athlete, c.var.session.id)))
    .patch('/me', async (c) => {
      // Zod drops keys that are not listed, which keeps a sent `id` or `email` out of the
      // `Object.assign` below.
      const changes = z.object({
        firstname: text.optional(),
        lastname: text.optional(),
        phone: text.max(40).optional(),
        gender: gender.nullish(),
        birthdate: birthdate(world.now()).nullish(),
        avatarURL: webAddress.nullish(),
        // The clubs read this very account, so a change reaches them in any case.
        spreadEdition: z.boolean().optional(),
      });
      const { spreadEdition: _, ...changed } = await readBody(c, changes);
      Object.assign(c.var.athlete, changed);
      // Leaving out `avatarURL` touches no photo, null deletes them all, and an address keeps just
      // the photo it ends with.
      if ('avatarURL' in changed) removePhotos(world, c.var.athlete.id, changed.avatarURL);
      return c.json(toAnswer(world, c.var.athlete, c.var.session.id));
    })
    .delete('/me', async (c) => {
      const { id, email } = c.var.athlete;
      const typed = await readBody(c, z.object({ email: text }));
      if (tidyEmail(typed.email) !== email) return refuse(422, { restCode: 'emailInvalid' });
      world.athletes.delete(id);
      removePhotos(world, id);
      // Puts a new array in place of the old one, so a reference taken earlier still lists the
      // memberships.
      world.clients = world.clients.filter((client) => client.athleteId !== id);
      for (const installation of world.installations.values()) {
        // A Map may lose the current entry during its own iteration without skipping others.
        if (installation.athleteId === id) world.installations.delete(installation.id);
      }
      return c.body(null, 204);
    });
