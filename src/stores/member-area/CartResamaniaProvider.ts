import { useEffect, useState, useSyncExternalStore } from 'react';
import { createProvider } from '@/app/contexts';
import { createSharedValue } from '@/app/events';
import { isServerError, isTemporaryFailure, retryDelayInMs } from '@/app/http/QueryManager';
import { makeCancelError } from '@/app/loading/pending';
import { initStorageManager } from '@/app/StorageManager';
import { getSession, useContextSession } from '@/app/session';
import { getCurrentTranslations } from '@/localization/currentLanguage';
import {
  type CartData,
  type CartOffer,
  cartResamaniaCreate,
  cartResamaniaGet,
  cartResamaniaUpdate,
  specialCodeResamaniaPost,
} from './cartApi';
import { utcDay } from './memberAreaApi';
import { cancellationDueToRefund } from './subscriptionApi';

const storage = initStorageManager();

function useCart() {
  const { athleteId, mainClubId } = useContextSession();
  const openCart = () => ({ athleteId, mainClubId, ...createCart(athleteId, mainClubId) });
  const [cart, setCart] = useState(openCart);
  if (cart.athleteId !== athleteId || cart.mainClubId !== mainClubId) setCart(openCart);
  const state = useSyncExternalStore(cart.state.subscribe, cart.state.get);

  useEffect(() => {
    void cart.restore();
  }, [cart]);

  return { ...state, ...cart.operations };
}

/** The member's cart in the management service of the main club. */
export const [CartResamaniaProvider, useCartResamania] = createProvider(useCart);

type CartState = {
  cartId: string | null;
  cartData: CartData | null;
  /** The subscription that the purchase replaces. */
  subToCancel: string | null;
  /** Whether the terms of sale are accepted for the present content. */
  cgvAccepted: boolean;
  /** An offer or a promo code is on its way: the server's cart may differ from `cartData`. */
  isChanging: boolean;
};

const noCart: CartState = {
  cartId: null,
  cartData: null,
  subToCancel: null,
  cgvAccepted: false,
  isChanging: false,
};

/** The cart of one member in one club. Once the session has moved on, it sends and stores nothing. */
export function createCart(athleteId: string | null, mainClubId: string | null) {
  const state = createSharedValue(noCart);
  const update = (change: Partial<CartState>) => state.set({ ...state.get(), ...change });
  let restored: Promise<void> = Promise.resolve();
  let isForgotten = false;
  let pendingChanges = 0;

  function requireClubId(): string {
    const session = getSession();
    const isCurrent = session.athleteId === athleteId && session.mainClubId === mainClubId;
    if (!isCurrent || !mainClubId) throw makeCancelError();
    return mainClubId;
  }

  async function loadStoredCart(): Promise<void> {
    const cartId = await storage.getCartResamania(requireClubId());
    if (!cartId) return;
    const cartData = await cartResamaniaGet(requireClubId(), cartId)[0];
    if (!isForgotten && !state.get().cartId) update({ cartId, cartData });
  }

  function forgetStoredId(): void {
    if (mainClubId && getSession().athleteId === athleteId) {
      void storage.deleteCartResamania(mainClubId);
    }
  }

  function deleteCartId(): void {
    isForgotten = true;
    state.set(noCart);
    forgetStoredId();
  }

  async function ensureCart(): Promise<string> {
    // An offer that is added during start-up belongs into the stored cart.
    await restored;
    const held = state.get().cartId;
    if (held) return held;
    const cartId = (await cartResamaniaCreate(requireClubId())[0])['@id'];
    const clubId = requireClubId();
    update({ cartId });
    if (!state.get().subToCancel) await storage.setCartResamania(cartId, clubId);
    return cartId;
  }

  async function reload(cartId: string): Promise<void> {
    const cartData = await cartResamaniaGet(requireClubId(), cartId)[0];
    if (state.get().cartId === cartId) update({ cartData });
  }

  async function whileChanging<T>(change: () => Promise<T>): Promise<T> {
    pendingChanges += 1;
    update({ isChanging: true });
    try {
      return await change();
    } finally {
      pendingChanges -= 1;
      update({ isChanging: pendingChanges > 0 });
    }
  }

  async function addOfferToCart(offer: CartOffer): Promise<void> {
    update({ cgvAccepted: false });
    const cartId = await ensureCart().catch((error) => {
      // Left behind, it would make the next purchase of anything cancel the subscription.
      update({ subToCancel: null });
      throw error;
    });
    try {
      await cartResamaniaUpdate(requireClubId(), cartId, offer)[0];
      await reload(cartId);
      // The terms may have been accepted meanwhile, for the former content.
      update({ cgvAccepted: false });
    } catch (error) {
      deleteCartId();
      throw error;
    }
  }

  /** Never rejects: a failure resolves with the text to show. */
  async function addSpecialCodeToCart(code: string): Promise<{ errorMessage: string } | undefined> {
    try {
      const { cartId } = state.get();
      if (!cartId) throw new Error('There is no cart');
      await specialCodeResamaniaPost(requireClubId(), code, cartId)[0];
      await reload(cartId);
    } catch (error) {
      const userMsg = isServerError(error) && error.userMsg;
      return { errorMessage: userMsg || getCurrentTranslations().ShopCartResamaniaScreen.error };
    }
  }

  /** Restored without this id, the cart would sell a second subscription: it must not outlive the app. */
  function addSubToCancel(subToCancel: string): void {
    update({ subToCancel });
    forgetStoredId();
  }

  /** What is credited back for the replaced subscription if it ends at `date`, in cents. */
  async function getAmountToRefund(date: Date): Promise<number> {
    const { subToCancel } = state.get();
    if (!subToCancel) return 0;
    const refund = await cancellationDueToRefund(subToCancel, utcDay(date), requireClubId())[0];
    return refund.amountDue ?? 0;
  }

  function restore(): Promise<void> {
    restored = loadStoredCart().catch((error) => {
      if (isTemporaryFailure(error)) setTimeout(restore, retryDelayInMs);
    });
    return restored;
  }

  return {
    state,
    /** Brings back the cart whose id is stored on the device. Without it there is no cart. */
    restore,
    operations: {
      addOfferToCart: (offer: CartOffer) => whileChanging(() => addOfferToCart(offer)),
      addSpecialCodeToCart: (code: string) => whileChanging(() => addSpecialCodeToCart(code)),
      addSubToCancel,
      deleteCartId,
      getAmountToRefund,
      setCartId: (cartId: string | null) => update({ cartId }),
      setCgvAccepted: (cgvAccepted: boolean) => update({ cgvAccepted }),
    },
  };
}
