/*
 * Adds, reformats and deletes single series in the edited workout. An edit first looks its target
 * up in the held record and stops if it is gone, then waits for a sheet or question if it has one,
 * and last hands `held.changeBlocks` a function that finds the item again by id.
 */
import { fieldsOf } from '../../../shared/set-editor/setDraft';
import { changeItem, findBlockExercise } from '../../blocks/blockLookups';
import { blockQuestions } from '../../blocks/blockQuestions';
import type { EditorTools } from './EditorTools';
import {
  getWorkoutBlockExerciseSeries,
  mapExercises,
  mapSeries,
  withSeriesCount,
} from './workoutEdits';

type AtSeries = { blockExerciseSeriesId: string };

export function seriesEdits({ held, modals, sheets, texts }: EditorTools) {
  const questions = blockQuestions(modals, texts);
  const find = (seriesId: string) => getWorkoutBlockExerciseSeries(held.record.get(), seriesId);

  return {
    async addSeries({ blockExerciseId }: { blockExerciseId: string }) {
      if (!findBlockExercise(held.record.get(), blockExerciseId)) return;
      // The new count is taken from the blocks passed in, not from the record checked above: three
      // series there become four.
      await held.changeBlocks((blocks) =>
        mapExercises(blocks, (exercises) =>
          changeItem(exercises, blockExerciseId, (entry) =>
            withSeriesCount(entry, entry.seriesFormats.length + 1),
          ),
        ),
      );
    },

    async editSeriesFormat({ blockExerciseSeriesId: id }: AtSeries) {
      const shown = find(id);
      if (!shown) return;
      const values = await sheets.displayExerciseReport({ fields: fieldsOf(shown) });
      await held.changeBlocks((blocks) =>
        mapSeries(blocks, (series) =>
          series.map((one) => (one.id === id ? { ...values, id } : one)),
        ),
      );
    },

    async displaySeriesActions({ blockExerciseSeriesId: id }: AtSeries) {
      if (!find(id)) return;
      // The result is not read, so only a rejection keeps the series.
      await questions.askSeriesDeletion();
      await held.changeBlocks((blocks) =>
        mapSeries(blocks, (series) => series.filter((one) => one.id !== id)),
      );
    },
  };
}
