/*
 * Registers the list and detail screens in a group of the stack it is given, so both join the
 * parent's navigation instead of opening a nested one. The titles come from the translations, and
 * `getComponent` hands over each screen through a function.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ScreenGroupProps } from '@/ui/navigation/useScreenGroup';
import { useStackOptions } from '@/ui/navigation/useStackOptions';
import { ExerciseDetailScreen } from './detail/ExerciseDetailScreen';
import { ExerciseListScreen } from './exercises/ExerciseListScreen';

/** The screens of the exercise library, for a stack that takes them in. */
export function ExerciseStack({ stack: Stack }: ScreenGroupProps) {
  const { localText } = useTranslation('ExerciseStack');
  return (
    <Stack.Group {...useStackOptions({}, { hasPalette: false })}>
      <Stack.Screen
        name="ExerciseListScreen"
        getComponent={() => ExerciseListScreen}
        options={{ title: localText.titleList }}
      />
      <Stack.Screen
        name="ExerciseDetailScreen"
        getComponent={() => ExerciseDetailScreen}
        options={{ title: localText.titleDetail }}
      />
    </Stack.Group>
  );
}
