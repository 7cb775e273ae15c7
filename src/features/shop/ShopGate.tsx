/*
 * Decides what a member sees on entering the shop. The search for an order in state 'Paying' and
 * the cart load run side by side, and a failure of either replaces the content with an error and a
 * way back. The outcome of the search ends up in the context's shopCommand, which then selects
 * payment or shelf.
 */
import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { type ShopCommand, shopCommandSearch } from '@/stores/shop/shopCommandApi';
import { NVLModalOptions, type NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PaymentNavigator } from './payment/PaymentNavigator';
import { ShelfNavigator } from './ShelfNavigator';
import { ShopProvider, useContextShop } from './ShopContext';

/** The one way into the shop: to the payment while an order is current, else to the shelf. */
export function ShopGate() {
  return (
    <ShopProvider>
      <ShopContent />
    </ShopProvider>
  );
}

function ShopContent() {
  const navigation = useNavigation();
  const sheet = useRef<NVLModalOptionsHandle>(null);
  // The order matters when both loads fail: find takes the first, so the error of the
  // pending-order search is the one shown.
  const loads = [usePendingCommand(sheet), useContextShop().cartLoad];
  const failed = loads.find(({ error }) => error);
  return (
    <>
      {failed ? (
        <PVLScreen>
          <LoadState load={failed} wayOut={{ onPress: navigation.goBack }} />
        </PVLScreen>
      ) : (
        <ShopSwitch />
      )}
      <NVLModalOptions ref={sheet} />
    </>
  );
}

function ShopSwitch() {
  const { cartList, shopCommand } = useContextShop();
  // shopCommand has three cases: false while undecided, null when there is nothing to pay, or the
  // order itself. Testing for false first keeps the shelf back until the question is settled.
  if (cartList === null || shopCommand === false) return <ScreenLoading />;
  return shopCommand ? <PaymentNavigator command={shopCommand} /> : <ShelfNavigator />;
}

const pay = 0;
const abandon = 1;

/** Looks once for an order that waits for its payment, and asks the member what becomes of it. */
function usePendingCommand(sheet: RefObject<NVLModalOptionsHandle | null>): Load<unknown> {
  const { localText } = useTranslation('ShopGate');
  const navigation = useNavigation();
  const { clubId, setShopCommand, deleteCommand } = useContextShop();
  const search = useLoad(() => shopCommandSearch({ mainClubId: clubId, state: 'Paying' }), [], {
    retriesOffline: true,
  });
  const pending = search.value;

  // An empty answer arrives here as undefined and becomes null, which opens the shelf. With an
  // order, shopCommand stays untouched until the member answers. If the dialog rejects, the member
  // is taken back, provided this screen still has the focus.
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

  // The effect waits until the search has a value. The effect event reads the current texts and
  // context without being a dependency, so a mere render does not ask the question again.
  useEffect(() => {
    if (pending) offer(pending[0]);
  }, [pending]);

  return search;
}
