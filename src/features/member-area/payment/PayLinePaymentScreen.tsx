import { useEffect, useRef, useState } from 'react';
import { config } from '@/app/config/config';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { WebPage } from '@/platform/WebPage';
import type { WebPageNavigation } from '@/platform/webPageProps';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { AreaScreen } from '../common/AreaScreen';
import { readPaymentEnd } from './paymentRules';
import { useFinishPayment } from './useFinishPayment';

/** A bank's payment page. The address that it ends on tells how the payment went. */
export function PayLinePaymentScreen({ route, navigation }: ScreenProps<'PayLinePaymentScreen'>) {
  const { urlPayLink, paysCart = false } = route.params;
  const { localText } = useTranslation('PayLinePaymentScreen');
  const { setAvoidKeyboardSpacing } = useContextKeyboard();
  const finish = useFinishPayment(paysCart);
  const [isLoading, setIsLoading] = useState(false);
  // One address is reported several times while it loads.
  const hasEnded = useRef(false);

  useEffect(() => {
    setAvoidKeyboardSpacing(true);
    return () => setAvoidKeyboardSpacing(false);
  }, [setAvoidKeyboardSpacing]);

  const follow = (page: WebPageNavigation) => {
    setIsLoading(page.isLoading);
    const end = page.url && readPaymentEnd(page.url, config.mobileSiteHost);
    if (!end || hasEnded.current) return;
    hasEnded.current = true;
    page.stopLoading();
    if (end === 'success') return finish(localText.success);
    void showToast(localText.error);
    navigation.goBack();
  };

  return (
    <AreaScreen isLoading={isLoading}>
      {urlPayLink ? <WebPage url={urlPayLink} onNavigate={follow} /> : null}
    </AreaScreen>
  );
}
