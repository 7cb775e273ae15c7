import { DateUtils } from '@/localization/DateUtils';
import type {
  AllowedDebitDay,
  CartOffer,
  OfferBehavior,
  ShopProductResamania,
} from '@/stores/member-area/cartApi';
import { isTicketBook, type MemberProduct } from '@/stores/member-area/subscriptionApi';
import { timeOf } from '../common/dates';
import type { OfferListParams } from '../memberAreaRoutes';

const maximumDayDelay = 31;

const hasKind = ({ behavior }: ShopProductResamania, kind: string) =>
  behavior[0]?.behavior?.includes(`behaviors/${kind}`) ?? false;

/** An option is a kind of subscription. */
const isSubscription = (offer: ShopProductResamania) => hasKind(offer, 'subscription');

const isPaidByDebit = ({ repaymentSchedule: schedule }: ShopProductResamania): boolean =>
  Array.isArray(schedule) ? schedule.length > 0 : Boolean(schedule?.occurrences);

const isPaidAtOnce = ({ repaymentSchedule: schedule }: ShopProductResamania): boolean =>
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
  if (!startDate || !needsStartDate(offer)) return line;
  const isOption = hasKind(offer, 'subscription_option');
  line.implementation = { startDate, subscriptionId: isOption ? subscriptionId : undefined };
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

export type SubscriptionType = 'monthly' | 'fully';

/** An offer, or the header of the subscriptions or of the passes. */
export type OfferRow = ShopProductResamania | 'subscription' | 'counter';

/** A link reaches the list through the gate, and must not choose what a purchase replaces or joins. */
export const trustParams = (params: OfferListParams = {}): OfferListParams =>
  params.nextRoute ? { type: params.type, productId: params.productId } : params;

export function filterOffers(
  offers: ShopProductResamania[],
  { type, upsellPossible }: OfferListParams,
): ShopProductResamania[] {
  const upgrades = upsellPossible?.map(({ toId }) => toId?.value);
  return offers.filter(
    (offer) => (!type || offer.type === type) && (!upgrades || upgrades.includes(offer.productId)),
  );
}

/** Subscriptions of one tab, passes, options and products. The tabs stay when one of them is empty. */
export function listOfferRows(offers: ShopProductResamania[], tab: SubscriptionType): OfferRow[] {
  const ofType = (type: ShopProductResamania['type']) =>
    offers.filter((offer) => offer.type === type);
  const [subscriptions, passes] = [ofType('subscription'), ofType('counter')];
  return [
    ...(subscriptions.length > 0 ? (['subscription'] as const) : []),
    ...subscriptions.filter(tab === 'monthly' ? isPaidByDebit : isPaidAtOnce),
    ...(passes.length > 0 ? (['counter'] as const) : []),
    ...passes,
    ...ofType('subscription_option'),
    ...ofType('regular'),
  ];
}
