import { type ReactNode, useRef, useState, useSyncExternalStore } from 'react';
import { createScreenContext } from '@/app/contexts/createScreenContext';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type BillingInformations,
  type ShopCartArticle,
  type ShopCommand,
  shopCommandDelete,
  shopCommandPaymentCreate,
} from '@/stores/shop/shopCommandApi';
import type { ShopProduct } from '@/stores/shop/shopProductApi';
import { useProvided } from '@/stores/slot/useProvided';
import { showToast } from '@/ui/shared/toast/toast';
import {
  hasLine,
  sumPrices,
  withNewVersion,
  withoutLine,
  withProduct,
  withQuantity,
} from './cart/cartLines';
import { openCart } from './cart/openCart';

type Line = Pick<ShopCartArticle, 'id'>;

const unreadCart = { get: () => null, subscribe: () => () => {}, change: () => {} };

function useShop() {
  const { localText } = useTranslation('ShopContext');
  const clubId = useContextSession().mainClubId ?? '';
  const cart = useLoad(() => openCart(clubId), [clubId]).value ?? unreadCart;
  const cartList = useSyncExternalStore<ShopCartArticle[] | null>(cart.subscribe, cart.get);
  // False until the gate has looked for an unpaid order.
  const [shopCommand, setShopCommand] = useState<ShopCommand | null | false>(false);
  // Outlives the checkout, which a member on a slow network may leave and open again.
  const creation = useRef<Promise<void>>(null);

  // A failed order leads back to the cart, and the next checkout starts from what was typed.
  const [lastBilling, setLastBilling] = useState<BillingInformations>();

  const clearCart = () => cart.change(() => []);
  const totalPrice = () => sumPrices(cart.get() ?? []);

  const createCommand = async (billing: BillingInformations) => {
    setLastBilling(billing);
    const [response] = shopCommandPaymentCreate(clubId, cart.get() ?? [], billing, totalPrice());
    const command = await response;
    const isPaid = command.state === 'Paid';
    if (isPaid) clearCart();
    setShopCommand({ ...command, isPaid });
  };

  return {
    /** Null until it has been read from the device. */
    cartList,
    shopCommand,
    setShopCommand,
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
      if (creation.current) return creation.current;
      creation.current = createCommand(billing).finally(() => {
        creation.current = null;
      });
      return creation.current;
    },
  };
}

const ShopContext = createScreenContext<ReturnType<typeof useShop> | null>(null);

/** Holds the cart of the main club and the order being paid, for as long as the shop is open. */
export function ShopProvider({ children }: { children: ReactNode }) {
  return <ShopContext value={useShop()}>{children}</ShopContext>;
}

export const useContextShop = () => useProvided(ShopContext);
