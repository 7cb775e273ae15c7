import { useEffect, useState, useSyncExternalStore } from 'react';
import { createProvider } from '@/app/contexts';
import { createSharedValue } from '@/app/events';
import {
  HttpStatusCode,
  isServerError,
  isTemporaryFailure,
  retryDelayInMs,
} from '@/app/http/QueryManager';
import { isCalledOff, makeCancelError, wait } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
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
  /** An offer or a promo code is on its way. */
  isChanging: boolean;
  /** The server's cart may differ from `cartData`. It is read until there is a response. */
  isOutdated: boolean;
  /** Why the latest reading has failed. */
  error?: unknown;
};

const noCart: CartState = {
  cartId: null,
  cartData: null,
  subToCancel: null,
  cgvAccepted: false,
  isChanging: false,
  isOutdated: false,
};

/** The cart of one member in one club. Once the session has moved on, it sends and stores nothing. */
export function createCart(athleteId: string | null, mainClubId: string | null) {
  const state = createSharedValue(noCart);
  const update = (change: Partial<CartState>) => state.set({ ...state.get(), ...change });
  let restored: Promise<void> = Promise.resolve();
  let isForgotten = false;
  let creating: ReturnType<typeof cartResamaniaCreate>[0] | undefined;
  let pendingChanges = 0;
  /** Counts what may have changed the server's cart. A reading from before says nothing about it. */
  let version = 0;
  let catchingUp: Promise<boolean> | undefined;
  let skipPause = () => {};
  /** Learns from the next reading whether an offer has arrived whose response was lost. */
  let noteArrival = (_cart: CartData) => {};

  function requireClubId(): string {
    const session = getSession();
    const isCurrent = session.athleteId === athleteId && session.mainClubId === mainClubId;
    if (!isCurrent || !mainClubId) throw makeCancelError();
    return mainClubId;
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

  function outdate(): void {
    version += 1;
    // The member may have emptied the cart meanwhile.
    update({ isOutdated: state.get().cartId !== null });
  }

  async function read(cartId: string): Promise<void> {
    const asked = version;
    const cartData = await cartResamaniaGet(requireClubId(), cartId)[0];
    if (state.get().cartId !== cartId || asked !== version) return;
    noteArrival(cartData);
    update({ cartData, isOutdated: false, error: undefined });
  }

  async function readUntilKnown(): Promise<boolean> {
    for (;;) {
      const { cartId, isOutdated } = state.get();
      if (!cartId || !isOutdated) return false;
      try {
        await read(cartId);
      } catch (error) {
        if (state.get().cartId !== cartId) continue;
        if (isCalledOff(error)) return false;
        if (!isTemporaryFailure(error)) {
          state.set(noCart);
          return isServerError(error) && error.statusCode === HttpStatusCode.notFound;
        }
        update({ error });
        const asked = new Promise<void>((resolve) => {
          skipPause = resolve;
        });
        await Promise.race([wait(retryDelayInMs), asked]);
      }
    }
  }

  /** Reads an outdated cart as soon as the club responds. Resolves with whether it is gone. */
  function catchUp(): Promise<boolean> {
    catchingUp ??= readUntilKnown().finally(() => {
      catchingUp = undefined;
    });
    return catchingUp;
  }

  /** Reads the cart once more, after a payment without a clear end: the club has no paid carts. */
  function isCartGone(): Promise<boolean> {
    outdate();
    return catchUp();
  }

  /** For a member who does not want to wait for the next try. */
  function retry(): void {
    update({ error: undefined });
    skipPause();
  }

  /** Brings back the cart whose id is stored on the device. Without it there is no cart. */
  function restore(): Promise<void> {
    const restoreId = async () => {
      const cartId = await storage.getCartResamania(requireClubId());
      if (!cartId || isForgotten || state.get().cartId || state.get().subToCancel) return;
      update({ cartId, isOutdated: true });
      void catchUp();
    };
    restored = restoreId().catch(() => {});
    return restored;
  }

  async function ensureCart(): Promise<string> {
    // An offer that is added during start-up belongs into the stored cart.
    await restored;
    const held = state.get().cartId;
    if (held) return held;
    // A member who leaves the shop on a slow network, and comes back, still fills one cart.
    creating ??= cartResamaniaCreate(requireClubId())[0].finally(() => {
      creating = undefined;
    });
    const cartId = (await creating)['@id'];
    const clubId = requireClubId();
    update({ cartId });
    if (!state.get().subToCancel) await storage.setCartResamania(cartId, clubId);
    return cartId;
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

  /** The cart's lines do not name their offer: it has arrived if there are more of them than before. */
  async function putIn(cartId: string, offer: CartOffer): Promise<void> {
    if (state.get().isOutdated) await read(cartId);
    const count = state.get().cartData?.articles.length ?? 0;
    let hasArrived: boolean | undefined;
    const find = async () => {
      if (hasArrived === undefined) {
        noteArrival = ({ articles }) => {
          hasArrived ??= articles.length > count;
        };
        outdate();
        await read(cartId);
      }
      return hasArrived || undefined;
    };
    const send = () => cartResamaniaUpdate(requireClubId(), cartId, offer);
    await sendOnce<unknown>(`offer ${cartId} ${JSON.stringify(offer)}`, send, find)[0];
  }

  async function addOfferToCart(offer: CartOffer): Promise<void> {
    update({ cgvAccepted: false });
    const cartId = await ensureCart().catch((error) => {
      // Left behind, it would make the next purchase of anything cancel the subscription.
      update({ subToCancel: null });
      throw error;
    });
    let isIn = false;
    try {
      await putIn(cartId, offer);
      isIn = true;
      outdate();
      await read(cartId);
    } catch (error) {
      const isLost = isTemporaryFailure(error) || isCalledOff(error);
      const isKept = isLost && !state.get().subToCancel;
      if (isKept) void catchUp();
      else deleteCartId();
      if (!isKept || !isIn) throw error;
    }
    // The terms may have been accepted meanwhile, for the former content.
    update({ cgvAccepted: false });
  }

  /** Never rejects: a failure resolves with the text to show. */
  async function addSpecialCodeToCart(code: string): Promise<{ errorMessage: string } | undefined> {
    try {
      const { cartId } = state.get();
      if (!cartId) throw new Error('There is no cart');
      await specialCodeResamaniaPost(requireClubId(), code, cartId)[0];
      outdate();
      await read(cartId);
    } catch (error) {
      if (isTemporaryFailure(error)) void isCartGone();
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

  return {
    state,
    restore,
    operations: {
      addOfferToCart: (offer: CartOffer) => whileChanging(() => addOfferToCart(offer)),
      addSpecialCodeToCart: (code: string) => whileChanging(() => addSpecialCodeToCart(code)),
      addSubToCancel,
      deleteCartId,
      getAmountToRefund,
      /** For code that has waited since its component was rendered. */
      hasCart: () => state.get().cartId !== null,
      isCartGone,
      retry,
      setCartId: (cartId: string | null) => update({ cartId }),
      setCgvAccepted: (cgvAccepted: boolean) => update({ cgvAccepted }),
    },
  };
}
