/*
 * Gives the planning a stack that opens on PlanningScreen, with a web page screen beside the
 * planning's own. The planning screens come from a hook that is handed this Stack, and they become
 * children of the same navigator.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { usePlanningStack } from '@/features/planning/usePlanningStack';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { WebViewScreen } from './WebViewScreen';

const Stack = createStackNavigator<Routes>();

/** The planning as a tab of its own. */
export function PlanningNavigator() {
  // The web page's title is read from the home's texts, so both stacks show the same one.
  const { localText } = useTranslation('HomeNavigator');
  const planning = usePlanningStack(Stack);
  return (
    <SafeAreaProvider>
      <Stack.Navigator
        initialRouteName="PlanningScreen"
        {...useStackOptions({}, { hasPalette: false })}
      >
        {planning}
        <Stack.Screen
          name="webviewScreen"
          getComponent={() => WebViewScreen}
          options={{ title: localText.webviewScreenTitle }}
        />
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
