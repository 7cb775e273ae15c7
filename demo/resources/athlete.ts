import { Hono } from 'hono';
import { emailAddress, tidyEmail } from '../accounts/emailAddress.ts';
import { hashPassword } from '../accounts/passwords.ts';
import type { ClubEnv } from '../http/access.ts';
import {
  birthdate,
  flag,
  nullOr,
  oneOf,
  optional,
  readBody,
  record,
  text,
  webAddress,
} from '../http/input.ts';
import { refuse } from '../http/refusal.ts';
import { type Athlete, findByEmail, newId, type World } from '../world.ts';

const gender = nullOr(oneOf('female', 'male'));

/** The account as its member sees it, from the phone that asks. */
function toAnswer(world: World, athlete: Athlete, sessionId: string) {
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
      const newAccount = record({
        user: record({
          email: emailAddress,
          firstname: text({ min: 1 }),
          lastname: text({ min: 1 }),
          phone: text({ min: 5, max: 40 }),
          gender,
          birthdate: nullOr(birthdate(world.now())),
          password: text({ min: 6 }),
        }),
      });
      const { password, ...person } = (await readBody(c, newAccount)).user;
      if (findByEmail(world, person.email)) return refuse(409, { restCode: 'emailAlreadyUsed' });
      const id = newId();
      world.athletes.set(id, {
        ...person,
        id,
        isEmailConfirmed: false,
        password: hashPassword(password),
        passwordChanges: 0,
        avatarURL: null,
      });
      return c.json({ id }, 201);
    })
    .get('/me', (c) => c.json(toAnswer(world, c.var.athlete, c.var.session.id)))
    .patch('/me', async (c) => {
      const changes = record({
        firstname: optional(text()),
        lastname: optional(text()),
        phone: optional(text({ max: 40 })),
        gender: optional(gender),
        birthdate: optional(nullOr(birthdate(world.now()))),
        avatarURL: optional(nullOr(webAddress)),
        // The clubs read this very account, so a change reaches them in any case.
        spreadEdition: optional(flag),
      });
      const { spreadEdition: _, ...changed } = await readBody(c, changes);
      Object.assign(c.var.athlete, changed);
      return c.json(toAnswer(world, c.var.athlete, c.var.session.id));
    })
    .delete('/me', async (c) => {
      const { id, email } = c.var.athlete;
      const typed = await readBody(c, record({ email: text() }));
      if (tidyEmail(typed.email) !== email) return refuse(422, { restCode: 'emailInvalid' });
      world.athletes.delete(id);
      world.clients = world.clients.filter((client) => client.athleteId !== id);
      for (const installation of world.installations.values()) {
        if (installation.athleteId === id) world.installations.delete(installation.id);
      }
      return c.body(null, 204);
    });
