import { fillPluralRules } from '@/localization/formats';
import type { Translations } from '@/localization/loadTranslations';
import {
  isTicketBook,
  type MemberProduct,
  type MemberProductDetail,
} from '@/stores/member-area/subscriptionApi';
import { describeExpiry, formatDay, timeOf } from '../common/dates';

type Texts = Translations['ProductDetailScreen'];

const rhythms = ['monthly', 'annual', 'quarterly', 'weekly', 'month'] as const;

/** The date of its end counts for more than the server's flag. */
export const withExpiry = (product: MemberProduct, now: number): MemberProduct =>
  typeof product.expireAt === 'string'
    ? { ...product, isExpired: now > timeOf(product.expireAt) }
    : product;

/** From when to when. One that renews itself has no end to show. */
export function describePeriod({ purchasedAt, expireAt, autoRenewal, isExpired }: MemberProduct) {
  const end = autoRenewal && !isExpired ? '' : formatDay(expireAt);
  return [formatDay(purchasedAt), end].filter(Boolean).join(' - ');
}

export const describeCredits = (product: MemberProduct): string =>
  isTicketBook(product) ? `${product.credits?.remaining ?? 0}/${product.credits?.initial}` : '';

/** The options, then the description and the credits. */
export function describeProduct(product: MemberProduct, texts: Texts, now: number): string {
  const options = product.options.map(({ name, validFrom, engagedThrough }) => {
    const [start, expiry] = [formatDay(validFrom), describeExpiry(engagedThrough, texts, now)];
    return `${name ?? ''}\n${start && expiry && `${texts.startedFrom}${start}\n${expiry}\n\n`}`;
  });
  const credits = describeCredits(product);
  const rest = [product.description, credits && texts.creditMessage + credits].filter(Boolean);
  return (options.join('') + rest.join('\n')).trim();
}

/** The terms as captions and values, but for the fee, which is a price. */
export function listTerms(terms: Partial<MemberProductDetail>, texts: Texts): [string, string][] {
  const { startDate, rhythmBilling, engagementRemaining } = terms;
  const rows: [string, string][] = [];
  if (startDate) rows.push([texts.startDate, formatDay(startDate, 'L')]);
  if (rhythmBilling) {
    const rhythm = rhythms.find((key) => key === rhythmBilling);
    rows.push([texts.rhythmBilling, rhythm ? texts[rhythm] : '']);
  }
  const months = Number(engagementRemaining);
  if (!Number.isNaN(months)) {
    const left = fillPluralRules(texts.engagementRemaining, months);
    rows.push([texts.engagementPeriod, months > 0 ? left : texts.engagementExpired]);
  }
  return rows;
}
