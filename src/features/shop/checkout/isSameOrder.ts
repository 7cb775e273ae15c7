import type { ShopCartArticle, ShopCommand, ShopPurchase } from '@/stores/shop/shopCommandApi';

// The lines of an order have ids of their own, so they are compared by what the member sees.
const contentOf = (lines: ShopPurchase[]) =>
  lines
    .map(({ name, price, number }) => JSON.stringify([name, price, number]))
    .sort()
    .join();

/** Whether `command` orders exactly what the cart holds. */
export const isSameOrder = (command: ShopCommand, cart: ShopCartArticle[]): boolean =>
  contentOf(command.shopPurchases) === contentOf(cart);
