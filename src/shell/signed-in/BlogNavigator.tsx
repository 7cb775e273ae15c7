/*
 * Gives the blog's screens a stack that opens on BlogHomeScreen, inside a safe area provider that
 * measures the insets of the tab's own area.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useBlogStack } from '@/features/content/blog/useBlogStack';

const Stack = createStackNavigator<Routes>();

/** The blog as a tab of its own. */
export function BlogNavigator() {
  return (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName="BlogHomeScreen">{useBlogStack(Stack)}</Stack.Navigator>
    </SafeAreaProvider>
  );
}
