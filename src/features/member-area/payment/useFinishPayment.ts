import { useCartResamania } from '@/stores/member-area/CartResamaniaProvider';
import { notePurchase } from '@/stores/member-area/purchases';
import { showToast } from '@/ui/shared/toast/toast';
import { useAreaNavigation } from '../common/useAreaNavigation';

/** Returns what follows a payment that went through. Paying dues leaves the cart alone. */
export function useFinishPayment(paysCart: boolean): (message: string) => void {
  const navigation = useAreaNavigation();
  const { deleteCartId } = useCartResamania();
  return (message) => {
    void showToast(message);
    if (paysCart) {
      deleteCartId();
      notePurchase();
    }
    navigation.popTo('MemberAreaHomeScreen', { shouldReload: true });
  };
}
