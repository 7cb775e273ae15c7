/*
 * Registers the workout list and the workout detail as one group of the stack that the caller
 * passes in. The list's header carries the button that creates a workout, while the detail starts
 * with a blank title.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { WorkoutDetailScreen } from './detail/WorkoutDetailScreen';
import { CreateWorkoutButton } from './list/CreateWorkoutButton';
import { WorkoutListScreen } from './list/WorkoutListScreen';

/** The list of workouts and their detail, for a stack that takes them in. */
export function WorkoutStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('WorkoutStack');
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="WorkoutListScreen"
        getComponent={() => WorkoutListScreen}
        options={{
          title: localText.titleWorkoutList,
          // The header hands over its own tint, so that the button's label and icon match the rest
          // of the header.
          headerRight: ({ tintColor }) => <CreateWorkoutButton tintColor={tintColor} />,
        }}
      />
      <Stack.Screen
        name="WorkoutDetailScreen"
        getComponent={() => WorkoutDetailScreen}
        options={{ title: '' }}
      />
    </Stack.Group>
  );
}
