/*
 * Tells whether the management service knows the member, and makes a contact for those it does
 * not. The form is checked but not kept: success only sets `hasContact`, which opens the routes
 * behind `requireContact`.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import type { World } from '../../world.ts';
import { readAccount, requireContact } from './accountOf.ts';
import { hasManagementService } from './catalog.ts';

const newContact = z.object({
  familyName: text.min(1),
  givenName: text.min(1),
  gender: z.enum(['female', 'male']),
  mobile: text,
  birthDate: z.iso.date().optional(),
  address: z.object({
    streetAddress: text,
    postalCode: text,
    addressLocality: text,
    addressCountry: text,
    addressCountryIso: text.length(2),
  }),
});

export const contact = (world: World) =>
  new Hono<ClubEnv>()
    .get('/contact', (c) => c.json({ email: requireContact(world, c, 'clubId').athlete.email }))
    .post('/contact', async (c) => {
      // Not `requireContact`, which would refuse the very members who come here to create their
      // contact.
      const account = readAccount(world, c, 'clubId');
      const { mobile, address } = await readBody(c, newContact);
      if (!hasManagementService(account.club)) refuse(422, { error: 'paramsValidation' });
      if (account.hasContact) refuse(422, { error: 'paramsValidationEmail' });
      // A plus sign and 8 to 15 digits without spaces, so a number in national notation is
      // refused.
      if (!/^\+\d{8,15}$/.test(mobile)) refuse(422, { error: 'paramsValidationPhone' });
      if (!/\d/.test(address.postalCode)) refuse(422, { error: 'paramsValidationAddress' });
      account.hasContact = true;
      return c.body(null, 204);
    });
