import type { Club } from '../../data/clubs.ts';
import { daysFromNow } from '../../kit/calendar.ts';
import { idOf } from '../../kit/ids.ts';
import { perClient, perWorld } from '../../kit/state.ts';
import type { World } from '../../world.ts';
import { lacksUnits, type Product, productsOf } from './products.ts';

type State = 'Paying' | 'StockTaken' | 'StockChecked' | 'Paid' | 'Delivered' | 'Canceled';

export type Order = {
  id: string;
  state: State;
  purchaseDate: string;
  totalPrice: number;
  shopPurchases: ReturnType<typeof purchaseOf>[];
  adyenPayLinkId?: string;
  adyenPayLinkUrl?: string;
};

export const purchaseOf = ({ id, ancestor, name, pictures, price }: Product, number: number) => ({
  id,
  ancestor,
  name,
  pictures,
  price,
  number,
});

export const totalOf = (purchases: Order['shopPurchases']): number =>
  purchases.reduce((sum, { price, number }) => sum + price * number, 0);

/** Oldest first. A line is a product's place in the shop, and a number. */
// biome-ignore format: one order a line
const pastOrders: { day: number; state: State; lines: [place: number, number: number][] }[] = [
  { day: -74, state: 'Delivered', lines: [[0, 1], [2, 1]] },
  { day: -31, state: 'Canceled', lines: [[4, 1]] },
  { day: -30, state: 'Delivered', lines: [[3, 2]] },
  { day: -1, state: 'Paid', lines: [[1, 1], [5, 1]] },
];

export const ordersOf = perClient((world, athlete, club): Order[] => {
  if (!athlete.hasHistory) return [];
  const products = productsOf(world, club);
  return pastOrders.flatMap(({ day, state, lines }) => {
    const shopPurchases = lines.flatMap(([place, number]) =>
      products[place] ? [purchaseOf(products[place], number)] : [],
    );
    if (shopPurchases.length === 0) return [];
    return {
      id: idOf('shopCommand', athlete.id, club.record.id, day),
      state,
      purchaseDate: daysFromNow(world, club, day, '18:42'),
      totalPrice: totalOf(shopPurchases),
      shopPurchases,
    };
  });
});

/** The orders that have a payment page, by its id. The page leads back to `origin`. */
export const payLinksOf = perWorld(
  () => new Map<string, { order: Order; club: Club; origin: string }>(),
);

/** Takes an order's units off the shelf. Returns false, and takes none, if any are missing. */
export function takeStock(world: World, club: Club, { shopPurchases }: Order): boolean {
  const takings = shopPurchases.map(({ ancestor, number }) => ({
    product: productsOf(world, club).find((product) => product.ancestor === ancestor),
    number,
  }));
  if (takings.some(({ product, number }) => !product || lacksUnits(product, number))) return false;
  for (const { product, number } of takings) {
    if (product && product.quantityThreshold > 0) product.quantity -= number;
  }
  return true;
}

const nextStates: Partial<Record<State, State>> = {
  StockTaken: 'StockChecked',
  StockChecked: 'Paid',
};

/** The club has no timers, so a paid order goes on as it is asked for. Returns whether it did. */
export function moveOn(order: Order): boolean {
  const next = nextStates[order.state];
  if (next) order.state = next;
  return next !== undefined;
}
