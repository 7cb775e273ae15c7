/*
 * Asks for the unfinished runs and returns an action to press together with a flag on whether
 * those runs are known. The action reads the runs held by the latest render, so a caller should
 * wait for the flag; before that the question would be skipped.
 */
import { useAction } from '@/app/loading/useAction';
import { useFocusLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { workoutPackReportSearch } from '@/stores/workout-pack/workoutPackReportApi';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';

/** Leads to the scheduler, after a word of warning to a member who already follows other packs. */
export function useJoinPack(workoutPackId: string) {
  const { localText } = useTranslation('WorkoutPackDetailScreen');
  const { displayButtons } = useContextModal();
  const {
    value: runs,
    isLoading,
    error,
  } = useFocusLoad(() => workoutPackReportSearch({ isFinished: false }), [], {
    retriesOffline: true,
  });

  const [join] = useAction(async () => {
    // Runs not loaded yet count like an empty list here. With 2 unfinished runs, the title is
    // filled with the plural form for 2.
    if (runs?.length) {
      const choice = await displayButtons({
        iconName: 'cards-variant',
        title: fillPluralRules(localText.confirmMultiActiveWorkoutPackTitle, runs.length),
        text: localText.confirmMultiActiveWorkoutPackText,
        buttons: [
          {
            id: 'startWorkoutPack',
            tag: 'p',
            size: 'l',
            title: localText.confirmMultiActiveWorkoutPackStart,
          },
          {
            id: 'seeWorkoutPackReportList',
            tag: 't',
            title: localText.confirmMultiActiveWorkoutPackSee,
          },
        ],
      });
      if (choice === 'seeWorkoutPackReportList') return openRoute('WorkoutPackReportListScreen');
    }
    return openRoute('WorkoutPackSchedulerScreen', { workoutPackId });
  });

  // An empty list is truthy, so zero runs still count as known.
  return { join, isCounted: Boolean(runs) && !isLoading && !error };
}
