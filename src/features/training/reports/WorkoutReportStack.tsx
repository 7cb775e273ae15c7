/*
 * Registers the report list and the report detail as screens of the Stack it is handed, under
 * shared options from useStackOptions. Each screen is given by a getComponent callback, which
 * React Navigation calls when it renders that screen.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { WorkoutReportListScreen } from './list/WorkoutReportListScreen';
import { WorkoutReportDetailScreen } from './WorkoutReportDetailScreen';
import { WorkoutReportEditButton } from './WorkoutReportEditButton';

/** The history of performed workouts. */
export function WorkoutReportStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('WorkoutReportStack');
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="WorkoutReportListScreen"
        getComponent={() => WorkoutReportListScreen}
        options={{ title: localText.titleWorkoutReportList }}
      />
      <Stack.Screen
        name="WorkoutReportDetailScreen"
        getComponent={() => WorkoutReportDetailScreen}
        options={({ route }) => ({
          title: '',
          // The route params are spread as the button's props, so the param and the prop must both
          // be called workoutReportId.
          headerRight: () => <WorkoutReportEditButton {...route.params} />,
        })}
      />
    </Stack.Group>
  );
}
