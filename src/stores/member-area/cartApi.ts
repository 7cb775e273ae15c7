import { queryList, queryRecord, type Texts } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaApi';

const { query } = initQueryManager();

export type CartArticle = {
  id: string;
  name?: string | null;
  description?: string | null;
  /** In cents, sometimes written as a text. */
  price?: number | string | null;
  priceTI?: number | null;
  recurrence?: string | null;
  /** HTML. */
  thumbnailDescription?: string | null;
  thumbnailUrl?: string | null;
  behavior?: OfferBehavior[] | null;
};

/** Amounts are in cents. */
export type CartData = {
  '@id': string;
  articles: CartArticle[];
  discount?: number | null;
  totalTI?: number | null;
  /** The cart is paid by direct debit, and so needs a valid mandate. */
  needSepa?: boolean | null;
};

/** One offer on its way into the cart. Dates are "YYYY-MM-DD". */
export type CartOffer = {
  offerId: string;
  productId: string;
  implementation?: { startDate: string; subscriptionId?: string };
  repaymentSchedule?: { startDate: string } & Partial<Omit<AllowedDebitDay, 'date'>>;
};

const articleTexts = {
  optionalTexts: ['name', 'description', 'recurrence', 'thumbnailDescription', 'thumbnailUrl'],
  holds: { behavior: { optionalTexts: ['behavior', 'behaviorId'] } },
} as const satisfies Texts<CartArticle>;

export const cartResamaniaCreate = (clubId: string): RequestPair<Pick<CartData, '@id'>> =>
  queryRecord<Pick<CartData, '@id'>>(
    memberAreaPath('cart', { clubId }),
    { method: 'POST' },
    { needs: ['@id'], ids: ['@id'] },
  );

export const cartResamaniaGet = (clubId: string, cartId: string): RequestPair<CartData> =>
  queryRecord<CartData>(
    memberAreaPath('cart', cartId, { clubId }),
    {},
    { ids: ['@id'], lists: ['articles'], holds: { articles: articleTexts } },
  );

export const cartResamaniaUpdate = (
  clubId: string,
  cartId: string,
  offer: CartOffer,
): RequestPair<unknown> =>
  query(memberAreaPath('cart', cartId, { clubId }), { method: 'POST', body: offer });

export const specialCodeResamaniaPost = (
  clubId: string,
  code: string,
  saleId: string,
): RequestPair<unknown> =>
  query(memberAreaPath('specialCode', { clubId, code, saleId }), { method: 'POST' });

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
    {
      needs: ['id', 'productId'],
      ids: ['id', 'productId'],
      lists: ['behavior'],
      ...articleTexts,
      optionalTexts: [...articleTexts.optionalTexts, 'type', 'rhythmBilling'],
    },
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
    { needs: ['date'], optionalTexts: ['date'] },
  );
