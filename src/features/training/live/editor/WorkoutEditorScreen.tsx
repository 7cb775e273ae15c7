/*
 * Wraps the shared training tabs in the editor's provider, which takes the route's params to open
 * the workout and supplies the tabs with data and actions through context, not props.
 */
import type { ScreenProps } from '@/app/navigation/routes';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { TrainingTabNavigator } from '../blocks/TrainingTabNavigator';
import { WorkoutEditorContextProvider } from './state/WorkoutEditorContextProvider';

export function WorkoutEditorScreen({ navigation, route }: ScreenProps<'WorkoutEditorScreen'>) {
  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      <WorkoutEditorContextProvider navigation={navigation} params={route.params}>
        <TrainingTabNavigator />
      </WorkoutEditorContextProvider>
    </PVLScreen>
  );
}
