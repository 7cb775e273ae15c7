/*
 * Searches for unpaid orders when the shop opens and turns the answer into the context's
 * `shopCommand`. Without an order it sets null, which opens the shelf. Otherwise the sheet asks,
 * and the choice either resumes the payment or deletes the order.
 */
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type ShopCommand, shopCommandSearchPaying } from '@/stores/shop/shopCommandApi';
import type { NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { useContextShop } from '../ShopContext';

const pay = 0;
const abandon = 1;

/** Looks once for an order that waits for its payment, and asks the member what becomes of it. */
export function usePendingCommand(sheet: RefObject<NVLModalOptionsHandle | null>): Load<unknown> {
  const { localText } = useTranslation('ShopGate');
  const navigation = useNavigation();
  const { clubId, setShopCommand, deleteCommand } = useContextShop();
  const search = useLoad(() => shopCommandSearchPaying(clubId), [], {
    retriesOffline: true,
  });
  const pending = search.value;

  // An effect event sees the latest texts and context functions without making the effect run
  // again. If the sheet's promise rejects, the shop is left, but only while it has the focus, so
  // that another screen is not closed instead.
  const offer = useEffectEvent((command: ShopCommand | undefined) => {
    if (!command) return setShopCommand(null);
    sheet.current
      ?.displayConfirm({
        title: localText.shouldContinuePaymentTitle,
        text: localText.shouldContinuePaymentText,
        buttons: [
          { id: pay, title: localText.gotToPayment },
          { id: abandon, title: localText.deleteCommand, unfilledStyle: true },
        ],
      })
      .then(
        (choice) => (choice === pay ? setShopCommand(command) : deleteCommand(command.id)),
        () => navigation.isFocused() && navigation.goBack(),
      );
  });

  // An empty list is truthy, so it passes and offers undefined, which ends the loading. Only the
  // first order found is offered.
  useEffect(() => {
    if (pending) offer(pending[0]);
  }, [pending]);

  return search;
}
