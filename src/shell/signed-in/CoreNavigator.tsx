/*
 * Builds the root stack of the signed-in area. The tabs come first and so are the initial route;
 * the shop, media, nutrition and workout screens are their siblings in the stack, which lets them
 * cover the tab bar. The filters and the account deletion form a group that opens as modals. The
 * component also has the launch count updated when the app becomes active.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect } from 'react';
import type { Routes } from '@/app/navigation/routes';
import { AccountDeleteNavigator } from '@/features/account/deletion/AccountDeleteNavigator';
import { BlogFilterNavigator } from '@/features/content/blog/BlogFilterNavigator';
import { ImageViewerScreen } from '@/features/content/media/ImageViewerScreen';
import { VideoPlayerStack } from '@/features/content/media/VideoPlayerStack';
import { NutritionGate } from '@/features/nutrition/NutritionGate';
import { ShopFilterNavigator } from '@/features/shop/ShopFilterNavigator';
import { ShopGate } from '@/features/shop/ShopGate';
import { WorkoutFullScreenStack } from '@/features/training/WorkoutFullScreenStack';
import { followAppState } from '@/platform/appState';
import { useContextReview } from '@/stores/ReviewProvider';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { CoreTabNavigator } from './CoreTabNavigator';

const Stack = createStackNavigator<Routes>();

/** The root of the signed-in area: the tabs, and the screens that cover them. */
export function CoreNavigator() {
  const { updateLaunchCount } = useContextReview();
  // What followAppState returns serves as the cleanup, so a new updateLaunchCount replaces the old
  // subscription. The empty catch keeps a failed count from becoming an unhandled rejection.
  useEffect(
    () => followAppState((isActive) => isActive && updateLaunchCount().catch(() => {})),
    [updateLaunchCount],
  );

  // A group takes only the screenOptions of this result, whereas the navigator below spreads the
  // whole of its own.
  const modal = useStackOptions({ headerShown: false, presentation: 'modal' });
  // The calls to useStackOptions and useScreenGroup inside the JSX are hooks, so they have to run
  // at every render in the same order and cannot be put behind a condition.
  return (
    <Stack.Navigator {...useStackOptions({ headerShown: false })}>
      <Stack.Screen
        name="CoreTabNavigator"
        // The tabs stay mounted when the language changes: their own stacks renew their screens.
        layout={({ children }) => children}
        getComponent={() => CoreTabNavigator}
      />
      <Stack.Screen name="ShopGate" getComponent={() => ShopGate} />
      <Stack.Screen name="ImageViewerScreen" getComponent={() => ImageViewerScreen} />
      {useScreenGroup(VideoPlayerStack, Stack)}
      <Stack.Screen
        name="NutritionGate"
        layout={({ children }) => children}
        getComponent={() => NutritionGate}
      />
      {useScreenGroup(WorkoutFullScreenStack, Stack)}
      <Stack.Group screenOptions={modal.screenOptions}>
        <Stack.Screen name="BlogFilterNavigator" getComponent={() => BlogFilterNavigator} />
        <Stack.Screen name="ShopFilterNavigator" getComponent={() => ShopFilterNavigator} />
        <Stack.Screen name="AccountDeleteNavigator" getComponent={() => AccountDeleteNavigator} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
