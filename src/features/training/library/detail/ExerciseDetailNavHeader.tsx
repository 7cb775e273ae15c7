/*
 * Renders nothing itself, but sets the navigation title from the loaded exercise, so it has to sit
 * inside the exercise's provider.
 */
import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextExerciseDetail } from './ExerciseDetailProvider';

/** Titles the screen with the exercise's name. */
export function ExerciseDetailNavHeader({
  navigation,
}: Pick<ScreenProps<'ExerciseDetailScreen'>, 'navigation'>) {
  const { localText } = useTranslation('ExerciseStack');
  // An empty name falls back to the general title too, as || is used rather than ??.
  const title = useContextExerciseDetail().exerciseData.name || localText.titleDetail;
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return null;
}
