import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { Routes } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useScreenGroup } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { ExerciseStack } from './library/ExerciseStack';
import { QRCodeScreen } from './library/exercises/QRCodeScreen';
import { WorkoutReportStack } from './reports/WorkoutReportStack';
import { TrainingHomeScreen } from './TrainingHomeScreen';
import { WorkoutPackStack } from './workouts/WorkoutPackStack';
import { WorkoutStack } from './workouts/WorkoutStack';

const Stack = createStackNavigator<Routes>();

/** The screens of the training tab. */
export function TrainingNavigator() {
  const { localText } = useTranslation('TrainingNavigator');
  return (
    <SafeAreaProvider>
      <Stack.Navigator initialRouteName="WorkoutHomeScreen" {...useStackOptions()}>
        <Stack.Screen
          name="WorkoutHomeScreen"
          getComponent={() => TrainingHomeScreen}
          options={{ title: localText.titleHome }}
        />
        {useScreenGroup(ExerciseStack, Stack)}
        <Stack.Screen
          name="QrCodeScanScreen"
          getComponent={() => QRCodeScreen}
          options={{ title: localText.titleQrCodeScan }}
        />
        {useScreenGroup(WorkoutStack, Stack)}
        {useScreenGroup(WorkoutReportStack, Stack)}
        {useScreenGroup(WorkoutPackStack, Stack)}
      </Stack.Navigator>
    </SafeAreaProvider>
  );
}
