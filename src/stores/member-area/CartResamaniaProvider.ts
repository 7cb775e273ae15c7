import { useEffect, useState, useSyncExternalStore } from 'react';
import { createProvider } from '@/app/contexts';
import { createSharedValue } from '@/app/events';
import { isServerError, isTemporaryFailure, retryDelayInMs } from '@/app/http/QueryManager';
import { inOrder } from '@/app/loading/inOrder';
import { isCalledOff, makeCancelError } from '@/app/loading/pending';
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
import { cardProcessor, type PaymentResponse } from './paymentApi';
import { listPurchases, tellOfNewPurchase } from './purchases';
import { cancellationDueToRefund } from './subscriptionApi';

const storage = initStorageManager();

function useCart() {
  const { athleteId, mainClubId } = useContextSession();
  const openCart = () => ({ athleteId, mainClubId, ...createCart(athleteId, mainClubId) });
  const [cart, setCart] = useState(openCart);
  if (cart.athleteId !== athleteId || cart.mainClubId !== mainClubId) setCart(openCart);
  const state = useSyncExternalStore(cart.state.subscribe, cart.state.get);

  useEffect(() => {
    void cart.operations.read();
  }, [cart]);

  return { ...state, ...cart.operations };
}

/** The member's cart in the management service of the main club. */
export const [CartResamaniaProvider, useCartResamania] = createProvider(useCart);

type CartState = {
  cartId: string | null;
  /** What the club said last. */
  cartData: CartData | null;
  /** The subscription that the purchase replaces. */
  subToCancel: string | null;
  /** Whether the terms of sale are accepted for the present content. */
  cgvAccepted: boolean;
  /** The club may have another content: its response is awaited, or the latest reading has failed. */
  isOutdated: boolean;
  /** Why it has failed. The next reading follows by itself. */
  error?: unknown;
  /** An offer or a promo code is on its way. */
  isChanging: boolean;
};

const noCart = {
  cartId: null,
  cartData: null,
  subToCancel: null,
  cgvAccepted: false,
  isOutdated: false,
  error: undefined,
};

/** What the terms of sale are accepted for. */
const contentOf = (cart: CartData | null): string =>
  JSON.stringify([cart?.totalTI, cart?.articles.map(({ id }) => id)]);

/** The cart of one member in one club. Once the session has moved on, it sends and stores nothing. */
export function createCart(athleteId: string | null, mainClubId: string | null) {
  const state = createSharedValue<CartState>({ ...noCart, isOutdated: true, isChanging: false });
  const update = (change: Partial<CartState>) => state.set({ ...state.get(), ...change });
  let restored: Promise<void> | undefined;
  let latestReading: Promise<void> | undefined;
  let nextReading: ReturnType<typeof setTimeout> | undefined;
  /**
   * The latest offer whose response was lost, and how many articles the cart has without it. They do
   * not name their offers, so it has arrived once there is one more.
   */
  let lostOffer: { line: string; others: number } | null = null;
  /** Offers that have arrived like this. The next press for one of them finds it done. */
  const arrivedOffers = new Set<string>();
  /** What the member had bought before a checkout, until the club says what became of the cart. */
  let earlierPurchases: string[] | null = null;

  function requireClubId(): string {
    const session = getSession();
    const isCurrent = session.athleteId === athleteId && session.mainClubId === mainClubId;
    if (!isCurrent || !mainClubId) throw makeCancelError();
    return mainClubId;
  }

  function forget(): void {
    clearTimeout(nextReading);
    latestReading = undefined;
    lostOffer = null;
    arrivedOffers.clear();
    earlierPurchases = null;
    update(noCart);
  }

  function forgetStoredId(): void {
    if (mainClubId && getSession().athleteId === athleteId) {
      void storage.deleteCartResamania(mainClubId);
    }
  }

  function deleteCartId(): void {
    forget();
    forgetStoredId();
  }

  async function restoreId(): Promise<void> {
    const cartId = await storage.getCartResamania(requireClubId());
    if (cartId) update({ cartId });
  }

  /** The cart as the club has it, or null when there is none. */
  async function load(): Promise<CartData | null> {
    restored ??= restoreId();
    await restored;
    const { cartId } = state.get();
    if (!cartId) return null;
    try {
      return await cartResamaniaGet(requireClubId(), cartId)[0];
    } catch (error) {
      if (!isServerError(error) || isTemporaryFailure(error)) throw error;
      // The club has dropped the cart, or it has been paid.
      if (earlierPurchases) await tellOfNewPurchase(requireClubId(), earlierPurchases);
      return null;
    }
  }

  function hold(cartData: CartData | null): void {
    const held = state.get();
    if (!cartData && held.cartId) {
      forget();
      return;
    }
    earlierPurchases = null;
    const cgvAccepted = held.cgvAccepted && contentOf(cartData) === contentOf(held.cartData);
    update({ cartData, cgvAccepted, isOutdated: false, error: undefined });
  }

  function readLater(error: unknown): void {
    if (isCalledOff(error)) return;
    update({ error });
    nextReading = setTimeout(read, retryDelayInMs);
  }

  /** Puts what the club says in place of what is held. Of several readings the latest counts. */
  function read(): Promise<void> {
    clearTimeout(nextReading);
    update({ isOutdated: true });
    const reading: Promise<void> = load().then(
      (cartData) => (reading === latestReading ? hold(cartData) : latestReading),
      (error) => (reading === latestReading ? readLater(error) : latestReading),
    );
    latestReading = reading;
    return reading;
  }

  async function readOrFail(): Promise<void> {
    await read();
    const { isOutdated, error } = state.get();
    if (isOutdated) throw error;
  }

  async function create(): Promise<string> {
    const clubId = requireClubId();
    const { '@id': cartId } = await cartResamaniaCreate(clubId)[0];
    requireClubId();
    update({ cartId });
    if (!state.get().subToCancel) await storage.setCartResamania(cartId, clubId);
    return cartId;
  }

  const countArticles = () => state.get().cartData?.articles.length ?? 0;

  /** Whether a lost offer has arrived. It is told once: a further press adds another one. */
  function takeArrived(line: string): boolean {
    if (lostOffer && countArticles() > lostOffer.others) {
      arrivedOffers.add(lostOffer.line);
      lostOffer = null;
    }
    return arrivedOffers.delete(line);
  }

  async function putIn(offer: CartOffer): Promise<void> {
    const line = JSON.stringify(offer);
    const { subToCancel, isOutdated } = state.get();
    if (isOutdated || lostOffer) await readOrFail();
    // It went with a cart that is gone. The next try names it again.
    if (state.get().subToCancel !== subToCancel) throw new Error('There is nothing to replace');
    if (takeArrived(line)) return;
    const cartId = state.get().cartId ?? (await create());
    const others = countArticles();
    try {
      await cartResamaniaUpdate(requireClubId(), cartId, offer)[0].finally(read);
      if (lostOffer) lostOffer.others += 1;
    } catch (error) {
      if (!isTemporaryFailure(error)) throw error;
      lostOffer = { line, others };
      if (!takeArrived(line)) throw error;
    }
  }

  async function addOfferToCart(offer: CartOffer): Promise<void> {
    update({ cgvAccepted: false });
    try {
      await putIn(offer);
    } catch (error) {
      const isLost = isTemporaryFailure(error) || isCalledOff(error);
      // Left behind, `subToCancel` would make the next purchase of anything cancel the subscription.
      if (!isLost || state.get().subToCancel) deleteCartId();
      throw error;
    }
  }

  /** Never rejects: a failure resolves with the text to show. */
  async function addSpecialCodeToCart(code: string): Promise<{ errorMessage: string } | undefined> {
    const { cartId, cartData } = state.get();
    try {
      if (!cartId) throw new Error('There is no cart');
      await specialCodeResamaniaPost(requireClubId(), code, cartId)[0].finally(read);
    } catch (error) {
      const hasDiscount = state.get().cartData?.discount !== cartData?.discount;
      if (isTemporaryFailure(error) && hasDiscount) return;
      const userMsg = isServerError(error) && error.userMsg;
      return { errorMessage: userMsg || getCurrentTranslations().ShopCartResamaniaScreen.error };
    }
  }

  /** Asks how to pay for the cart, unless it is no longer what the terms were accepted for. */
  async function checkOut(): Promise<PaymentResponse | undefined> {
    const listing = listPurchases(requireClubId()).catch(() => null);
    await readOrFail();
    const purchases = await listing;
    const { cartId, subToCancel, cgvAccepted } = state.get();
    if (!cartId || !cgvAccepted) throw makeCancelError();
    earlierPurchases = purchases;
    return cardProcessor(requireClubId(), cartId, subToCancel)[0];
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

  /** One change at a time, or two offers on a slow network would make two carts. */
  const change = <T>(send: () => Promise<T>): Promise<T> =>
    inOrder(`cart ${athleteId} ${mainClubId}`, () => {
      update({ isChanging: true });
      return send().finally(() => update({ isChanging: false }));
    });

  return {
    state,
    operations: {
      addOfferToCart: (offer: CartOffer) => change(() => addOfferToCart(offer)),
      addSpecialCodeToCart: (code: string) => change(() => addSpecialCodeToCart(code)),
      addSubToCancel,
      checkOut,
      deleteCartId,
      getAmountToRefund,
      /** For code that has waited since its component was rendered. */
      hasCart: () => state.get().cartId !== null,
      read,
      setCartId: (cartId: string | null) => update({ cartId }),
      setCgvAccepted: (cgvAccepted: boolean) => update({ cgvAccepted }),
    },
  };
}
