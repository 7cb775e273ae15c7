import { useTranslation } from '@/localization/LocalizationProvider';
import { type ExerciseData, getExerciseData } from './exerciseData';

/** The exercise types, muscles and body-part tiles in the app's language. */
export function useExerciseData(): ExerciseData {
  const { localText } = useTranslation('ExerciseFilterSettingProvider');
  return getExerciseData(localText);
}
