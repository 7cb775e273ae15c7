import { createSharedValue } from '@/app/events';
import { allOf, wait } from '@/app/loading/pending';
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
async function listPurchases(clubId: string): Promise<string[]> {
  const [products, invoices] = await allOf(
    productResamaniaSearch(),
    invoiceSearchByClub(clubId),
  )[0];
  // Each month's debit has an invoice too.
  const sales = invoices.filter(({ type }) => type !== 'Mandate');
  return [...products, ...sales].map(({ id }) => id);
}

/** The payment of one cart. If its end gets lost, only a new purchase tells that it went through. */
export type CartPayment = {
  /** What the member had bought before. */
  earlierIds?: string[];
  /** The cart has been checked out, and may be paid at any time. */
  hasBegun?: boolean;
  /** The member knows that it went through. */
  isTold?: boolean;
};

/** Once known they stay, since a later list may hold what the cart has bought. */
export async function readEarlierPurchases(payment: CartPayment, clubId: string): Promise<void> {
  if (payment.earlierIds) return;
  const ids = await listPurchases(clubId);
  payment.earlierIds ??= ids;
}

/** For a checkout: gives up after three seconds, or when they cannot be read. */
export const hurryEarlierPurchases = (payment: CartPayment, clubId: string): Promise<void> =>
  Promise.race([readEarlierPurchases(payment, clubId).catch(() => {}), wait(3000)]);

/** Says that the payment went through if there is a new purchase. */
export async function tellOfNewPurchase(payment: CartPayment, clubId: string): Promise<void> {
  const { earlierIds, hasBegun } = payment;
  if (!hasBegun || !earlierIds) return;
  const ids = await listPurchases(clubId);
  if (ids.every((id) => earlierIds.includes(id))) return;
  payment.isTold = true;
  notePurchase();
  // They speak of a failure.
  clearToasts();
  void showToast(getCurrentTranslations().ShopCartResamaniaScreen.orderConfirmed);
}
