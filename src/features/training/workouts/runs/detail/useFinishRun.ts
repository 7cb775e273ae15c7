/*
 * Provides the function behind the finish buttons, together with a flag that is true while its
 * request is under way. The function asks first, then either saves a finish date or, after a
 * second question, deletes the run, and only then leaves the screen.
 */
import { useState } from 'react';
import type { RequestPair } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { showFailure } from '@/features/shared/showFailure';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  deleteWorkoutPackReport,
  editWorkoutPackReport,
  type WorkoutPackReport,
} from '@/stores/workout-pack/workoutPackReportApi';
import { useLeaveScreen } from '@/ui/navigation/useLeaveScreen';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { countSessions } from '../runFacts';

/** Asks whether to finish or abandon a run, does it, and leaves the run's screen. */
export function useFinishRun(run: WorkoutPackReport): [finish: () => void, isSending: boolean] {
  const { localText } = useTranslation('WorkoutPackReportDetailScreen');
  const { displayButtons, displayConfirm } = useContextModal();
  const { close, replaceWith } = useLeaveScreen();
  const [isSending, setIsSending] = useState(false);

  // The flag covers the request alone, not the time the dialogs are open. It is cleared on failure
  // as well, and the rejection still passes through, so the navigation after the await is skipped.
  const send = ([request]: RequestPair<unknown>) => {
    setIsSending(true);
    return request.finally(() => setIsSending(false));
  };

  const [finish] = useAction(async () => {
    const { workoutCount, workoutDoneCount } = countSessions(run);
    // The plural form depends on the done count: with 3 of 12 done, the list holds the text for 3,
    // then 12. Both dialogs use it.
    const progress = [fillPluralRules(localText.finishText1, workoutDoneCount), workoutCount];
    const choice = await displayButtons({
      iconName: 'flag',
      title: localText.finishTitle,
      text: fillString(localText.finishText2, progress),
      buttons: [
        {
          id: 'finishWorkoutPackReport',
          tag: 'p',
          size: 'l',
          title: localText.finishWorkoutPackReport,
        },
        { id: 'dropWorkoutPackReport', tag: 't', title: localText.dropWorkoutPackReport },
      ],
    });
    if (choice === 'finishWorkoutPackReport') {
      // The date must be saved before the finished screen opens, because that screen loads the run
      // again by its id.
      await send(editWorkoutPackReport(run.id, { finishedAt: new Date().toISOString() }));
      return replaceWith('WorkoutPackReportFinishedScreen', { workoutPackReportId: run.id });
    }
    // The result is not read: the deletion below is sent once this promise resolves, and only a
    // rejection prevents it.
    await displayConfirm({
      iconName: 'exit-run',
      title: localText.deleteTitle,
      text: fillString(localText.deleteText2, progress),
      confirmLabel: localText.deleteButton,
      confirmThemeShade: 'md',
    });
    await send(deleteWorkoutPackReport(run.id));
    close();
  }, showFailure);
  return [finish, isSending];
}
