/*
 * Asks how a live workout should end, has the record saved or removed through `held`, then calls
 * the matching exit. `finishPerform` is the entry: it picks the question, and the answer's id
 * names the function to run. Finishing and dropping leave after a successful save, while
 * `navigateOut` leaves at once. The closure's flags carry state between presses, and `mayLeave`
 * reads one of them.
 */
import { fillString } from '@/localization/textFunctions';
import { countSeriesDone } from '../live-and-editor/blockLookups';
import type { WorkoutReportNotes } from './ModalWorkoutReportNotes';
import type { PerformTools } from './WorkoutPerformContext';

/** Where the screen goes after each way of ending. */
type Exits = { onFinished(): void; onDropped(): void; onLeft(): void };

/** The end of a live workout: finished, dropped, or left in progress. One for each visit. */
export function createEnding({ held, modals, sheets, texts }: PerformTools, exits: Exits) {
  // Outlives a failed save, so the next attempt opens the notes sheet with what was entered
  // before.
  let unsavedNotes: WorkoutReportNotes | undefined;
  let isSaving = false;
  let forceQuit = false;

  // The lookup gives the total first and the text wants the done count first: [12, 5] fills in 5,
  // then 12.
  function counted(text: string): string {
    const [total, done] = countSeriesDone(held.getExpected());
    return fillString(text, [done, total]);
  }

  // The flag goes up before the exit runs, so `mayLeave` already answers true if the exit triggers
  // that check.
  function leave(exit: () => void) {
    forceQuit = true;
    exit();
  }

  async function leaveOnceSaved(saving: Promise<boolean>, exit: () => void) {
    isSaving = true;
    const isSaved = await saving;
    isSaving = false;
    if (isSaved) leave(exit);
  }

  async function finishWorkoutPerform(failedBefore: number) {
    unsavedNotes = await sheets.displayWorkoutReportNotes(unsavedNotes);
    const { comment, ...ratings } = unsavedNotes;
    // An empty comment is left out of the fields instead of being sent as an empty string.
    const fields = {
      reportDate: new Date().toISOString(),
      ...ratings,
      ...(comment && { comment }),
    };
    await leaveOnceSaved(held.finish(fields, failedBefore), exits.onFinished);
  }

  async function dropWorkoutPerform() {
    await modals.displayConfirm({
      iconName: 'exit-run',
      title: texts.deleteReportSeriesTitle.one,
      text: counted(texts.dropWorkoutReportConfirmText),
      confirmLabel: texts.deleteLabel,
      confirmThemeShade: 'md',
    });
    await leaveOnceSaved(held.removeWorkoutReport(), exits.onDropped);
  }

  const askEnd = () =>
    modals.displayButtons({
      iconName: 'flag',
      title: texts.confirmFinishWorkoutReport,
      text: counted(texts.countSeriesDone),
      buttons: [
        { id: 'finishWorkoutPerform', tag: 'p', title: texts.finishWorkoutPerform },
        { id: 'dropWorkoutPerform', tag: 't', title: texts.dropWorkoutPerform },
        { id: 'navigateOut', tag: 't', title: texts.navigateOut },
      ] as const,
    });

  const askEndOfEditing = () =>
    modals.displayButtons({
      iconName: 'floppy',
      title: texts.confirmEditWorkoutReport,
      text: texts.confirmFinishEditConfirmInfo,
      buttons: [{ id: 'navigateOut', tag: 'p', title: texts.saveAndQuit }] as const,
    });

  return {
    mayLeave: () => forceQuit || Boolean(held.record.get().reportDate),

    async finishPerform(): Promise<void> {
      if (isSaving) return;
      // Counted before the question opens, so failures that arrive while it is open are not part
      // of this number.
      const failedBefore = held.countFailed();
      const choice = await (held.record.get().reportDate ? askEndOfEditing() : askEnd());
      if (choice === 'navigateOut') leave(exits.onLeft);
      else await { finishWorkoutPerform, dropWorkoutPerform }[choice](failedBefore);
    },
  };
}
