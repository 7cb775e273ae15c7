/*
 * Offers the actions on the exercises of a block, from the menu of one exercise to adding new
 * ones. The menu yields a key, the key selects an action, and the action gets the exercise's entry
 * together with its block. Most actions ask something and then patch or reorder the held report,
 * while instructions and history only open a sheet. Picked exercises arrive later through a
 * callback.
 */
import type { WorkoutReportBlockExercise } from '@/stores/workout-report/workoutReport';
import type { BlockExerciseChange } from '@/stores/workout-report/workoutReportChanges';
import { changeItem, findBlock, findBlockExercise } from '../../blocks/blockLookups';
import { blockQuestions } from '../../blocks/blockQuestions';
import { inOrder } from '../../blocks/inOrder';
import { type PickerAnswer, pickExercises } from '../../picker/pickExercises';
import { confirmDeleteReportSeries } from './confirmDeleteReportSeries';
import type { PerformTools } from './PerformTools';
import { countDone } from './reportRules';

/**
 * Entries without `inSuperset` appear in both menus. A superset thus shows four actions and a
 * plain exercise five: in a superset the comment belongs to the block, and no rest time is offered
 * per exercise.
 */
const exerciseActions = [
  { key: 'editSupersetComment', iconL: 'pen', inSuperset: true },
  { key: 'editComment', iconL: 'pen', inSuperset: false },
  { key: 'editExerciseRestTime', iconL: 'timelapse', inSuperset: false },
  { key: 'displayInstructions', iconL: 'information-outline' },
  { key: 'sortExercises', iconL: 'swap-vertical' },
  { key: 'deleteExercise', iconL: 'delete-circle', themeShade: 'sd' },
] as const;

const subjectOf = ({ exercise }: WorkoutReportBlockExercise) => ({
  exerciseId: exercise.id,
  exerciseName: exercise.name,
});

export function exerciseOperations(tools: PerformTools) {
  const { held, drafts, modals, sheets, texts } = tools;
  const questions = blockQuestions(modals, texts);
  const find = (blockExerciseId: string) => findBlockExercise(held.record.get(), blockExerciseId);

  // Shared by blocks and exercises. The text shown is the draft if there is one, else the stored
  // comment, else nothing. The id in the key keeps their drafts apart.
  const editCommentOf = (
    { id, athleteComment }: { id: string; athleteComment?: string | null },
    title: string | null | undefined,
    save: (athleteComment: string) => Promise<boolean>,
  ) =>
    drafts.askAndSave<string>(
      `comment ${id}`,
      (draft) =>
        modals.displayEditText({
          title: title ?? '',
          textValue: draft ?? athleteComment ?? '',
          multiline: true,
        }),
      save,
    );

  const change = (blockExerciseId: string, data: BlockExerciseChange) =>
    held.patchWorkoutReport({
      type: 'blocks.exercises',
      payload: { location: { blockExerciseId }, data },
    });

  type Action = (place: NonNullable<ReturnType<typeof find>>) => Promise<unknown>;
  // The record type demands one action for each key of the menu, so a new menu entry without an
  // action does not compile.
  const actions: Record<(typeof exerciseActions)[number]['key'], Action> = {
    // Saved on the block, not on the exercise whose menu was opened.
    editSupersetComment: ({ block }) =>
      editCommentOf(block, block.name, (athleteComment) =>
        held.patchWorkoutReport({
          type: 'blocks',
          payload: { location: { blockId: block.id }, data: { athleteComment } },
        }),
      ),
    editComment: ({ entry }) =>
      editCommentOf(entry, entry.exercise.name, (athleteComment) =>
        change(entry.id, { athleteComment }),
      ),
    async editExerciseRestTime({ entry }) {
      const seconds = await questions.askSeriesRestTime(entry.exercise.seriesRecoveryTime);
      await change(entry.id, { seriesRecoveryTime: seconds });
    },
    displayInstructions: ({ entry }) => sheets.displayExerciseInstructions(subjectOf(entry)),
    async sortExercises({ block }) {
      const ids = await questions.askOrder(
        block.exercises.map(({ id, exercise }) => ({ id, name: exercise.name })),
      );
      // Only this block's exercises are put in the new order. The other blocks pass through as
      // they are when the change is made.
      await held.reorder((blocks) =>
        changeItem(blocks, block.id, (one) => ({ ...one, exercises: inOrder(one.exercises, ids) })),
      );
    },
    async deleteExercise({ entry }) {
      // Rejects when the member keeps the ticked series, so the removal below is not reached. With
      // no ticks it goes straight on.
      await confirmDeleteReportSeries(tools, countDone(entry.exerciseReports));
      await held.patchWorkoutReport({
        type: 'blocks.exercises+remove',
        payload: { location: { blockExerciseId: entry.id } },
      });
    },
  };

  async function addPicked(blockId: string, answer: PickerAnswer) {
    // A superset goes first: if the answer held both lists, the plain one would be ignored.
    // Without an answer, or with empty lists, nothing is sent.
    if (answer?.addSuperset?.length) {
      // A superset becomes a new block, and `blockId` plays no part. With one block present, its
      // name ends in 2.
      const name = `${texts.supersetName}${held.record.get().blocks.length + 1}`;
      const { supersetRepetition, addSuperset: exerciseIds } = answer;
      await held.patchWorkoutReport({
        type: 'blocks+add',
        payload: { data: { name, supersetRepetition, exerciseIds } },
      });
    } else if (answer?.addExercise?.length) {
      // Plain exercises join the block from which the picker was opened.
      await held.patchWorkoutReport({
        type: 'blocks.exercises+add',
        payload: { location: { blockId }, data: { exerciseIds: answer.addExercise } },
      });
    }
  }

  return {
    // Returns without waiting for the picker. The block's name is only handed to the picker, while
    // the id decides where the exercises go.
    addExercise({ blockId }: { blockId: string }) {
      const block = findBlock(held.record.get(), blockId);
      if (block) pickExercises(block.name, (answer) => addPicked(blockId, answer));
    },

    async displayExerciseActions(at: { blockExerciseId: string; isSuperset?: boolean }) {
      if (!find(at.blockExerciseId)) return;
      // For an exercise outside a superset `isSuperset` may be missing, and `Boolean` turns that
      // into false so that the comparison still works.
      const { key } = await modals.displayActions({
        actions: exerciseActions
          .filter((one) => !('inSuperset' in one) || one.inSuperset === Boolean(at.isSuperset))
          .map((one) => ({ ...one, title: texts.exerciseActions[one.key] })),
      });
      // Looked up again after the menu closes, so that the action gets the current entry and is
      // skipped if the exercise has gone.
      const place = find(at.blockExerciseId);
      if (place) await actions[key](place);
    },

    displayExerciseHistory: (entry: WorkoutReportBlockExercise) =>
      sheets.displayExerciseHistory(subjectOf(entry)),
  };
}
