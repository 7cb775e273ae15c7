/*
 * Builds the stack of screens that can be reached from the menu, with MenuScreen first. Screen
 * groups of other features are merged into the same navigator and share its options, and the body
 * report sits in a group with options of its own. The club's custom view decides whether the
 * member area belongs to this stack.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { AccountStack } from '@/features/account/AccountStack';
import { InbodyScreen } from '@/features/assessments/body-report/InbodyScreen';
import { FormReportStack } from '@/features/assessments/FormReportStack';
import { TimerStack } from '@/features/assessments/stopwatch/TimerStack';
import { MemberAreaGate } from '@/features/member-area/gate/MemberAreaGate';
import { ProductStack } from '@/features/member-area/products/ProductStack';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/club/CustomViewProvider';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { MenuScreen } from './MenuScreen';

const Stack = createStackNavigator<Routes>();

/**
 * useStackOptions and useScreenGroup are hooks called inside the JSX. They must stay outside any
 * condition, so that their order is the same on each render. The groups are called as functions
 * and not rendered as components, because a navigator accepts only screens, groups and fragments
 * as direct children.
 */
export function MenuNavigator() {
  const { localText } = useTranslation('MenuNavigator');
  // With 'memberArea' among the bottom tabs, this stack does not register MemberAreaGate; without
  // it, the gate is a screen here.
  const { customBottomTabs } = useContextCustomView();
  return (
    <SafeAreaProvider>
      <Stack.Navigator {...useStackOptions()}>
        <Stack.Screen
          name="MenuScreen"
          getComponent={() => MenuScreen}
          options={{ title: localText.titleScreen, headerShown: false }}
        />
        {useScreenGroup(AccountStack, Stack)}
        {useScreenGroup(FormReportStack, Stack)}
        {useScreenGroup(TimerStack, Stack)}
        <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
          <Stack.Screen
            name="InbodyScreen"
            getComponent={() => InbodyScreen}
            options={{ title: localText.inBodyScreen }}
          />
        </Stack.Group>
        {useScreenGroup(ProductStack, Stack)}
        {customBottomTabs.includes('memberArea') ? null : (
          <Stack.Screen
            name="MemberAreaGate"
            getComponent={() => MemberAreaGate}
            options={{ headerShown: false }}
          />
        )}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
