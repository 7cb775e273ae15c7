import type { ExerciseReportChanges } from '@/stores/exercise/exerciseReportApi';
import type { MeasureValues } from '@/stores/reference/trainingData';
import { findBlockExercise } from '../../blocks/blockLookups';
import { blockQuestions } from '../../blocks/blockQuestions';
import { getCountdown } from '../../countdown/getCountdown';
import { askSeriesValues } from '../../sheets/askSeriesValues';
import type { PerformTools } from './PerformTools';
import { nextSeriesFormat, withSeriesChange } from './reportRules';

type AtSeries = { exerciseReportId: string };

export function seriesOperations({ held, modals, sheets, texts }: PerformTools) {
  const questions = blockQuestions(modals, texts);

  /** The countdown starts at once, whatever the network does. */
  function editExerciseReport({ exerciseReportId, ...changes }: AtSeries & ExerciseReportChanges) {
    if (changes.reportDate !== null) {
      const changed = withSeriesChange(held.record.get(), exerciseReportId, changes);
      sheets.displayCountdown(getCountdown({ exerciseReportId }, changed));
    }
    return held.sendExerciseReportEdit(exerciseReportId, changes);
  }

  return {
    editExerciseReport,

    async editExerciseReportFormat(shown: AtSeries & { format?: MeasureValues | null }) {
      const format = await askSeriesValues(sheets, shown.format);
      await editExerciseReport({ exerciseReportId: shown.exerciseReportId, format });
      return { format };
    },

    async addSeries({ blockExerciseId }: { blockExerciseId: string }) {
      const found = findBlockExercise(held.record.get(), blockExerciseId);
      if (!found) return;
      await held.patchWorkoutReport({
        type: 'blocks.exercises.exerciseReport+add',
        payload: { location: { blockExerciseId }, data: { format: nextSeriesFormat(found.entry) } },
      });
    },

    async optionActionSeries({ exerciseReportId }: AtSeries) {
      await questions.askSeriesDeletion();
      await held.patchWorkoutReport({
        type: 'blocks.exercises.exerciseReport+remove',
        payload: { location: { exerciseReportId } },
      });
    },
  };
}
