import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useAccountStack } from '@/features/account/useAccountStack';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { MenuScreen } from './MenuScreen';

const Stack = createStackNavigator<Routes>();

export function MenuNavigator() {
  const { localText } = useTranslation('MenuNavigator');
  return (
    <SafeAreaProvider>
      <Stack.Navigator {...useStackOptions()}>
        <Stack.Screen
          name="MenuScreen"
          getComponent={() => MenuScreen}
          options={{ title: localText.titleScreen, headerShown: false }}
        />
        {useAccountStack({ stack: Stack })}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
