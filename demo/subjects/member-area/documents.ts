/*
 * Lists the member's invoices and contracts and prints either as a PDF. Contracts are not stored
 * on their own: each is derived from a subscription holding and found by its contract number.
 * Totals are worked out at each request from the invoice lines or the debit days. The routes use
 * `readAccount`, so a member without a contact is not refused.
 */
import { Hono } from 'hono';
import type { ClubEnv } from '../../http/access.ts';
import { refuse } from '../../http/refusal.ts';
import { addDays } from '../../kit/calendar.ts';
import { formatPrice, inLanguage } from '../../kit/language.ts';
import { type PdfLine, pdfResponse } from '../../kit/pdf.ts';
import type { World } from '../../world.ts';
import { membershipTerms } from '../legal/legalTexts.ts';
import {
  type Account,
  debitDaysOf,
  type Holding,
  holdingsOfType,
  type Invoice,
  noonOf,
  sumOf,
} from './account.ts';
import { readAccount } from './accountOf.ts';
import { formatDay } from './catalog.ts';

/**
 * Both languages need the same keys, as the printers read them without knowing which language was
 * picked.
 */
const words = {
  en: {
    invoice: 'Invoice',
    contract: 'Contract',
    total: 'Total, taxes included',
    paid: 'Paid, with thanks.',
    open: 'Not paid yet.',
  },
  fr: {
    invoice: 'Facture',
    contract: 'Contrat',
    total: 'Total TTC',
    paid: 'Réglée, avec nos remerciements.',
    open: 'En attente de règlement.',
  },
};

/**
 * Discounts and credits have negative amounts and are left out, so a cart with a promo code is
 * still called "Classic + Towel service".
 */
export const titleOf = ({ lines }: Invoice): string =>
  lines
    .filter(({ amount }) => amount > 0)
    .map(({ label }) => label)
    .join(' + ');

/**
 * The price of the whole term: 12 debits of 3990 make 47880 for Classic, while a yearly offer has
 * one debit day and counts once. Cancelling moves `endsOn` forward, which drops the later debit
 * days and lowers the total.
 */
const totalOf = (holding: Holding) => debitDaysOf(holding).length * holding.offer.price;

const letterhead = ({ athlete, club }: Account, title: string, day: string): PdfLine[] => [
  { text: club.record.name, size: 22, isBold: true },
  { text: club.record.address ?? '', size: 9 },
  { text: title, size: 15, isBold: true, spaceAbove: 28 },
  { text: `${athlete.firstname} ${athlete.lastname}, ${formatDay(club, day)}` },
  { text: '', spaceAbove: 20 },
];

function printInvoice(account: Account, { reference, day, lines, isPaid }: Invoice) {
  const { club } = account;
  const texts = inLanguage(club, words);
  return pdfResponse([
    ...letterhead(account, `${texts.invoice} ${reference}`, day),
    ...lines.map(({ label, amount }) => ({ text: label, amount: formatPrice(club, amount) })),
    { text: texts.total, amount: formatPrice(club, sumOf(lines)), isBold: true, spaceAbove: 12 },
    { text: isPaid ? texts.paid : texts.open, spaceAbove: 20 },
  ]);
}

/**
 * Expects a subscription, since other holdings have no contract number to print. `endsOn` is the
 * first day that is no longer valid, so the printed period ends one day earlier.
 */
function printContract(account: Account, holding: Holding) {
  const { club } = account;
  const { offer, contractNumber, boughtOn, startsOn, endsOn } = holding;
  const texts = inLanguage(club, words);
  return pdfResponse([
    ...letterhead(account, `${texts.contract} ${contractNumber}`, boughtOn),
    { text: inLanguage(club, offer.name), isBold: true },
    { text: inLanguage(club, offer.description) },
    { text: `${formatDay(club, startsOn)} – ${formatDay(club, addDays(endsOn, -1))}` },
    {
      text: texts.total,
      amount: formatPrice(club, totalOf(holding)),
      isBold: true,
      spaceAbove: 12,
    },
    ...inLanguage(club, membershipTerms).sections.flatMap(([heading, text]) => [
      { text: heading, size: 9, isBold: true, spaceAbove: 12 },
      { text, size: 9 },
    ]),
  ]);
}

export const documents = (world: World) =>
  new Hono<ClubEnv>()
    .get('/invoice', (c) => {
      const { club, invoices } = readAccount(world, c, 'club');
      const records = invoices.map((invoice) => ({
        id: invoice.id,
        createdAt: noonOf(club, invoice.day),
        title: titleOf(invoice),
        reference: invoice.reference,
        type: invoice.type,
        totalTI: sumOf(invoice.lines),
        paymentsStatus: invoice.isPaid ? 'paid' : 'unpaid',
      }));
      // Newest first, whereas the account keeps the oldest first. `reverse` works in place, which
      // is harmless here because `map` has made a new array.
      return c.json(records.reverse());
    })
    .get('/invoicePdf', (c) => {
      const account = readAccount(world, c, 'club');
      // Searches this account only, so another member's invoice gives a 404 just like an unknown
      // id.
      const invoice = account.invoices.find(({ id }) => id === c.req.query('invoiceId'));
      return printInvoice(account, invoice ?? refuse(404));
    })
    .get('/contract', (c) => {
      const account = readAccount(world, c, 'club');
      const records = holdingsOfType(account, 'subscription').map((holding) => ({
        id: `/contracts/${holding.contractNumber}`,
        documentId: holding.contractNumber,
        createdAt: noonOf(account.club, holding.boughtOn),
        totalTI: totalOf(holding),
      }));
      return c.json(records.reverse());
    })
    .get('/documentPrint', (c) => {
      const account = readAccount(world, c, 'club');
      // The restriction to subscriptions matters when the query has no `documentId`: an option has
      // no contract number either, and the two undefined values would match.
      const holding = holdingsOfType(account, 'subscription').find(
        ({ contractNumber }) => contractNumber === c.req.query('documentId'),
      );
      return printContract(account, holding ?? refuse(404));
    });
