import { createStackNavigator } from '@react-navigation/stack';
import { headerOptions } from '@/ui/navigation/headerOptions';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import { useReduceMotion } from '@/ui/theme/useReduceMotion';
import { CoreTabNavigator } from './CoreTabNavigator';

const Stack = createStackNavigator();

/** The root of the signed-in area: the tabs, and the screens that cover them. */
export function CoreNavigator() {
  const { palette } = useContextTheme();
  const isMotionReduced = useReduceMotion();
  return (
    <Stack.Navigator
      screenOptions={headerOptions(palette, isMotionReduced, { headerShown: false })}
    >
      <Stack.Screen name="CoreTabNavigator" component={CoreTabNavigator} />
    </Stack.Navigator>
  );
}
