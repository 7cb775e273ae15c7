/*
 * Shows what the member still owes and starts the payment of chosen invoices. The routes share
 * `unpaidOf`, so the sum, the list and the payment agree on what is open. Settling marks the
 * account's own invoice objects as paid and then updates the booking rights.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import type { World } from '../../world.ts';
import { bookingRightsOf } from '../planning/rights.ts';
import { type Account, type Invoice, noonOf, sumOf } from './account.ts';
import { readAccount, requireContact } from './accountOf.ts';
import { titleOf } from './documents.ts';
import { startPayment } from './payments.ts';

const paymentRequest = z.object({
  invoiceIds: z.array(text).max(100),
  incidentIds: z.array(text).max(100),
});

const unpaidOf = ({ invoices }: Account) => invoices.filter(({ isPaid }) => !isPaid);

function toEntry({ club }: Account, invoice: Invoice) {
  const { id, day, lines, incidentId } = invoice;
  const common = { '@id': `/invoices/${id}`, id, createdAt: noonOf(club, day) };
  // A debit that the bank sent back is listed by its incident, and `/paymentLink` expects it under
  // `incidentIds`, not `invoiceIds`.
  return incidentId
    ? { ...common, amount: sumOf(lines), incidentIds: [incidentId] }
    : { ...common, name: titleOf(invoice), totalTI: sumOf(lines) };
}

export const dues = (world: World) =>
  new Hono<ClubEnv>()
    .get('/financialSituation', (c) => {
      const unpaid = unpaidOf(readAccount(world, c, 'club'));
      return c.json({ late: sumOf(unpaid.flatMap(({ lines }) => lines)) });
    })
    .get('/financial', (c) => {
      const account = readAccount(world, c, 'club');
      return c.json(unpaidOf(account).map((invoice) => toEntry(account, invoice)));
    })
    .post('/paymentLink', async (c) => {
      const account = requireContact(world, c, 'club');
      const { invoiceIds, incidentIds } = await readBody(c, paymentRequest);
      const chosen = unpaidOf(account).filter(({ id, incidentId }) =>
        incidentId ? incidentIds.includes(incidentId) : invoiceIds.includes(id),
      );
      // Every requested id must match one unpaid invoice. If one of two is already paid, 1 differs
      // from 2 and nothing is charged; an id sent twice fails the same way.
      if (chosen.length === 0 || chosen.length !== invoiceIds.length + incidentIds.length) {
        refuse(409, { restCode: 'nothingToPay' });
      }
      const response = startPayment(account, {
        lines: chosen.map((each) => ({ label: titleOf(each), amount: sumOf(each.lines) })),
        // `chosen` holds the invoices themselves, not copies, so a payment made through another
        // link closes this one.
        isOpen: () => chosen.every(({ isPaid }) => !isPaid),
        settle() {
          for (const invoice of chosen) invoice.isPaid = true;
          const rights = bookingRightsOf(world, account.athlete, account.club);
          // Counted after the loop above, so the debt stays as long as any other invoice is
          // unpaid.
          rights.hasDebt = unpaidOf(account).length > 0;
        },
      });
      return c.json(response);
    });
