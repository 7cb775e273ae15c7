import type { ShopProduct } from '@/stores/shop/shopProductApi';

const numberOfShopProduct = 4;

/** The first pinned products, or the first of all when the club has pinned none. */
export function getPinnedShopProduct(products: ShopProduct[]): ShopProduct[] {
  const pinned = products.filter(({ pinnedDate }) => pinnedDate);
  return (pinned.length > 0 ? pinned : products).slice(0, numberOfShopProduct);
}
