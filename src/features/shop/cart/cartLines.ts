import { isRecord } from '@/app/validation/isRecord';
import type { ShopCartArticle } from '@/stores/shop/shopCommandApi';
import type { ShopProduct } from '@/stores/shop/shopProductApi';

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
