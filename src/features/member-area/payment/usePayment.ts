import { createSharedValue } from '@/app/events';
import { isServerError } from '@/app/http/QueryManager';
import { type Pending, promiseOf } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { getSession, type Session, useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { preparePaymentSheet, presentPaymentSheet } from '@/platform/paymentSheet';
import { type Athlete, getFullName } from '@/stores/account/athleteApi';
import { useStoreAthlete } from '@/stores/account/StoreAthleteProvider';
import { useMainClub } from '@/stores/club/StoreClubProvider';
import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import type { CardPaymentKeys, PaymentResponse } from '@/stores/member-area/paymentApi';
import { notePurchase } from '@/stores/member-area/purchases';
import { showToast } from '@/ui/shared/toast/toast';
import { useAreaNavigation, useHomeReload } from '../common/area';

type Payment = {
  /** Asks the server how to pay. */
  request(): Pending<PaymentResponse | string | undefined>;
  paysCart: boolean;
  errorText: string;
  /** Loads again what is to be paid. A payment that seems to have failed may have gone through. */
  reload(): void;
};

// Outlives the screen, which a member on a slow network may leave and open again.
const payingMembers = createSharedValue<readonly Session['athleteId'][]>([]);

/** True from the press on a pay button until the card sheet has closed or a page has opened. */
export const useIsPaying = (): boolean =>
  payingMembers.useValue().includes(useContextSession().athleteId);

/** Resolves with whether the card was charged. */
async function payByCard(keys: CardPaymentKeys, athlete: Athlete, merchantName: string) {
  const { paymentIntent, ephemeralKey, customer, publishableKey } = keys;
  const isReady = await preparePaymentSheet({
    paymentIntent,
    ephemeralKey,
    customer,
    publishableKey,
    merchantName,
    billing: { name: getFullName(athlete), email: athlete.email, country: 'FR' },
  });
  return isReady && (await presentPaymentSheet()) === 'paid';
}

/** Pays in the way that the server names. A member makes one payment at a time. */
export function usePayment({ request, paysCart, errorText, reload }: Payment): () => void {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const navigation = useAreaNavigation();
  const { getStoreAthlete } = useStoreAthlete();
  const merchantName = useMainClub()?.name ?? '';
  const finish = useFinishPayment(paysCart);
  const reloadHome = useHomeReload();

  const openPage = (urlPayLink: string) => {
    // A member who has paid may go back before the page has returned.
    reloadHome();
    navigation.navigate('PayLinePaymentScreen', { urlPayLink, paysCart });
  };
  const fail = (message: string) => {
    void showToast(message);
    reloadHome();
    reload();
  };

  async function handlePaymentResponse(response: PaymentResponse | string | undefined) {
    const payment = typeof response === 'object' ? response : undefined;
    if (payment?.processor === 'manualDue') return finish(localText.orderConfirmed);
    // Nothing has been paid yet, and a member who has left no longer expects to be asked.
    if (!navigation.isFocused()) return reload();
    if (typeof response === 'string' && response) return openPage(response);
    if (payment?.processor === 'payline' && payment.redirectUrl) {
      return openPage(payment.redirectUrl);
    }
    if (payment?.processor !== 'stripe') throw new Error('The response names no way to pay');
    const isPaid = await payByCard(payment, await getStoreAthlete()[0], merchantName);
    if (isPaid) finish(localText.orderConfirmed);
    else fail(localText.orderError);
  }

  const [pay] = useAction(
    () => {
      const { athleteId } = getSession();
      if (payingMembers.get().includes(athleteId)) return Promise.resolve();
      payingMembers.set([...payingMembers.get(), athleteId]);
      return promiseOf(request())
        .then(handlePaymentResponse)
        .finally(() => payingMembers.set(payingMembers.get().filter((id) => id !== athleteId)));
    },
    (error) => {
      const lacksMandate = isServerError(error) && error.restCode === 'noValidMandat';
      fail(lacksMandate ? localText.noMandate : errorText);
    },
  );
  return pay;
}

/** Returns what follows a payment that went through. Paying dues leaves the cart alone. */
export function useFinishPayment(paysCart: boolean) {
  const navigation = useAreaNavigation();
  const { deleteCartId } = useCartResamania();
  return (message: string): void => {
    void showToast(message);
    if (paysCart) {
      deleteCartId();
      notePurchase();
    }
    navigation.popTo('MemberAreaHomeScreen', { shouldReload: true });
  };
}
