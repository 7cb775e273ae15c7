/*
 * Puts the two screens of the deletion into a stack of their own. The first asks for the
 * confirmation and, once the account is gone, replaces itself with the farewell. The farewell has
 * no header, and so no button there that would lead back.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { Routes } from '@/app/navigation/routes';
import { HeaderBackImageClose } from '@/ui/navigation/headerOptions';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { AccountDeletedScreen } from './AccountDeletedScreen';
import { AccountDeleteScreen } from './AccountDeleteScreen';

const Stack = createStackNavigator<Routes>();

/** The deletion of the account. Its parent presents it as a modal. */
export function AccountDeleteNavigator() {
  return (
    <Stack.Navigator {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="AccountDeleteScreen"
        getComponent={() => AccountDeleteScreen}
        options={{
          presentation: 'modal',
          headerBackImage: HeaderBackImageClose,
          title: '',
          // With the empty title and nothing rendered in its place, the header is left to the
          // close image.
          headerTitle: () => null,
        }}
      />
      <Stack.Screen
        name="AccountDeletedScreen"
        getComponent={() => AccountDeletedScreen}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  );
}
