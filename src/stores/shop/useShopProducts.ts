import type { Load } from '@/app/loading/useLoad';
import { type Category, groupByCategory } from '@/stores/category/categories';
import { useSlotValue } from '@/stores/slot/useSlotValue';
import { useStoreShop } from './StoreShopProvider';
import type { ShopProduct } from './shopProductApi';

/** The products of the main club, pinned ones first, then by name. */
export function useShopProducts(): Load<ShopProduct[]> {
  return useSlotValue(useStoreShop().slot);
}

export function useShopCategories(): Category<ShopProduct>[] | undefined {
  const products = useShopProducts().value;
  return products && groupByCategory(products);
}
