/*
 * Declares one stack navigator whose screens fall into four sets: the home and the club detail
 * with options of their own, the account screens that useScreenGroup draws from AccountStack, a
 * group without headers, and a group shown as modals. Each screen written out here hands over its
 * component through getComponent, which React Navigation calls when it renders that screen. The
 * hooks supply the options and the account screens, so they run on each render of the navigator.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { Routes } from '@/app/navigation/routes';
import { AccountStack } from '@/features/account/AccountStack';
import { AccountDeleteNavigator } from '@/features/account/deletion/AccountDeleteNavigator';
import { ImageViewerScreen } from '@/features/content/media/ImageViewerScreen';
import { MemberAreaGate } from '@/features/member-area/gate/MemberAreaGate';
import { ClubDetailScreen } from '@/features/planning/club/ClubDetailScreen';
import { ShopFilterNavigator } from '@/features/shop/ShopFilterNavigator';
import { ShopGate } from '@/features/shop/ShopGate';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { RestrictedHomeScreen } from './RestrictedHomeScreen';

/**
 * Created once at module level: a stack made during render would be a new component type each
 * time, and React would remount it and lose the navigation state.
 */
const Stack = createStackNavigator<Routes>();

/** All that a member can open whose registration the club has yet to complete. */
export function RestrictedNavigator() {
  const { localText } = useTranslation('ClubDetailStack');
  // Only the screenOptions of this result are used, since a Stack.Group takes no other navigator
  // props; the navigator below spreads its whole result instead.
  const modal = useStackOptions(
    { headerShown: false, presentation: 'modal' },
    { hasPalette: false },
  );
  // Two more hooks run inside this JSX, so no early return or condition may come before it.
  // useScreenGroup is called as a function because a navigator accepts only screens, groups and
  // fragments as direct children, not a wrapping component.
  return (
    <Stack.Navigator {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="RestrictedHomeScreen"
        getComponent={() => RestrictedHomeScreen}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name="ClubDetailScreen"
        getComponent={() => ClubDetailScreen}
        options={{ title: localText.titleScreen }}
      />
      {useScreenGroup(AccountStack, Stack)}
      <Stack.Group screenOptions={{ headerShown: false }}>
        <Stack.Screen name="MemberAreaGate" getComponent={() => MemberAreaGate} />
        <Stack.Screen name="ShopGate" getComponent={() => ShopGate} />
        <Stack.Screen name="ImageViewerScreen" getComponent={() => ImageViewerScreen} />
      </Stack.Group>
      <Stack.Group screenOptions={modal.screenOptions}>
        <Stack.Screen name="AccountDeleteNavigator" getComponent={() => AccountDeleteNavigator} />
        <Stack.Screen name="ShopFilterNavigator" getComponent={() => ShopFilterNavigator} />
      </Stack.Group>
    </Stack.Navigator>
  );
}
