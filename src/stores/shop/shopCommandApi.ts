import { apiPath } from '@/app/http/apiPath';
import { queryDeletion, queryOptionalList, queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';

/** One line of the cart, as the device stores it and as an order sends it. */
export type ShopCartArticle = {
  /** Of the version of the product that the line stands for. */
  id: string;
  ancestor: string;
  name: string;
  /** Of one unit, in cents. */
  price: number;
  number: number;
};

export type ShopCommandState =
  'Ordered' | 'StockTaken' | 'StockChecked' | 'Paying' | 'Paid' | 'Delivered' | 'Canceled';

export type ShopPurchase = {
  id: string;
  name?: string | null;
  pictures?: string[] | null;
  /** Of one unit, in cents. */
  price?: number | null;
  number?: number | null;
};

/** An order. */
export type ShopCommand = {
  id: string;
  state: ShopCommandState;
  purchaseDate?: string | null;
  /** In cents. */
  totalPrice?: number | null;
  /** Empty unless a search has asked for them. */
  shopPurchases: ShopPurchase[];
  /** The page on which the order is paid. */
  adyenPayLinkUrl?: string | null;
  /** Set by the app once the payment page is over. Only `state` says how it went. */
  isPaid?: boolean;
};

export type BillingInformations = { firstName: string; lastName: string; shopperEmail: string };

export type ShopCommandSearch = {
  mainClubId: string;
  shopCommandId?: string;
  state?: ShopCommandState | readonly ShopCommandState[];
  adyenPayLinkId?: string;
  includeShopPurchase?: boolean;
};

const shape = {
  needs: ['id'],
  lists: ['shopPurchases'],
  optionalTexts: ['purchaseDate', 'adyenPayLinkUrl'],
  holds: { shopPurchases: { optionalTexts: ['name'] } },
} as const;

/** A response that is no list means none. */
export const shopCommandSearch = (search: ShopCommandSearch): RequestPair<ShopCommand[]> =>
  queryOptionalList<ShopCommand>(
    apiPath('shopCommand', {
      clubId: search.mainClubId,
      shopCommandId: search.shopCommandId,
      state: search.state && [search.state].flat().join(','),
      adyenPayLinkId: search.adyenPayLinkId,
      includeShopPurchase: search.includeShopPurchase || undefined,
    }),
    shape,
  );

export const shopCommandGet = (shopCommandId: string): RequestPair<ShopCommand> =>
  queryRecord<ShopCommand>(apiPath('shopCommand', shopCommandId), {}, shape);

export const shopCommandDelete = (clubId: string, shopCommandId: string): RequestPair<unknown> =>
  queryDeletion(apiPath('shopCommand', { clubId, shopCommandId }));

export const shopCommandPaymentCreate = (
  clubId: string,
  cart: ShopCartArticle[],
  billingInformations: BillingInformations,
  totalPrice: number,
): RequestPair<ShopCommand> =>
  queryRecord<ShopCommand>(
    'shopPaymentLink',
    { method: 'POST', body: { clubId, cart, billingInformations, totalPrice } },
    shape,
  );
