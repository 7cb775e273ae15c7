import { createSharedValue } from '@/app/events';
import { allOf } from '@/app/loading/pending';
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
export async function listPurchases(clubId: string): Promise<string[]> {
  const [products, invoices] = await allOf(
    productResamaniaSearch(),
    invoiceSearchByClub(clubId),
  )[0];
  // Each month's debit has an invoice too.
  const sales = invoices.filter(({ type }) => type !== 'Mandate');
  return [...products, ...sales].map(({ id }) => id);
}

/** For a payment whose end got lost: says that it went through if there is a new purchase. */
export async function tellOfNewPurchase(clubId: string, earlierIds: string[]): Promise<void> {
  const ids = await listPurchases(clubId);
  if (ids.every((id) => earlierIds.includes(id))) return;
  notePurchase();
  // They speak of a failure.
  clearToasts();
  void showToast(getCurrentTranslations().ShopCartResamaniaScreen.orderConfirmed);
}
