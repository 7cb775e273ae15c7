import { useAction } from '@/app/loading/useAction';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  deleteWorkoutPackReport,
  editWorkoutPackReport,
  type WorkoutPackReport,
} from '@/stores/workout-pack/workoutPackReportApi';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { useLeaveScreen } from '../../common/useLeaveScreen';
import { countSessions } from '../runFacts';

/** Asks whether to finish or abandon a run, does it, and leaves the run's screen. */
export function useFinishRun(run: WorkoutPackReport): () => void {
  const { localText } = useTranslation('WorkoutPackReportDetailScreen');
  const { displayButtons, displayConfirm } = useContextModal();
  const { close, replaceWith } = useLeaveScreen();

  const [finish] = useAction(async () => {
    const { workoutCount, workoutDoneCount } = countSessions(run);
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
      await editWorkoutPackReport(run.id, { finishedAt: new Date().toISOString() })[0];
      return replaceWith('WorkoutPackReportFinishedScreen', { workoutPackReportId: run.id });
    }
    await displayConfirm({
      iconName: 'exit-run',
      title: localText.deleteTitle,
      text: fillString(localText.deleteText2, progress),
      confirmLabel: localText.deleteButton,
      confirmThemeShade: 'md',
    });
    await deleteWorkoutPackReport(run.id)[0];
    close();
  });
  return finish;
}
