import { queryList } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';

/** A "counter" is a ticket book. */
type OfferType = 'subscription' | 'counter' | 'subscription_option' | 'regular';

export type OfferBehavior = {
  /** Contains "behaviors/counter_line", "behaviors/subscription" or "behaviors/subscription_option". */
  behavior?: string | null;
  behaviorId?: string | null;
  implementation?: { startDate?: string | null } | null;
};

type DebitSchedule = {
  occurrences?: number | null;
  debitDay?: number | string | null;
  debitWeekDay?: number | string | null;
};

/** Something that the club sells to the member. */
export type ShopProductResamania = {
  id: string;
  productId: string;
  type?: OfferType | null;
  name?: string | null;
  /** In cents. */
  price?: number | null;
  recurrence?: string | null;
  description?: string | null;
  /** HTML. */
  thumbnailDescription?: string | null;
  thumbnailUrl?: string | null;
  /** The first entry is the offer's kind. */
  behavior: OfferBehavior[];
  /** An empty list for an offer that is paid at once. */
  repaymentSchedule?: unknown[] | DebitSchedule | null;
  /** "week4" is a weekly debit. */
  rhythmBilling?: string | null;
  isProrated?: boolean | null;
};

export type AllowedDebitDay = {
  date: string;
  debitDay: number | string;
  specificDay?: number | string | null;
};

export const shopProductResamaniaSearchByClub = (
  clubId: string,
): RequestPair<ShopProductResamania[]> =>
  queryList<ShopProductResamania>(
    memberAreaPath('productAvailable', { clubId }),
    {},
    { needs: ['id', 'productId'], lists: ['behavior'] },
  );

/** `startDate` is a calendar day, "YYYY-MM-DD", and is sent as it is. */
export const allowedDebitDaysByClub = (
  clubId: string,
  startDate: string,
  isWeeklyDebit = false,
  isProrated = false,
): RequestPair<AllowedDebitDay[]> =>
  queryList<AllowedDebitDay>(
    memberAreaPath('allowedDebitDayGet', { clubId, startDate, isProrated, isWeeklyDebit }),
    {},
    { needs: ['date'] },
  );
