import { queryRecord } from '@/app/http/checkedQueries';
import { initQueryManager, type RequestPair } from '@/app/http/QueryManager';
import { memberAreaPath } from './memberAreaPath';
import type { AllowedDebitDay, OfferBehavior } from './offerApi';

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

const { query } = initQueryManager();

export const cartResamaniaCreate = (clubId: string): RequestPair<Pick<CartData, '@id'>> =>
  queryRecord<Pick<CartData, '@id'>>(
    memberAreaPath('cart', { clubId }),
    { method: 'POST' },
    { needs: ['@id'] },
  );

export const cartResamaniaGet = (clubId: string, cartId: string): RequestPair<CartData> =>
  queryRecord<CartData>(memberAreaPath('cart', cartId, { clubId }), {}, { lists: ['articles'] });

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
