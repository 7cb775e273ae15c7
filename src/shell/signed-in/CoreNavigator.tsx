import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import type { Routes } from '@/app/navigation/routes';
import { followAppState } from '@/platform/appState';
import { useContextReview } from '@/stores/review/ReviewProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { CoreTabNavigator } from './CoreTabNavigator';

const Stack = createStackNavigator<Routes>();

/** The root of the signed-in area: the tabs, and the screens that cover them. */
export function CoreNavigator() {
  const { updateLaunchCount } = useContextReview();
  useEffect(
    () => followAppState((isActive) => isActive && updateLaunchCount().catch(() => {})),
    [updateLaunchCount],
  );

  return (
    <Stack.Navigator {...useStackOptions({ headerShown: false })}>
      <Stack.Screen
        name="CoreTabNavigator"
        // The tabs stay mounted when the language changes: their own stacks renew their screens.
        layout={({ children }) => children}
        getComponent={() => CoreTabNavigator}
      />
    </Stack.Navigator>
  );
}
