import { useTranslation } from '@/localization/LocalizationProvider';
import { getTrainingData, type TrainingData } from './trainingData';

/** The measures and difficulty levels in the app's language. */
export function useTrainingData(): TrainingData {
  const { localText } = useTranslation('TrainingData');
  return getTrainingData(localText);
}
