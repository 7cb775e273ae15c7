import { byName } from '@/localization/textFunctions';
import { pinnedFirst } from '@/stores/category/pinnedFirst';
import type { ShopProduct } from './shopProductApi';

/** Pinned products first, then by name. */
export const orderProducts = (products: ShopProduct[]): ShopProduct[] =>
  pinnedFirst(products, byName);
