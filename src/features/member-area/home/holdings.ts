import {
  isTicketBook,
  type MemberProduct,
  type SubscriptionResamania,
} from '@/stores/member-area/subscriptionApi';
import { timeOf } from '../common/dates';

/** Of the club's running subscriptions one without an end, else the one that was bought first. */
export function findCurrentSubscription(
  subscriptions: SubscriptionResamania[],
  clubId: string,
  now: number,
): SubscriptionResamania | undefined {
  return subscriptions
    .filter(({ club, expireAt }) => club?.id === clubId && (!expireAt || timeOf(expireAt) > now))
    .sort(
      (a, b) =>
        Number(Boolean(a.expireAt)) - Number(Boolean(b.expireAt)) ||
        timeOf(a.purchasedAt) - timeOf(b.purchasedAt) ||
        0,
    )[0];
}

/** Unlike `ticketRemaining` it counts one club only, and books that are not valid yet as well. */
export const countClubTickets = (products: MemberProduct[], clubId: string): number =>
  products
    .filter((product) => isTicketBook(product) && product.club?.id === clubId && !product.isExpired)
    .reduce((sum, { credits }) => sum + (credits?.remaining ?? 0), 0);

/** Which date tells the state of a subscription, and the key of the text in front of it. */
export function getDateLine(subscription: SubscriptionResamania, now: number) {
  const { terminatedAt, expireAt, purchasedAt } = subscription;
  if (terminatedAt) {
    const key = timeOf(terminatedAt) > now ? 'terminatedUntil' : 'terminatedSince';
    return { key, date: terminatedAt } as const;
  }
  if (expireAt && timeOf(expireAt) <= now) return { key: 'expired', date: expireAt } as const;
  return { key: 'subscribeSince', date: purchasedAt } as const;
}
