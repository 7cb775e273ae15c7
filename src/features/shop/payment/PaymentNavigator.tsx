/*
 * Shows the payment page or the screen that awaits the result, depending on `command.isPaid`. When
 * the payment page ends, `finish` stores a changed copy of the order in the shop context; the gate
 * passes it back in as `command`, and the navigator swaps its screen.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { config } from '@/app/config/config';
import type { Routes } from '@/app/navigation/routes';
import { PaymentPage } from '@/features/shared/PaymentPage';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ShopCommand } from '@/stores/shop/shopCommandApi';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { NVLLoaderWrapper } from '@/ui/nvl/progress/NVLProgress';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { useContextShop } from '../ShopContext';
import { CommandValidatedScreen } from './CommandValidatedScreen';
import { namesServer } from './paymentEnd';

/**
 * Created once, outside the component: a new navigator at each render would remount its screens
 * and lose their state.
 */
const Stack = createStackNavigator<Routes>();

/** Holds one screen at a time, so going back always leaves the shop. */
export function PaymentNavigator({ command }: { command: ShopCommand }) {
  const { localText } = useTranslation('PaymentNavigator');
  // The swap removes the payment screen from the stack, so nobody can step back into an ended
  // payment. The result screen also hides the header's back button and is left by its own button,
  // which appears once the order is settled.
  return (
    <Stack.Navigator {...useStackOptions()}>
      {command.isPaid ? (
        <Stack.Screen
          name="CommandValidatedScreen"
          options={{ title: localText.titleCommandValidatedScreen, headerLeft: () => null }}
        >
          {() => <CommandValidatedScreen shopCommandId={command.id} />}
        </Stack.Screen>
      ) : (
        <Stack.Screen name="PaymentScreen" options={{ title: localText.titlePayment }}>
          {() => <PaymentScreen command={command} />}
        </Stack.Screen>
      )}
    </Stack.Navigator>
  );
}

/** The provider's payment page. It ends at the app's own server, however the payment went. */
function PaymentScreen({ command }: { command: ShopCommand }) {
  const { clearCart, setShopCommand } = useContextShop();
  const [isLoading, setIsLoading] = useState(false);
  // `isPaid` says here that the payment page has ended, not that the payment succeeded. The cart
  // is therefore cleared after a refused payment too.
  const finish = () => {
    clearCart();
    setShopCommand({ ...command, isPaid: true });
  };
  // The end is recognised by the host name of `config.baseURL` in the visited address, with its
  // port ignored.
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
