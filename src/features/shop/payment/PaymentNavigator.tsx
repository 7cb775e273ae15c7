import { createStackNavigator } from '@react-navigation/stack';
import type { Routes } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ShopCommand } from '@/stores/shop/shopCommandApi';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { CommandValidatedScreen } from './CommandValidatedScreen';
import { PaymentScreen } from './PaymentScreen';

const Stack = createStackNavigator<Routes>();

/** Holds one screen at a time, so going back always leaves the shop. */
export function PaymentNavigator({ command }: { command: ShopCommand }) {
  const { localText } = useTranslation('PaymentNavigator');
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
