/*
 * Wraps the shop in its provider and picks what to show from the shared context.
 * `usePendingCommand` settles `shopCommand` there, and `ShopSwitch` follows it to the loading
 * screen, the payment or the shelf. The confirmation sheet and the load failure lie beside the
 * switch, so they can appear while it still shows the loading screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { NVLModalOptions, type NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { PaymentNavigator } from '../payment/PaymentNavigator';
import { ShopProvider, useContextShop } from '../ShopContext';
import { ShelfNavigator } from '../shelf/ShelfNavigator';
import { usePendingCommand } from './usePendingCommand';

/** The one way into the shop: to the payment while an order is current, else to the shelf. */
export function ShopGate() {
  return (
    <ShopProvider>
      <ShopContent />
    </ShopProvider>
  );
}

/**
 * Separate from `ShopGate` because the context can only be read below `ShopProvider`.
 */
function ShopContent() {
  const navigation = useNavigation();
  const sheet = useRef<NVLModalOptionsHandle>(null);
  const search = usePendingCommand(sheet);
  return (
    <>
      <ShopSwitch />
      {search.error ? (
        <View style={styles.failure}>
          <PVLLoadFailure onRetry={search.reload} onBack={navigation.goBack} />
        </View>
      ) : null}
      <NVLModalOptions ref={sheet} />
    </>
  );
}

function ShopSwitch() {
  const { cartList, shopCommand } = useContextShop();
  // False and null differ: false keeps the loading screen, while null means that there is no order
  // to pay and leads to the shelf.
  if (cartList === null || shopCommand === false) return <ScreenLoading />;
  return shopCommand ? <PaymentNavigator command={shopCommand} /> : <ShelfNavigator />;
}

const styles = StyleSheet.create({
  failure: { position: 'absolute', top: '35%', left: 0, right: 0 },
});
