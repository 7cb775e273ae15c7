import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { HomeTemplateScreen } from '@/features/home/HomeTemplateScreen';
import { AccessCardStack } from '@/features/planning/access-card/AccessCardStack';
import { inCurrentLanguage } from '@/localization/LanguageBoundary';
import { useTranslation } from '@/localization/LocalizationProvider';
import { headerOptions } from '@/ui/navigation/headerOptions';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { WebViewScreen } from './WebViewScreen';

const Stack = createStackNavigator<Routes>();

/** The screens of the home tab. A feature joins with its group. */
export function HomeNavigator() {
  const { localText } = useTranslation('HomeNavigator');
  const { palette } = useContextTheme();
  const isMotionReduced = useReduceMotion();
  return (
    <SafeAreaProvider>
      <Stack.Navigator
        initialRouteName="HomeScreen"
        screenOptions={headerOptions(palette, isMotionReduced)}
        screenLayout={inCurrentLanguage}
      >
        <Stack.Screen
          name="HomeScreen"
          component={HomeTemplateScreen}
          options={{ headerShown: false }}
        />
        <Stack.Screen
          name="webviewScreen"
          component={WebViewScreen}
          options={{ title: localText.webviewScreenTitle }}
        />
        {useScreenGroup(AccessCardStack, Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
