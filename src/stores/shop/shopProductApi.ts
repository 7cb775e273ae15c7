import { apiPath } from '@/app/http/apiPath';
import { queryList, queryRecord } from '@/app/http/checkedQueries';
import type { RequestPair } from '@/app/http/QueryManager';
import { byName } from '@/localization/textFunctions';
import { pinnedFirst } from '@/stores/categories';

export type ShopProduct = {
  /** Changes with each edit by the club. */
  id: string;
  /** Stays the same across those edits. */
  ancestor: string;
  name?: string | null;
  category?: string | null;
  /** In cents. */
  price?: number | null;
  description?: string | null;
  /** The first is the thumbnail. */
  pictures: string[];
  /** Units in stock. */
  quantity?: number | null;
  /** The stock that counts as full. It is tracked only when this is above 0. */
  quantityThreshold?: number | null;
  pinnedDate?: string | null;
};

const shape = {
  needs: ['id', 'ancestor'],
  ids: ['id', 'ancestor'],
  lists: ['pictures'],
  optionalTexts: ['name', 'category', 'description', 'pinnedDate'],
} as const;

export const shopProductSearchByClub = (clubId: string): RequestPair<ShopProduct[]> =>
  queryList<ShopProduct>(apiPath('shopProduct', { clubId }), {}, shape);

export const shopProductGet = (shopProductId: string): RequestPair<ShopProduct> =>
  queryRecord<ShopProduct>(apiPath('shopProduct', shopProductId), {}, shape);

/** Pinned products first, then by name. */
export const orderProducts = (products: ShopProduct[]): ShopProduct[] =>
  pinnedFirst(products, byName);
