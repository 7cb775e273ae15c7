import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { inCurrentLanguage } from '@/localization/LanguageBoundary';
import { useTranslation } from '@/localization/LocalizationProvider';
import { headerOptions } from '@/ui/navigation/headerOptions';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { MenuScreen } from './MenuScreen';

const Stack = createStackNavigator();

export function MenuNavigator() {
  const { localText } = useTranslation('MenuNavigator');
  const { palette } = useContextTheme();
  const isMotionReduced = useReduceMotion();
  return (
    <SafeAreaProvider>
      <Stack.Navigator
        screenOptions={headerOptions(palette, isMotionReduced)}
        screenLayout={inCurrentLanguage}
      >
        <Stack.Screen
          name="MenuScreen"
          component={MenuScreen}
          options={{ title: localText.titleScreen, headerShown: false }}
        />
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
