/*
 * Offers POST routes that steer a running demo club from outside: faults, members, restrictions,
 * products, and reading the last mail. Every request passes the origin check first, then its body
 * is parsed, and only then is the shared state touched. faults and mails belong to the caller and
 * are used directly, not copied, so whoever shares the faults sees a change.
 */
import { Hono, type MiddlewareHandler } from 'hono';
import { z } from 'zod';
import { emailAddress, tidyEmail } from '../../accounts/emailAddress.ts';
import type { Mail } from '../../accounts/mailedCodes.ts';
import { clubIdOf } from '../../data/clubs.ts';
import { demoPassword } from '../../data/members.ts';
import type { Faults } from '../../http/faults.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { newId } from '../../kit/ids.ts';
import { addMember, findByEmail, findClient, type World } from '../../world.ts';
import { editProduct, productEdit } from '../shop/editProduct.ts';

/**
 * Only the fields that are sent overwrite the current faults: offline alone leaves the latency as
 * it was.
 */
const changedFaults = z.object({
  latencyInMs: z.int().min(0).max(60_000).optional(),
  offline: z.boolean().optional(),
  garbled: z.boolean().optional(),
  acceptedVersion: text.max(20).optional(),
});

const clubId = z.enum(Object.values(clubIdOf));

const newMember = z.object({
  email: emailAddress.optional(),
  clubIds: z.array(clubId).max(50).optional(),
  restrictedClubIds: z.array(clubId).max(50).optional(),
  isEmailConfirmed: z.boolean().optional(),
  hasPassword: z.boolean().optional(),
  hasAccessCard: z.boolean().optional(),
});

const registration = z.object({ email: text, clubId, isRestrictedAccess: z.boolean() });

/**
 * Anchored at both ends, so localhost passes with any port while localhost.club.example does not.
 */
const ownPage = /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/** Any web page that is open in a browser here reaches the club too. It may not read the mail. */
const refuseForeignPages: MiddlewareHandler = (c, next) => {
  // Requests from outside a browser usually carry no Origin and pass; the header null arrives as a
  // string and is refused.
  const origin = c.req.header('Origin');
  return origin === undefined || ownPage.test(origin) ? next() : refuse(403);
};

/** Lets tests, and people who try the app, make things happen at the club. */
export const controls = (world: World, faults: Faults, mails: Mail[]) =>
  new Hono()
    .use(refuseForeignPages)
    .post('/faults', async (c) => c.json(Object.assign(faults, await readBody(c, changedFaults))))
    .post('/members', async (c) => {
      // Email and club list get defaults; the rest, such as restrictedClubIds, goes to addMember
      // only if it was sent.
      const {
        email = `${newId()}@club.test`,
        clubIds = [],
        ...state
      } = await readBody(c, newMember);
      if (findByEmail(world, email)) return refuse(409);
      addMember(world, { firstname: 'Ana', lastname: 'Test', ...state, email, clubIds });
      return c.json({ email, password: demoPassword }, 201);
    })
    .post('/registration', async (c) => {
      const { email, clubId, isRestrictedAccess } = await readBody(c, registration);
      // The address is tidied here because the schema takes it as plain text, not as an
      // emailAddress.
      const client = findClient(world, findByEmail(world, tidyEmail(email))?.id ?? '', clubId);
      if (!client) return refuse(404);
      // Changes the stored client in place, so the member's next request already sees it.
      client.isRestrictedAccess = isRestrictedAccess;
      return c.body(null, 204);
    })
    .post('/product', async (c) => {
      editProduct(world, await readBody(c, productEdit));
      return c.body(null, 204);
    })
    .post('/lastMail', async (c) => {
      const { email } = await readBody(c, z.object({ email: text }));
      // Searches from the end, so the mail added last wins when there are several.
      return c.json(mails.findLast(({ to }) => to === tidyEmail(email)) ?? refuse(404));
    });
