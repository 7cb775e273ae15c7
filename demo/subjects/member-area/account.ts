import type { Club } from '../../data/clubs.ts';
import { addDays, momentAt, today, toIso } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { inLanguage } from '../../kit/language.ts';
import type { Athlete, World } from '../../world.ts';
import type { Offer } from './catalog.ts';

// Days are "YYYY-MM-DD" in the club's calendar, amounts are cents.

/** Something that the member has bought. */
export type Holding = {
  id: string;
  offer: Offer;
  boughtOn: string;
  startsOn: string;
  /** The first day on which it is no longer valid. */
  endsOn: string;
  debitDay?: number;
  isCancelled?: boolean;
  /** For an option: the subscription that it belongs to. */
  subscriptionId?: string;
  /** Subscriptions have a contract. */
  contractNumber?: string;
};

export type InvoiceLine = { label: string; amount: number };

export type Invoice = {
  id: string;
  reference: string;
  day: string;
  type: 'Sale' | 'Mandate';
  lines: InvoiceLine[];
  isPaid: boolean;
  /** Set when the bank has sent the debit back. */
  incidentId?: string;
};

export type Mandate = {
  id: string;
  holder: string;
  iban: string;
  bic: string;
  bank?: string;
  validFrom?: string;
  signedAt?: string;
  validTo?: string;
  validThrough?: string;
};

export type CartLine = Pick<Holding, 'offer' | 'startsOn' | 'debitDay' | 'subscriptionId'>;

export type Cart = { id: string; lines: CartLine[]; promoCode?: string };

/** What the club's management service knows of one member. */
export type Account = {
  world: World;
  athlete: Athlete;
  club: Club;
  hasContact: boolean;
  /** Oldest first, as are the invoices. */
  holdings: Holding[];
  invoices: Invoice[];
  mandates: Mandate[];
  /** The carts that are not paid yet. */
  carts: Map<string, Cart>;
  /** The mandate whose signature was asked for last. */
  signature?: { id: string; mandate: Mandate };
};

export function addMonths(day: string, count: number): string {
  const [year = 0, month = 0, date = 0] = day.split('-').map(Number);
  const lastDate = new Date(Date.UTC(year, month + count, 0)).getUTCDate();
  return toIso(Date.UTC(year, month - 1 + count, Math.min(date, lastDate))).slice(0, 10);
}

export const noonOf = (club: Club, day: string): string => toIso(momentAt(club, day, '12:00'));

export const sumOf = (lines: InvoiceLine[]): number =>
  lines.reduce((sum, { amount }) => sum + amount, 0);

export const isOver = ({ world, club }: Account, { endsOn }: Holding): boolean =>
  endsOn <= today(world, club);

export const holdingsOfType = ({ holdings }: Account, type: Offer['type']): Holding[] =>
  holdings.filter(({ offer }) => offer.type === type);

export const optionsOf = ({ holdings }: Account, { id }: Holding): Holding[] =>
  holdings.filter(({ subscriptionId }) => subscriptionId === id);

export const findRunningSubscription = (account: Account, id = ''): Holding | undefined =>
  holdingsOfType(account, 'subscription').find((held) => held.id === id && !isOver(account, held));

/** The days on which it is charged: its first day, then its debit day in each further period. */
export function debitDaysOf({ offer, startsOn, endsOn, debitDay }: Holding): string[] {
  if (!offer.rhythm) return [startsOn];
  const anchor = debitDay ? startsOn.slice(0, 8) + String(debitDay).padStart(2, '0') : startsOn;
  const later = Array.from({ length: (offer.months ?? 1) - 1 }, (_, index) =>
    offer.rhythm === 'week4' ? addDays(startsOn, 28 * (index + 1)) : addMonths(anchor, index + 1),
  );
  return [startsOn, ...later].filter((day) => day < endsOn);
}

export function addHolding(account: Account, line: CartLine, boughtOn: string): Holding {
  const { athlete, club, holdings } = account;
  const number = holdings.length + 1;
  const isSubscription = line.offer.type === 'subscription';
  const holding = {
    ...line,
    id: idOf('holding', athlete.id, club.record.id, number),
    boughtOn,
    endsOn: addMonths(line.startsOn, line.offer.months ?? 1),
    contractNumber: isSubscription ? `C-${boughtOn.slice(0, 4)}-${1040 + number}` : undefined,
  };
  holdings.push(holding);
  return holding;
}

export function addInvoice(account: Account, invoice: Omit<Invoice, 'id' | 'reference'>): void {
  const { athlete, club, invoices } = account;
  const number = invoices.length + 1;
  invoices.push({
    ...invoice,
    id: idOf('invoice', athlete.id, club.record.id, number),
    reference: `F-${invoice.day.slice(0, 4)}-${2300 + number}`,
  });
}

export const lineOf = (club: Club, offer: Offer): InvoiceLine => ({
  label: inLanguage(club, offer.name),
  amount: offer.price,
});
