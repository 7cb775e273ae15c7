/*
 * Joins the member area's groups of routes into one API and adds the routes for contact details
 * and unpaid invoices, as well as the payment pages. An unpaid invoice is listed by one route,
 * chosen by its id in another and passed on as an order to startPayment. The order keeps
 * references to the account's own invoices, so settling it later changes what the listing routes
 * return.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import type { ClubEnv } from '../../http/access.ts';
import { readBody, text } from '../../http/input.ts';
import { refuse } from '../../http/refusal.ts';
import type { Subject } from '../../subject.ts';
import type { World } from '../../world.ts';
import { bookingRightsOf } from '../planning/rights.ts';
import { type Account, type Invoice, noonOf, sumOf } from './account.ts';
import { readAccount, requireContact } from './accountOf.ts';
import { carts } from './cart.ts';
import { hasManagementService } from './catalog.ts';
import { documents, titleOf } from './documents.ts';
import { mandates } from './mandates.ts';
import { offersOnSale } from './offers.ts';
import { cardPayment, paymentPage, returnPage, startPayment } from './payments.ts';
import { ownProduct, products } from './products.ts';

/**
 * All groups are mounted at the same root, so no two may claim the same method and path. contact
 * and dues are declared further down, which works because they are read only when this function is
 * called.
 */
const apiMemberArea = (world: World) =>
  [carts, contact, documents, dues, mandates, offersOnSale, products].reduce(
    (api, resources) => api.route('/', resources(world)),
    new Hono<ClubEnv>(),
  );

/**
 * Mobile and postal code are only checked as text here; the handler tests their form, so that each
 * can be refused with an error of its own.
 */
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

const contact = (world: World) =>
  new Hono<ClubEnv>()
    .get('/contact', (c) => c.json({ email: requireContact(world, c, 'clubId').athlete.email }))
    .post('/contact', async (c) => {
      // requireContact would not fit here, as this request is what creates the contact.
      const account = readAccount(world, c, 'clubId');
      const { mobile, address } = await readBody(c, newContact);
      if (!hasManagementService(account.club)) refuse(422, { error: 'paramsValidation' });
      if (account.hasContact) refuse(422, { error: 'paramsValidationEmail' });
      // A plus sign and 8 to 15 digits, without spaces: a number that starts with 0 is refused.
      if (!/^\+\d{8,15}$/.test(mobile)) refuse(422, { error: 'paramsValidationPhone' });
      if (!/\d/.test(address.postalCode)) refuse(422, { error: 'paramsValidationAddress' });
      // Only the fact that there is a contact is kept; the details themselves are not stored.
      account.hasContact = true;
      return c.body(null, 204);
    });

const paymentRequest = z.object({
  invoiceIds: z.array(text).max(100),
  incidentIds: z.array(text).max(100),
});

const unpaidOf = ({ invoices }: Account) => invoices.filter(({ isPaid }) => !isPaid);

/**
 * An invoice with an incident is shown by its amount and incident id, any other by its title and
 * total. A payment has to name it by the same kind of id.
 */
function toEntry({ club }: Account, invoice: Invoice) {
  const { id, day, lines, incidentId } = invoice;
  const common = { '@id': `/invoices/${id}`, id, createdAt: noonOf(club, day) };
  return incidentId
    ? { ...common, amount: sumOf(lines), incidentIds: [incidentId] }
    : { ...common, name: titleOf(invoice), totalTI: sumOf(lines) };
}

const dues = (world: World) =>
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
      // An invoice with an incident is found through incidentIds only, even if its own id is among
      // invoiceIds.
      const chosen = unpaidOf(account).filter(({ id, incidentId }) =>
        incidentId ? incidentIds.includes(incidentId) : invoiceIds.includes(id),
      );
      // Comparing the counts catches ids that are unknown, already paid or repeated. One invoice
      // named twice gives 1 chosen against 2 requested, so nothing is paid rather than a part.
      if (chosen.length === 0 || chosen.length !== invoiceIds.length + incidentIds.length) {
        refuse(409, { restCode: 'nothingToPay' });
      }
      const response = startPayment(account, {
        lines: chosen.map((each) => ({ label: titleOf(each), amount: sumOf(each.lines) })),
        // Asked again when the payment is made. If two links share an invoice, paying one closes
        // the other entirely.
        isOpen: () => chosen.every(({ isPaid }) => !isPaid),
        settle() {
          for (const invoice of chosen) invoice.isPaid = true;
          // Other invoices may still be open, so the debt is worked out anew from the whole
          // account.
          const rights = bookingRightsOf(world, account.athlete, account.club);
          rights.hasDebt = unpaidOf(account).length > 0;
        },
      });
      return c.json(response);
    });

/**
 * The keys are the paths under which the routes are served. 'failed' has to keep its name, because
 * the payment page redirects there.
 */
export const memberAreaSubject: Subject = {
  api: { apiMemberArea, product: ownProduct },
  pages: {
    'demo/cardPayment': cardPayment,
    pay: paymentPage,
    success: returnPage('Payment accepted'),
    failed: returnPage('Payment declined'),
  },
};
