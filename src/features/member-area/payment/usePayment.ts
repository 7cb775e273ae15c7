import { isServerError, type RequestPair } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { preparePaymentSheet, presentPaymentSheet } from '@/platform/paymentSheet';
import type { Athlete } from '@/stores/athlete/athleteApi';
import { getFullName } from '@/stores/athlete/getFullName';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { useMainClub } from '@/stores/club/useMainClub';
import type { CardPaymentKeys, PaymentResponse } from '@/stores/member-area/paymentApi';
import { showToast } from '@/ui/shared/toast/toast';
import { useAreaNavigation } from '../common/useAreaNavigation';
import { useFinishPayment } from './useFinishPayment';

type Payment = {
  /** Asks the server how to pay. */
  request(): RequestPair<PaymentResponse | string | undefined>;
  paysCart: boolean;
  errorText: string;
};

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

/** Pays in the way that the server names. Presses are ignored until the card sheet has closed. */
export function usePayment({ request, paysCart, errorText }: Payment) {
  const { localText } = useTranslation('ShopCartResamaniaScreen');
  const navigation = useAreaNavigation();
  const { getStoreAthlete } = useStoreAthlete();
  const merchantName = useMainClub()?.name ?? '';
  const finish = useFinishPayment(paysCart);
  const openPage = (urlPayLink: string) =>
    navigation.navigate('PayLinePaymentScreen', { urlPayLink, paysCart });

  async function handlePaymentResponse(response: PaymentResponse | string | undefined) {
    const payment = typeof response === 'object' ? response : undefined;
    if (payment?.processor === 'manualDue') return finish(localText.orderConfirmed);
    // Nothing has been paid yet, and a member who has left no longer expects to be asked.
    if (!navigation.isFocused()) return;
    if (typeof response === 'string' && response) return openPage(response);
    if (payment?.processor === 'payline' && payment.redirectUrl) {
      return openPage(payment.redirectUrl);
    }
    if (payment?.processor !== 'stripe') throw new Error('The response names no way to pay');
    const isPaid = await payByCard(payment, await getStoreAthlete()[0], merchantName);
    if (isPaid) finish(localText.orderConfirmed);
    else void showToast(localText.orderError);
  }

  return useAction(
    () => request()[0].then(handlePaymentResponse),
    (error) => {
      const lacksMandate = isServerError(error) && error.restCode === 'noValidMandat';
      void showToast(lacksMandate ? localText.noMandate : errorText);
    },
  );
}
