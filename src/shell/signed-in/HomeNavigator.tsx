import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { AccessCardStack } from '@/features/planning/access-card/AccessCardStack';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { HomeScreen } from './HomeScreen';
import { WebViewScreen } from './WebViewScreen';

const Stack = createStackNavigator<Routes>();

/** The screens of the home tab. A feature joins with its group. */
export function HomeNavigator() {
  const { localText } = useTranslation('HomeNavigator');
  return (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName="HomeScreen" {...useStackOptions()}>
        <Stack.Screen
          name="HomeScreen"
          getComponent={() => HomeScreen}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name="webviewScreen"
          getComponent={() => WebViewScreen}
          options={{ title: localText.webviewScreenTitle }}
        />
        {useScreenGroup(AccessCardStack, Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
