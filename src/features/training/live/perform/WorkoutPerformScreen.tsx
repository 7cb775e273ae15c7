/*
 * Connects the route to the live workout: the provider opens the report that the parameters ask
 * for and guards the way out, while the navigator inside shows its blocks.
 */
import type { ScreenProps } from '@/app/navigation/routes';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { TrainingTabNavigator } from '../blocks/TrainingTabNavigator';
import { WorkoutPerformContextProvider } from './state/WorkoutPerformContextProvider';

export function WorkoutPerformScreen({ navigation, route }: ScreenProps<'WorkoutPerformScreen'>) {
  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      <WorkoutPerformContextProvider navigation={navigation} params={route.params}>
        <TrainingTabNavigator />
      </WorkoutPerformContextProvider>
    </PVLScreen>
  );
}
