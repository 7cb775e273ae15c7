/*
 * Opens the order's payment link and watches the addresses it visits until one names the app's
 * server. It then empties the cart and marks the order in the shop context, which is how the rest
 * of the shop learns that the page is done.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { config } from '@/app/config/config';
import { PaymentPage } from '@/features/shared/PaymentPage';
import type { ShopCommand } from '@/stores/shop/shopCommandApi';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLLoaderWrapper';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { useContextShop } from '../ShopContext';
import { namesServer } from './namesServer';

/** The provider's payment page. It ends at the app's own server, however the payment went. */
export function PaymentScreen({ command }: { command: ShopCommand }) {
  const { clearCart, setShopCommand } = useContextShop();
  const [isLoading, setIsLoading] = useState(false);
  // Sets a copy with `isPaid`, so that the context receives a new object. The flag stands for a
  // finished page, and the order's real state must still be asked from the server.
  const finish = () => {
    clearCart();
    setShopCommand({ ...command, isPaid: true });
  };
  return (
    <NVLScreen>
      <NVLLoaderWrapper isLoading={isLoading} style={styles.page}>
        <PaymentPage
          url={command.adyenPayLinkUrl}
          readEnd={(address) => namesServer(address, config.baseURL)}
          onEnd={finish}
          onLoadingChange={setIsLoading}
        />
      </NVLLoaderWrapper>
    </NVLScreen>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
