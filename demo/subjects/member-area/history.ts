/*
 * Gives an account a past: holdings first, then the bank mandates, then the invoices. The later
 * steps read start days, purchase days and offers back from the holdings, so the holdings have to
 * exist before anything is billed. Invoices are collected as plain drafts, corrected where one is
 * unpaid, sorted by day and only then handed to addInvoice. A club without a management service
 * gets a single ticket book and stops there.
 */
import { addDays, today } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import {
  type Account,
  addHolding,
  addInvoice,
  addMonths,
  debitDaysOf,
  type Invoice,
  lineOf,
  noonOf,
} from './account.ts';
import { hasManagementService, offerByKey, registrationFee } from './catalog.ts';

/**
 * The two periods meet without a gap: the first mandate ends at the very moment from which the
 * second is valid. The second gets no validTo, the mark by which a later signature finds the
 * mandate it has to end.
 */
function addMandates({ athlete, club, mandates }: Account, first: string, second: string): void {
  const holder = `${athlete.firstname} ${athlete.lastname}`;
  const [since, changed] = [noonOf(club, first), noonOf(club, second)];
  const banks = inLanguage(club, {
    en: [
      { iban: 'GB29DEMO60161331926819', bic: 'DEMOGB2L', bank: 'Quayside Building Society' },
      { iban: 'GB82DEMO12345698765432', bic: 'DEMOGB3B', bank: 'Severn Savings' },
    ],
    fr: [
      { iban: 'FR7699999000011234567890189', bic: 'DEMOFRPP', bank: 'Caisse des Canuts' },
      { iban: 'FR7699999000029876543210142', bic: 'DEMOFR2L', bank: 'Banque des Deux Rives' },
    ],
  });
  const id = (number: number) => `/mandates/${idOf('mandate', athlete.id, club.record.id, number)}`;
  const ended = { validTo: changed, validThrough: changed };
  mandates.push(
    { id: id(1), holder, ...banks[0], validFrom: since, signedAt: since, ...ended },
    { id: id(2), holder, ...banks[1], validFrom: changed, signedAt: changed },
  );
}

/** Twenty months of membership, of which the last debit has bounced and one sale is still open. */
export function addHistory(account: Account): void {
  const { world, athlete, club } = account;
  const now = today(world, club);
  // Counts from the first of the present month, so that no target month can lack the day. On
  // 2030-05-17 the slice keeps '2030-05-', and seven months back gives 2029-10-01.
  const monthsAgo = (count: number) => addMonths(`${now.slice(0, 8)}01`, -count);
  const hold = (key: string, startsOn: string, subscriptionId?: string) =>
    addHolding(account, { offer: offerByKey(key), startsOn, subscriptionId }, startsOn);

  if (!hasManagementService(club)) {
    hold('ten-tickets', addDays(now, -75));
    return;
  }

  const offPeak = hold('off-peak', monthsAgo(19));
  const firstBook = hold('five-tickets', addDays(now, -330));
  const classic = hold('classic', monthsAgo(7));
  // The towel option hangs on the subscription through classic.id, so classic has to be held
  // first.
  const towel = hold('towel', monthsAgo(7), classic.id);
  const secondBook = hold('ten-tickets', addDays(now, -75));
  addMandates(account, offPeak.startsOn, classic.startsOn);

  const fee = inLanguage(club, { en: 'Registration fee', fr: 'Frais d’inscription' });
  const paid = (type: Invoice['type'], day: string, ...lines: Invoice['lines']) => ({
    type,
    day,
    lines,
    isPaid: true,
  });
  // The debits of classic have to stay last in this list, because the bounced debit is picked by
  // its position. Days are ISO text, so comparing them as strings compares dates, and debits after
  // today are left out.
  const invoices: Omit<Invoice, 'id' | 'reference'>[] = [
    paid('Sale', offPeak.startsOn, { label: fee, amount: registrationFee }),
    ...[firstBook, secondBook].map((book) => paid('Sale', book.boughtOn, lineOf(club, book.offer))),
    { ...paid('Sale', addDays(now, -9), lineOf(club, offerByKey('body-scan'))), isPaid: false },
    ...debitDaysOf(offPeak).map((day) => paid('Mandate', day, lineOf(club, offPeak.offer))),
    ...debitDaysOf(classic)
      .filter((day) => day <= now)
      .map((day) => paid('Mandate', day, lineOf(club, classic.offer), lineOf(club, towel.offer))),
  ];
  const incidentId = idOf('incident', athlete.id, club.record.id);
  // Must run before the sort. Once sorted, the last entry could be the open sale of nine days ago
  // instead of the latest debit.
  Object.assign(invoices[invoices.length - 1], { isPaid: false, incidentId });
  invoices.sort((a, b) => a.day.localeCompare(b.day));
  for (const invoice of invoices) addInvoice(account, invoice);
}
