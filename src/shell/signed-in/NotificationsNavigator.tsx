/*
 * Puts the notification screens into a stack that starts at NotificationScreen. The hook is handed
 * this very Stack, and its result has to include that initial route.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useNotificationsStack } from '@/features/content/notifications/useNotificationsStack';

const Stack = createStackNavigator<Routes>();

/** The notification centre as a tab of its own. */
export function NotificationsNavigator() {
  return (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName="NotificationScreen">
        {useNotificationsStack(Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
