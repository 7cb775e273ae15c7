/*
 * Holds stacks for three features that can be tabs: planning, blog and notifications. Each
 * component mounts a navigator and fills it with the same screen groups that the home tab uses, so
 * a feature's routes are listed in one place for both. The initial route has to be among the
 * screens of the group.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { BlogStack } from '@/features/content/blog/BlogStack';
import { NotificationsStack } from '@/features/content/notifications/NotificationsStack';
import { CourseDetailsStack, PlanningStack } from '@/features/planning/PlanningStack';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { WebViewScreen } from './HomeNavigator';

/**
 * One Stack serves all three: it is only a set of components, and each mounted navigator keeps a
 * state of its own.
 */
const Stack = createStackNavigator<Routes>();

/** The planning as a tab of its own. */
export function PlanningNavigator() {
  const { localText } = useTranslation('HomeNavigator');
  // The home stack keeps the course details even when the planning has its tab, so they are a
  // group apart and have to be added here as well.
  return (
    <SafeAreaProvider>
      <Stack.Navigator
        initialRouteName="PlanningScreen"
        {...useStackOptions({}, { hasPalette: false })}
      >
        {useScreenGroup(PlanningStack, Stack)}
        {useScreenGroup(CourseDetailsStack, Stack)}
        <Stack.Screen
          name="webviewScreen"
          getComponent={() => WebViewScreen}
          options={{ title: localText.webviewScreenTitle }}
        />
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}

/** The blog as a tab of its own. */
export function BlogNavigator() {
  return (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName="BlogHomeScreen">
        {useScreenGroup(BlogStack, Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}

/** The notification centre as a tab of its own. */
export function NotificationsNavigator() {
  return (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName="NotificationScreen">
        {useScreenGroup(NotificationsStack, Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
