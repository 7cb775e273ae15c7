import { useTranslation } from '@/localization/LocalizationProvider';
import { getStatLabelForKey, type StatKey } from '@/stores/reference/shareOptions';
import { useWorkoutShare } from './WorkoutShareProvider';

const statOrder: StatKey[] = ['repetition', 'duration', 'load', 'distance'];

/** The texts of the picture: the workout's name, the total put forward and the three others. */
export function useShareStats() {
  const { localText } = useTranslation('StatShare');
  const { mainStat, resumeData, workoutReport } = useWorkoutShare();
  const toStat = (key: StatKey) => ({
    key,
    value: resumeData[key],
    label: getStatLabelForKey(key, localText),
  });
  return {
    name: workoutReport?.name ?? '',
    main: toStat(mainStat),
    secondary: statOrder.filter((key) => key !== mainStat).map(toStat),
  };
}
