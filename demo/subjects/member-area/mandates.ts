/*
 * Lets a member list, add and sign bank mandates. A mandate is first stored unsigned, then a code
 * is sent and the mandate is kept as the account's pending signature, and the right code finally
 * signs it. The pending signature on the account links the last two requests, so they only work in
 * that order.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import { momentAt, today, toIso } from '../../kit/calendar.ts';
import { newId } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import type { World } from '../../world.ts';
import type { Account, Mandate } from './account.ts';
import { readAccount, requireContact } from './accountOf.ts';

/** Only the form is checked, so that anybody can make bank details up. */
const newMandate = z.strictObject({
  holder: text.min(1),
  iban: text.regex(/^[a-z]{2}\d{2}[a-z\d]{10,30}$/i),
  bic: text.regex(/^[a-z\d]{8,11}$/i),
  bank: text.optional(),
});

/**
 * Searches the mandates of this account alone, so the id of another member's mandate gives a 404
 * too.
 */
const requireMandate = ({ mandates }: Account, id: string): Mandate =>
  mandates.find((mandate) => mandate.id === id) ?? refuse(404, { resource: { type: 'Mandate' } });

/** A new mandate ends the one before. */
function sign({ world, club, mandates }: Account, mandate: Mandate): void {
  // Validity starts at midnight of the club's present day, while signedAt keeps the exact moment.
  const validFrom = toIso(momentAt(club, today(world, club), '00:00'));
  // Only signed mandates without an end are closed; unsigned ones stay as they are. The new
  // mandate must still be unsigned here, or the loop would end it as well.
  for (const former of mandates.filter(({ signedAt, validTo }) => signedAt && !validTo)) {
    Object.assign(former, { validTo: validFrom, validThrough: validFrom });
  }
  Object.assign(mandate, { validFrom, signedAt: toIso(world.now()) });
}

export const mandates = (world: World) =>
  new Hono<ClubEnv>()
    .get('/mandate', (c) => c.json(readAccount(world, c, 'club').mandates))
    .get('/mandate/:id', (c) =>
      c.json(requireMandate(readAccount(world, c, 'clubId'), c.req.param('id'))),
    )
    .post('/mandate', async (c) => {
      const account = requireContact(world, c, 'club');
      const { mandate } = await readBody(c, z.object({ mandate: newMandate }));
      const id = `/mandates/${newId()}`;
      // Without signedAt the mandate counts as unsigned, and it ends nothing until it is signed.
      account.mandates.unshift({ ...mandate, id });
      return c.json(id, 201);
    })
    .post('/mandateValidation', async (c) => {
      const account = requireContact(world, c, 'club');
      const mandate = requireMandate(account, (await readBody(c, z.object({ id: text }))).id);
      // Signing twice would move the start of a mandate that is already in force.
      if (mandate.signedAt) refuse(409, { restCode: 'alreadySigned' });
      const { email } = account.athlete;
      world.codes.send('mandateSignature', email);
      // Whether a code can be entered is asked after sending. If none is waiting, the answer is
      // 429 and an earlier pending signature stays untouched.
      if (!world.codes.isWaiting('mandateSignature', email)) {
        const texts = {
          en: 'Please wait a minute before you ask for another code.',
          fr: 'Patientez une minute avant de demander un autre code.',
        };
        refuse(429, { message: inLanguage(account.club, texts) });
      }
      // An account has one pending signature. A new request replaces it, and the former id then
      // gets a 404. It holds the listed mandate itself, so signing changes the entry in the list.
      account.signature = { id: newId(), mandate };
      return c.json({ id: account.signature.id }, 201);
    })
    .post('/mandateFinishValidation', async (c) => {
      const account = requireContact(world, c, 'club');
      const { id, validationCode } = await readBody(
        c,
        z.object({ id: text, validationCode: text }),
      );
      const { signature, athlete } = account;
      // Also covers the case of no pending signature, and comes before the code is tried.
      if (signature?.id !== id) return refuse(404);
      // A refused code leaves the signature pending, so the same id can be sent again.
      if (world.codes.use('mandateSignature', athlete.email, validationCode) !== 'accepted') {
        refuse(422, { restCode: 'codeInvalid' });
      }
      sign(account, signature.mandate);
      account.signature = undefined;
      return c.body(null, 204);
    });
