import { createSharedValue } from '@/app/events';
import { allOf, mapAnswer, type ReadPair, wait } from '@/app/loading/pending';
import { getCurrentTranslations } from '@/localization/currentLanguage';
import { clearToasts, showToast } from '@/ui/shared/toast/toast';
import { invoiceSearchByClub } from './paymentApi';
import { productResamaniaSearch } from './subscriptionApi';

const purchaseCount = createSharedValue(0);

/** Notifies whatever shows the member's products that they have changed. */
export const notePurchase = (): void => purchaseCount.set(purchaseCount.get() + 1);

/** Grows with every purchase. */
export const usePurchaseCount = purchaseCount.useValue;

/** The ids of the member's products and invoices, among which a purchase shows. */
const listPurchases = (clubId: string): ReadPair<string[]> =>
  mapAnswer(
    allOf(productResamaniaSearch(), invoiceSearchByClub(clubId)),
    ([products, invoices]) => {
      // Each month's debit has an invoice too.
      const sales = invoices.filter(({ type }) => type !== 'Mandate');
      return [...products, ...sales].map(({ id }) => id);
    },
  );

/** The payment of one cart. If its end gets lost, only a new purchase tells that it went through. */
export type CartPayment = {
  /** What the member had bought before. */
  earlierIds?: string[];
  /** A checkout's request for them. The next one joins it, since a later list may hold more. */
  listing?: Promise<void>;
  /** The cart has been checked out, and may be paid at any time. */
  hasBegun?: boolean;
  /** The member knows that it went through. */
  isTold?: boolean;
};

/** Null once `earlierIds` are known: a later list may hold what the cart has bought. */
export const readEarlierPurchases = (
  payment: CartPayment,
  clubId: string,
): ReadPair<void> | null =>
  payment.earlierIds
    ? null
    : mapAnswer(listPurchases(clubId), (ids) => {
        payment.earlierIds ??= ids;
      });

/** The same for a checkout, which waits three seconds at most. */
export function hurryEarlierPurchases(payment: CartPayment, clubId: string): Promise<void> {
  payment.listing ??= readEarlierPurchases(payment, clubId)?.[0].catch(() => {
    payment.listing = undefined;
  });
  return Promise.race([payment.listing, wait(3000)]);
}

/** Says that the payment went through if there is a new purchase. */
export async function tellOfNewPurchase(payment: CartPayment, clubId: string): Promise<void> {
  if (!payment.hasBegun) return;
  if (!payment.earlierIds) await payment.listing;
  const { earlierIds } = payment;
  if (!earlierIds) return;
  const ids = await listPurchases(clubId)[0];
  if (ids.every((id) => earlierIds.includes(id))) return;
  payment.isTold = true;
  notePurchase();
  // They speak of a failure.
  clearToasts();
  void showToast(getCurrentTranslations().ShopCartResamaniaScreen.orderConfirmed);
}
