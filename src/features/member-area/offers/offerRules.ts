/*
 * Works out from an offer's behaviors and repayment schedule how it is paid, which choices the
 * member has to make, and what its cart line contains. The functions keep no state, and those that
 * depend on the time take it as a parameter. The small predicates are shared, so a change to how a
 * kind is recognised affects both the questions asked and the line built by prepareProductForCart.
 */
import { DateUtils } from '@/localization/DateUtils';
import type { CartOffer } from '@/stores/member-area/cartApi';
import type {
  AllowedDebitDay,
  OfferBehavior,
  ShopProductResamania,
} from '@/stores/member-area/offerApi';
import type { MemberProduct } from '@/stores/member-area/productApi';
import { isTicketBook } from '@/stores/member-area/tickets';
import { timeOf } from '../common/dates';

const maximumDayDelay = 31;

/**
 * Looks at the first behavior alone and matches by substring, so "subscription" also matches
 * "subscription_option". The longer name has to be tested to tell an option apart. An offer
 * without behaviors has no kind.
 */
const hasKind = ({ behavior }: ShopProductResamania, kind: string) =>
  behavior[0]?.behavior?.includes(`behaviors/${kind}`) ?? false;

/** An option is a kind of subscription. */
const isSubscription = (offer: ShopProductResamania) => hasKind(offer, 'subscription');

/**
 * Not the opposite of isPaidAtOnce: a schedule object with 0 occurrences, or no schedule,
 * satisfies neither.
 */
export const isPaidByDebit = ({ repaymentSchedule: schedule }: ShopProductResamania): boolean =>
  Array.isArray(schedule) ? schedule.length > 0 : Boolean(schedule?.occurrences);

export const isPaidAtOnce = ({ repaymentSchedule: schedule }: ShopProductResamania): boolean =>
  Array.isArray(schedule) && schedule.length === 0;

export const needsStartDate = (offer: ShopProductResamania): boolean =>
  isSubscription(offer) || hasKind(offer, 'counter_line');

export const needsDebitDay = (offer: ShopProductResamania): boolean =>
  isSubscription(offer) && isPaidByDebit(offer);

/** Today and the 30 days after it in the member's own calendar, as "YYYY-MM-DD". */
export const listStartDates = (now: number): string[] =>
  Array.from({ length: maximumDayDelay }, (_, days) =>
    DateUtils.date(now).add(days, 'day').format('YYYY-MM-DD'),
  );

type Choices = { startDate?: string; debit?: AllowedDebitDay; subscriptionId?: string };

export function prepareProductForCart(
  offer: ShopProductResamania,
  { startDate, debit, subscriptionId }: Choices,
): CartOffer {
  const line: CartOffer = { offerId: offer.id, productId: offer.productId };
  // Without a chosen date, or for an offer that needs none, the line carries just the two ids,
  // even if a debit day was passed.
  if (!startDate || !needsStartDate(offer)) return line;
  const isOption = hasKind(offer, 'subscription_option');
  line.implementation = { startDate, subscriptionId: isOption ? subscriptionId : undefined };
  // Subscriptions and options get a schedule that starts on the same date as the implementation. A
  // pass of kind "counter_line" has a start date but no schedule.
  if (isSubscription(offer)) {
    const specificDay = debit?.specificDay ?? undefined;
    line.repaymentSchedule = { startDate, debitDay: debit?.debitDay, specificDay };
  }
  return line;
}

/** The subscription that an option joins when the member has named none. */
export const findOptionHolder = (products: MemberProduct[], clubId: string, now: number) =>
  products.find(
    (product) =>
      product.club?.id === clubId &&
      !isTicketBook(product) &&
      !product.isExpired &&
      !(timeOf(product.expireAt) < now),
  );

/**
 * Unlike hasKind, this searches all entries and skips empty ones, as well as subscription entries
 * without a date, so a later entry can supply it.
 */
export const findStartDate = (behaviors?: OfferBehavior[] | null): string | undefined =>
  behaviors?.find(
    (entry) =>
      entry?.behaviorId?.includes('behaviors/subscription') && entry.implementation?.startDate,
  )?.implementation?.startDate ?? undefined;

/** A description without empty lines and stray blanks. */
export const tidyLines = (text?: string | null): string =>
  (text ?? '')
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean)
    .join('\n');
