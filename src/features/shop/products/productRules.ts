import type { ShopProduct } from '@/stores/shop/shopProductApi';

export type Stock = Pick<ShopProduct, 'quantity' | 'quantityThreshold'>;

const stockCorrect = { text: 'stockCorrect', color: '#5ac13d' } as const;

/** By the share of a full stock that is left. */
const stockRules = [
  { upTo: 0, text: 'stock00', color: '#c62424' },
  { upTo: 0.1, text: 'stock10', color: '#d46c20' },
  { upTo: 0.25, text: 'stock25', color: '#aac13d' },
] as const;

const isTracked = ({ quantityThreshold }: Stock) => (quantityThreshold ?? 0) > 0;

export function describeStock(stock: Stock) {
  if (!isTracked(stock)) return stockCorrect;
  const share = (stock.quantity ?? Number.NaN) / Number(stock.quantityThreshold);
  return stockRules.find(({ upTo }) => share <= upTo) ?? stockCorrect;
}

/** Whether the club is known to have fewer than `number` units. */
export const lacksUnits = (stock: Stock, number: number): boolean =>
  isTracked(stock) && number > (stock.quantity ?? Number.POSITIVE_INFINITY);

const numberOfShopProduct = 4;

/** The first pinned products, or the first of all when the club has pinned none. */
export function getPinnedShopProduct(products: ShopProduct[]): ShopProduct[] {
  const pinned = products.filter(({ pinnedDate }) => pinnedDate);
  return (pinned.length > 0 ? pinned : products).slice(0, numberOfShopProduct);
}
