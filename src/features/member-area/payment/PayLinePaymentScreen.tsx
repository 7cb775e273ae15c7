/*
 * Hands the payment link from the route to `PaymentPage` and lets `readPaymentEnd` judge addresses
 * against the mobile site's host. A success runs the callback of `useFinishPayment`, which leads
 * to the member home; a failure shows a toast and goes back one screen.
 */
import { useState } from 'react';
import { config } from '@/app/config/config';
import type { ScreenProps } from '@/app/navigation/routes';
import { PaymentPage } from '@/features/shared/PaymentPage';
import { useTranslation } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { AreaScreen } from '../common/AreaScreen';
import { readPaymentEnd } from './paymentRules';
import { useFinishPayment } from './usePayment';

/** A bank's payment page. The address that it ends on tells how the payment went. */
export function PayLinePaymentScreen({ route, navigation }: ScreenProps<'PayLinePaymentScreen'>) {
  const { urlPayLink, paysCart = false } = route.params;
  const { localText } = useTranslation('PayLinePaymentScreen');
  // A route that leaves out `paysCart` counts as not paying the cart, so a success then keeps the
  // cart id and notes no purchase.
  const finish = useFinishPayment(paysCart);
  const [isLoading, setIsLoading] = useState(false);

  const leave = (end: 'success' | 'failed') => {
    if (end === 'success') return finish(localText.success);
    void showToast(localText.error);
    navigation.goBack();
  };

  return (
    <AreaScreen isLoading={isLoading}>
      <PaymentPage
        url={urlPayLink}
        readEnd={(address) => readPaymentEnd(address, config.mobileSiteHost)}
        onEnd={leave}
        onLoadingChange={setIsLoading}
      />
    </AreaScreen>
  );
}
