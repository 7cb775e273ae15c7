import { createSharedValue } from '@/app/events';
import {
  HttpStatusCode,
  isGone,
  isRefusal,
  isServerError,
  isTemporaryFailure,
} from '@/app/http/QueryManager';
import { inOrder } from '@/app/loading/inOrder';
import { isCalledOff, makeCancelError } from '@/app/loading/pending';
import type { Load } from '@/app/loading/useLoad';
import { initStorageManager } from '@/app/StorageManager';
import { getSession } from '@/app/session';
import { getCurrentTranslations } from '@/localization/currentLanguage';
import { createStoreSlot } from '../storeSlot';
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
import {
  type CartPayment,
  hurryEarlierPurchases,
  readEarlierPurchases,
  tellOfNewPurchase,
} from './purchases';
import { cancellationDueToRefund } from './subscriptionApi';

const storage = initStorageManager();

/** What the club does not know of the cart. */
type OwnState = {
  cartId: string | null;
  /** The subscription that the purchase replaces. */
  subToCancel: string | null;
  /** The content for which the terms of sale are accepted. */
  acceptedContent: string | null;
  /** An offer or a promo code is on its way. */
  isChanging: boolean;
};

const noCart = { cartId: null, subToCancel: null, acceptedContent: null };

/** What the terms of sale are accepted for. Each response may have the articles in another order. */
const contentOf = (cart: CartData | null): string =>
  JSON.stringify([cart?.['@id'], cart?.totalTI, cart?.articles.map(({ id }) => id).sort()]);

type CartLoad = Pick<Load<CartData | null>, 'value' | 'error' | 'isLoading'>;

/** The cart as the screens see it. */
export function describeCart(
  own: OwnState,
  { value: cartData = null, error, isLoading }: CartLoad,
) {
  return {
    ...own,
    cartData,
    cgvAccepted: own.acceptedContent === contentOf(cartData),
    /** The club may have something else in the cart, which is being read. */
    isOutdated: isLoading || error !== undefined,
  };
}

/**
 * The cart of one member in one club. What is in it is what the club says: it is read again after
 * every change, whatever came of that. Once the session has moved on, nothing is sent or stored.
 */
export function createCart(athleteId: string | null, mainClubId: string | null) {
  const own = createSharedValue<OwnState>({ ...noCart, isChanging: false });
  const update = (change: Partial<OwnState>) => own.set({ ...own.get(), ...change });
  const slot = createStoreSlot({ dependsOn: ['athleteId', 'mainClubId'], load: loadCart });
  const getData = () => slot.getState().value ?? null;

  let restored: Promise<void> | undefined;
  /**
   * Offers whose response was lost. They may have arrived, or still do. The club's articles do not
   * name their offers, so they are counted: one more than `countWithoutLost` is a lost one.
   */
  let lostOffers: string[] = [];
  let countWithoutLost = 0;
  let payment: CartPayment = {};

  function requireClubId(): string {
    const session = getSession();
    const isCurrent = session.athleteId === athleteId && session.mainClubId === mainClubId;
    if (!isCurrent || !mainClubId) throw makeCancelError();
    return mainClubId;
  }

  async function restoreId(): Promise<void> {
    const cartId = await storage.getCartResamania(requireClubId());
    if (cartId) update({ cartId });
  }

  /** Null without a cart. One that the club no longer has is forgotten, and told if it was paid. */
  async function loadCart(): Promise<CartData | null> {
    restored ??= restoreId();
    await restored;
    const { cartId } = own.get();
    if (!cartId) return null;
    try {
      return await cartResamaniaGet(requireClubId(), cartId)[0];
    } catch (error) {
      if (!isGone(error)) throw error;
      await tellOfNewPurchase(payment, requireClubId());
      if (own.get().cartId === cartId) forget();
      return null;
    }
  }

  /** Never rejects: after a failure the cart is outdated, and read again until the club responds. */
  const read = (): Promise<unknown> => slot.readAfterChange()[0].catch(() => {});

  function forget(): void {
    lostOffers = [];
    payment = {};
    update(noCart);
  }

  function removeStoredId(): void {
    if (mainClubId && getSession().athleteId === athleteId) {
      void storage.deleteCartResamania(mainClubId);
    }
  }

  function deleteCartId(): void {
    forget();
    removeStoredId();
    void read();
  }

  async function create(): Promise<string> {
    const clubId = requireClubId();
    const { '@id': cartId } = await cartResamaniaCreate(clubId)[0];
    requireClubId();
    update({ cartId });
    if (!own.get().subToCancel) await storage.setCartResamania(cartId, clubId);
    return cartId;
  }

  const countArticles = () => getData()?.articles.length ?? 0;

  /** Whether a lost offer has arrived. It is told once: a further press adds another one. */
  function takeArrived(line: string): boolean {
    const index = lostOffers.indexOf(line);
    if (index < 0 || countArticles() <= countWithoutLost) return false;
    lostOffers.splice(index, 1);
    countWithoutLost += 1;
    return true;
  }

  async function putIn(offer: CartOffer): Promise<void> {
    const line = JSON.stringify(offer);
    const { subToCancel } = own.get();
    // Since the last reading a lost offer may have arrived, or the cart may have been paid.
    const isUncertain = lostOffers.length > 0 || payment.hasBegun;
    await (isUncertain ? slot.readAfterChange() : slot.read())[0];
    // The cart has turned out to be gone, and with it what this offer was to replace.
    if (own.get().subToCancel !== subToCancel) throw new Error('There is nothing to replace');
    if (takeArrived(line)) return;
    if (lostOffers.length === 0) countWithoutLost = countArticles();
    const cartId = own.get().cartId ?? (await create());
    try {
      await cartResamaniaUpdate(requireClubId(), cartId, offer)[0].finally(read);
      // The member has emptied it meanwhile, or the club has dropped it.
      if (own.get().cartId !== cartId) throw new Error('The cart is gone');
      countWithoutLost += 1;
    } catch (error) {
      if (isRefusal(error)) deleteCartId();
      if (!isTemporaryFailure(error)) throw error;
      lostOffers.push(line);
      if (!takeArrived(line)) throw error;
    }
  }

  async function addOfferToCart(offer: CartOffer): Promise<void> {
    update({ acceptedContent: null });
    try {
      await putIn(offer);
    } catch (error) {
      const isBusy = isServerError(error) && error.statusCode === HttpStatusCode.tooManyRequests;
      const isFinal = !isBusy && !isTemporaryFailure(error) && !isCalledOff(error);
      // An old cart that the club does not show any more would fail every offer.
      const isEmpty = countArticles() === 0 && countWithoutLost === 0;
      // Left behind, `subToCancel` would make the next purchase of anything cancel the subscription.
      if (own.get().subToCancel || (isFinal && isEmpty)) deleteCartId();
      throw error;
    }
  }

  /** Never rejects: a failure resolves with the text to show. */
  async function addSpecialCodeToCart(code: string): Promise<{ errorMessage: string } | undefined> {
    const { cartId } = own.get();
    const discount = getData()?.discount;
    try {
      if (!cartId) throw new Error('There is no cart');
      await specialCodeResamaniaPost(requireClubId(), code, cartId)[0].finally(read);
    } catch (error) {
      if (isTemporaryFailure(error) && getData()?.discount !== discount) return;
      const userMsg = isServerError(error) && error.userMsg;
      return { errorMessage: userMsg || getCurrentTranslations().ShopCartResamaniaScreen.error };
    }
  }

  /** Asks how to pay for the cart, unless it is no longer what the terms were accepted for. */
  async function checkOut(): Promise<PaymentResponse | undefined> {
    // A cart that turns out to be gone takes its payment with it.
    const ownPayment = payment;
    const [, cartData] = await Promise.all([
      hurryEarlierPurchases(ownPayment, requireClubId()),
      slot.readAfterChange()[0],
    ]);
    const { cartId, subToCancel, acceptedContent } = own.get();
    if (!cartId && !ownPayment.isTold) throw new Error('The cart is gone');
    if (!cartId || acceptedContent !== contentOf(cartData)) throw makeCancelError();
    ownPayment.hasBegun = true;
    return cardProcessor(requireClubId(), cartId, subToCancel)[0];
  }

  /** Restored without this id, the cart would sell a second subscription: it must not outlive the app. */
  function addSubToCancel(subToCancel: string): void {
    update({ subToCancel });
    removeStoredId();
  }

  /** What is credited back for the replaced subscription if it ends at `date`, in cents. */
  async function getAmountToRefund(date: Date): Promise<number> {
    const { subToCancel } = own.get();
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
    own,
    slot,
    operations: {
      addOfferToCart: (offer: CartOffer) => change(() => addOfferToCart(offer)),
      addSpecialCodeToCart: (code: string) => change(() => addSpecialCodeToCart(code)),
      addSubToCancel,
      checkOut,
      deleteCartId,
      getAmountToRefund,
      /** For code that has waited since its component was rendered. */
      hasCart: () => own.get().cartId !== null,
      read,
      readEarlierPurchases: () => (mainClubId ? readEarlierPurchases(payment, mainClubId) : null),
      setCartId: (cartId: string | null) => update({ cartId }),
      setCgvAccepted: (isAccepted: boolean) =>
        update({ acceptedContent: isAccepted ? contentOf(getData()) : null }),
    },
  };
}
