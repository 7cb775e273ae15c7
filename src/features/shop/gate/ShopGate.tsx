import { useRef } from 'react';
import { NVLModalOptions, type NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { PaymentNavigator } from '../payment/PaymentNavigator';
import { ShopProvider, useContextShop } from '../ShopContext';
import { ShelfNavigator } from '../shelf/ShelfNavigator';
import { usePendingCommand } from './usePendingCommand';

/** The one way into the shop: to the payment while an order is current, else to the shelf. */
export function ShopGate() {
  return (
    <ShopProvider>
      <ShopSwitch />
      <PendingCommandQuestion />
    </ShopProvider>
  );
}

function ShopSwitch() {
  const { cartList, shopCommand } = useContextShop();
  if (cartList === null || shopCommand === false) return <ScreenLoading />;
  return shopCommand ? <PaymentNavigator command={shopCommand} /> : <ShelfNavigator />;
}

function PendingCommandQuestion() {
  const sheet = useRef<NVLModalOptionsHandle>(null);
  usePendingCommand(sheet);
  return <NVLModalOptions ref={sheet} />;
}
