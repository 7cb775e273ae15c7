import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { createScreenContext, useProvided } from '@/app/contexts';
import { createSharedValue } from '@/app/events';
import { isTemporaryFailure } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import { useLoad } from '@/app/loading/useLoad';
import { initStorageManager } from '@/app/StorageManager';
import { useContextSession } from '@/app/session';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type BillingInformations,
  type ShopCartArticle,
  type ShopCommand,
  type ShopPurchase,
  shopCommandDelete,
  shopCommandPaymentCreate,
  shopCommandSearch,
} from '@/stores/shop/shopCommandApi';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { showToast } from '@/ui/shared/toast/toast';
import {
  hasLine,
  readCart,
  sumPrices,
  withNewVersion,
  withoutLine,
  withProduct,
  withQuantity,
} from './cart/cartLines';

type Line = Pick<ShopCartArticle, 'id'>;

const unreadCart = {
  get: () => null,
  subscribe: () => () => {},
  change: () => {},
  keepOrder: () => {},
};

function useShop() {
  const { localText } = useTranslation('ShopContext');
  // False until the gate has looked for an unpaid order.
  const [shopCommand, setShopCommand] = useState<ShopCommand | null | false>(false);
  const [isOrdering, setIsOrdering] = useState(false);
  // An order is paid or abandoned in its own club. Only then does the shop follow a change of club.
  const mainClubId = useContextSession().mainClubId ?? '';
  const [clubId, setClubId] = useState(mainClubId);
  if (shopCommand === null && !isOrdering && clubId !== mainClubId) setClubId(mainClubId);
  const cartLoad = useLoad(() => openCart(clubId), [clubId], { retriesOffline: true });
  const cart = cartLoad.value ?? unreadCart;
  const cartList = useSyncExternalStore<ShopCartArticle[] | null>(cart.subscribe, cart.get);

  // A failed order leads back to the cart, and the next checkout starts from what was typed.
  const [lastBilling, setLastBilling] = useState<BillingInformations>();

  const clearCart = () => cart.change(() => []);
  const totalPrice = () => sumPrices(cart.get() ?? []);

  const createCommand = async (billing: BillingInformations) => {
    const lines = cart.get() ?? [];
    // What costs nothing is paid at once, like earlier orders of the same lines.
    const state = totalPrice() > 0 ? 'Paying' : 'Paid';
    const search = () =>
      shopCommandSearch({ mainClubId: clubId, state, includeShopPurchase: true });
    const earlier = state === 'Paid' ? (await search()[0]).map(({ id }) => id) : [];
    const isSame = ({ id, shopPurchases }: ShopCommand) =>
      !earlier.includes(id) && contentOf(shopPurchases) === contentOf(lines);
    // A second order of the same cart would leave the first to be offered for payment later.
    const command = await sendOnce(
      `order ${clubId} ${contentOf(lines)}`,
      () => shopCommandPaymentCreate(clubId, lines, billing, totalPrice()),
      () => mapAnswer(search(), (commands) => commands.find(isSame)),
    )[0];
    const isPaid = command.state === 'Paid';
    if (isPaid) clearCart();
    else cart.keepOrder(command.id);
    setShopCommand({ ...command, isPaid });
  };

  return {
    clubId,
    /** Null until it has been read from the device. */
    cartList,
    cartLoad,
    shopCommand,
    setShopCommand,
    /** True while an order is being made of the cart, which must then stay as it is. */
    isOrdering,
    lastBilling,
    clearCart,
    totalPrice,
    addArticle(product: ShopProduct, number = 1, isQuiet = false) {
      const isPresent = hasLine(cart.get() ?? [], product.id);
      cart.change((lines) => withProduct(lines, product, number));
      if (isQuiet) return;
      void showToast(isPresent ? localText.articleAddedAlready : localText.articleAdded);
    },
    changeQuantity: ({ id }: Line, number: number) =>
      cart.change((lines) => withQuantity(lines, id, number)),
    updateArticle: ({ id }: Line, product: ShopProduct) =>
      cart.change((lines) => withNewVersion(lines, id, product)),
    removeArticle: ({ id }: Line) => cart.change((lines) => withoutLine(lines, id)),
    /** An order that the server has kept is offered again at the next visit. */
    async deleteCommand(id: string) {
      await shopCommandDelete(clubId, id)[0].catch((error) => {
        console.error('deleteCommand', error);
        showFailure(error);
      });
      setShopCommand(null);
    },
    shopCommandPayment(billing: BillingInformations): Promise<void> {
      setLastBilling(billing);
      setIsOrdering(true);
      return createCommand(billing).finally(() => setIsOrdering(false));
    },
  };
}

const ShopContext = createScreenContext<ReturnType<typeof useShop> | null>(null);

/** Holds the cart of the main club and the order being paid, for as long as the shop is open. */
export function ShopProvider({ children }: { children: ReactNode }) {
  return <ShopContext value={useShop()}>{children}</ShopContext>;
}

export const useContextShop = () => useProvided(ShopContext);

/** Reads the cart of one club. It can only be changed once read, and only under that club's name. */
async function openCart(clubId: string) {
  const storage = initStorageManager();
  const lines = createSharedValue(readCart(await storage.getCart(clubId)));
  const cart = {
    get: lines.get,
    subscribe: lines.subscribe,
    change(apply: (cart: ShopCartArticle[]) => ShopCartArticle[]): void {
      const changed = apply(lines.get());
      if (changed === lines.get()) return;
      lines.set(changed);
      void storage.deleteCartOrder(clubId);
      void storage.setCart(changed, clubId);
    },
    /** The order that is made of the cart as it is. */
    keepOrder: (id: string) => void storage.setCartOrder(id, clubId),
  };
  // The app may not have seen the end of the payment.
  const orderId = await storage.getCartOrder(clubId);
  if (orderId && (await isOrderPaid(clubId, orderId))) cart.change(() => []);
  return cart;
}

async function isOrderPaid(clubId: string, shopCommandId: string): Promise<boolean> {
  const search = { mainClubId: clubId, shopCommandId, state: ['Paid', 'Delivered'] } as const;
  const found = await shopCommandSearch(search)[0].catch((error) => {
    if (isTemporaryFailure(error)) throw error;
    return [];
  });
  return found.length > 0;
}

// The lines of an order have ids of their own, so they are compared by what the member sees.
const contentOf = (lines: ShopPurchase[]) =>
  lines
    .map(({ name, price, number }) => JSON.stringify([name, price, number]))
    .sort()
    .join();
