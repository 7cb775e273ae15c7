import { isRecord } from '@/app/validation';
import type { ShopCartArticle } from '@/stores/shop/shopCommandApi';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { lacksUnits } from '../products/productRules';

type Cart = ShopCartArticle[];

const lineOf = ({ id, ancestor, name, price }: ShopProduct, number: number): ShopCartArticle => ({
  id,
  ancestor,
  name: name ?? '',
  price: price ?? 0,
  number,
});

export const hasLine = (cart: Cart, id: string): boolean => cart.some((line) => line.id === id);

export const withProduct = (cart: Cart, product: ShopProduct, number: number): Cart =>
  hasLine(cart, product.id) ? cart : [...cart, lineOf(product, number)];

/** A number that is not above 0, NaN included, removes the line. */
export const withQuantity = (cart: Cart, id: string, number: number): Cart =>
  cart
    .map((line) => (line.id === id ? { ...line, number } : line))
    .filter((line) => line.number > 0);

export const withoutLine = (cart: Cart, id: string): Cart => cart.filter((line) => line.id !== id);

/** Rewrites a line to `product`. If the cart has that version too, the two become the first one. */
export function withNewVersion(cart: Cart, id: string, product: ShopProduct): Cart {
  if (!hasLine(cart, id)) return cart;
  const merged = cart.filter((line) => line.id === id || line.id === product.id);
  return cart.flatMap((line) => {
    if (line === merged[0]) return [lineOf(product, countUnits(merged))];
    return merged.includes(line) ? [] : [line];
  });
}

export const countUnits = (lines: { number: number }[]): number =>
  lines.reduce((sum, { number }) => sum + number, 0);

/** In cents. */
export const sumPrices = (lines: { price: number; number: number }[]): number =>
  lines.reduce((sum, { price, number }) => sum + price * number, 0);

const isLine = (line: unknown): line is ShopCartArticle =>
  isRecord(line) &&
  [line.id, line.ancestor, line.name].every((field) => typeof field === 'string') &&
  Number.isInteger(line.price) &&
  Number.isInteger(line.number) &&
  Number(line.number) > 0;

/** What the device holds if it is a cart, else an empty one. */
export const readCart = (stored: unknown): Cart =>
  Array.isArray(stored) && stored.every(isLine) ? stored : [];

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
