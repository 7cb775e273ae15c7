/*
 * Offers the changes to a single series: tick, values, adding and removing. Ticks and new values
 * take the same path through `editExerciseReport`, which deals with the countdown before it sends
 * the change. The other two patch the report directly.
 */
import type { ExerciseReportChanges } from '@/stores/exercise/exerciseReportApi';
import type { MeasureValues } from '@/stores/reference/trainingData';
import { fieldsOf, type SetValues } from '../../../shared/set-editor/setDraft';
import { findBlockExercise } from '../../blocks/blockLookups';
import { blockQuestions } from '../../blocks/blockQuestions';
import { getCountdown } from '../../countdown/getCountdown';
import type { PerformTools } from './PerformTools';
import { nextSeriesFormat, withSeriesChange } from './reportRules';

type AtSeries = { exerciseReportId: string };
type ShownSeries = AtSeries & { format?: MeasureValues | null };

export function seriesOperations({ held, drafts, modals, sheets, texts }: PerformTools) {
  const questions = blockQuestions(modals, texts);

  /** The countdown starts at once, whatever the network does. */
  function editExerciseReport({ exerciseReportId, ...changes }: AtSeries & ExerciseReportChanges) {
    // Null means that a tick is removed, which must not start a rest. A change of values alone has
    // no date at all and does go on.
    if (changes.reportDate !== null) {
      // The held record gets the change only when the server accepts it, so the countdown is
      // worked out from a report with the change already applied.
      const changed = withSeriesChange(held.record.get(), exerciseReportId, changes);
      sheets.displayCountdown(getCountdown({ exerciseReportId }, changed));
    }
    // The promise is returned so that the row can show its spinner and the draft can follow the
    // outcome of the save.
    return held.sendExerciseReportEdit(exerciseReportId, changes);
  }

  return {
    editExerciseReport,

    // Unsaved values from an earlier try are shown before the stored ones. Only the values are
    // sent, without a date.
    editExerciseReportFormat: ({ exerciseReportId, format }: ShownSeries) =>
      drafts.askAndSave<SetValues>(
        `values ${exerciseReportId}`,
        (draft) => sheets.displayExerciseReport({ fields: fieldsOf(draft ?? format) }),
        (values) => editExerciseReport({ exerciseReportId, format: values }),
      ),

    async addSeries({ blockExerciseId }: { blockExerciseId: string }) {
      // A function, because it is used twice: now, to stop if the exercise has gone, and again
      // when the change is built, to copy the latest values.
      const find = () => findBlockExercise(held.record.get(), blockExerciseId)?.entry;
      if (!find()) return;
      // The values to copy may still be on their way to the server.
      await held.patchWorkoutReport(() => ({
        type: 'blocks.exercises.exerciseReport+add',
        payload: { location: { blockExerciseId }, data: { format: nextSeriesFormat(find()) } },
      }));
    },

    async optionActionSeries({ exerciseReportId }: AtSeries) {
      // The answer itself is not used: the removal is sent if the question resolves, and a
      // rejection ends the method here.
      await questions.askSeriesDeletion();
      await held.patchWorkoutReport({
        type: 'blocks.exercises.exerciseReport+remove',
        payload: { location: { exerciseReportId } },
      });
    },
  };
}
