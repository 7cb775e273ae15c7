/*
 * Shows a locked page in place of the member area, as the single screen of its own stack. The page
 * has nothing but an icon and a translated message.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { untitled } from './untitled';

/**
 * Created once, outside of the component: a stack made during rendering would be a new component
 * type each time and would remount its screens.
 */
const Stack = createStackNavigator<Routes>();

function ForbiddenScreen() {
  const { localText } = useTranslation('ForbiddenScreen');
  return (
    <PVLScreen themeShade="s1">
      <PVLEmptyListView icon="lock-outline" title={localText.error} />
    </PVLScreen>
  );
}

export function ForbiddenNavigator() {
  return (
    <SafeAreaProvider>
      <Stack.Navigator {...useStackOptions(untitled, { hasPalette: false })}>
        <Stack.Screen name="ForbiddenScreen" getComponent={() => ForbiddenScreen} />
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
