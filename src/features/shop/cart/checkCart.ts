import type { ShopCartArticle } from '@/stores/shop/shopCommandApi';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { lacksUnits } from '../products/stock';

/** A line of the cart, with what the club's products say about it. */
export type DisplayLine = ShopCartArticle & {
  pictures: string[];
  /** Units in stock. */
  quantity?: number | null;
  isDeleted?: boolean;
  notEnoughQuantity?: boolean;
  /** The club's products have not been loaded. */
  isUnchecked?: boolean;
};

const findProduct = (products: ShopProduct[], line: ShopCartArticle) =>
  products.find(({ ancestor }) => ancestor === line.ancestor);

/** The lines whose product the club has edited since, each with the new version. */
export const findUpdates = (cart: ShopCartArticle[], products: ShopProduct[]) =>
  cart.flatMap((line) => {
    const product = findProduct(products, line);
    const isOutdated = product && (product.id !== line.id || (product.price ?? 0) !== line.price);
    return isOutdated ? [{ line, product }] : [];
  });

/** Price and number are always the cart's own, so the total shown is the one that an order sends. */
export const toDisplayLines = (cart: ShopCartArticle[], products?: ShopProduct[]): DisplayLine[] =>
  cart.map((line) => {
    if (!products) return { ...line, pictures: [], isUnchecked: true };
    const product = findProduct(products, line);
    if (!product) return { ...line, price: 0, pictures: [], isDeleted: true };
    return {
      ...line,
      name: product.name ?? line.name,
      pictures: product.pictures,
      quantity: product.quantity,
      notEnoughQuantity: lacksUnits(product, line.number),
    };
  });

export const hasAnomaly = (line: DisplayLine): boolean =>
  Boolean(line.isDeleted || line.notEnoughQuantity);

export const canOrder = (lines: DisplayLine[]): boolean =>
  lines.length > 0 && !lines.some((line) => line.isUnchecked || hasAnomaly(line));
