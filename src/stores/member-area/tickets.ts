/*
 * Sums the remaining credits of products that were sold with credits, are not marked as expired
 * and whose dates enclose the given moment.
 */
import { DateUtils } from '@/localization/DateUtils';
import type { MemberProduct } from './productApi';

export const isTicketBook = (product: MemberProduct): boolean => Boolean(product.credits?.initial);

function isValidAt({ validFrom, validThrough }: MemberProduct, now: number): boolean {
  // A product that lacks either date counts as valid, even if the other date has passed.
  if (!validFrom || !validThrough) return true;
  return +DateUtils.date(validFrom) <= now && now <= +DateUtils.date(validThrough);
}

/** The tickets that the member can use now, over all ticket books among `products`. */
export const ticketRemaining = (products: MemberProduct[], now = Date.now()): number =>
  products
    .filter((product) => isTicketBook(product) && !product.isExpired && isValidAt(product, now))
    .reduce((sum, { credits }) => sum + (credits?.remaining ?? 0), 0);
