/*
 * Builds the actions that a member can perform on the blocks, exercises and series of a report in
 * progress. An action typically finds its target, asks through a sheet or dialog, and then sends a
 * patch operation through held, which is shared by all three groups. Because the report can change
 * while a question is open, some actions look up their target again before saving. Removals that
 * would lose ticked series pass through one confirmation, whose rejection ends the action before
 * anything is sent.
 */
import { fillPluralRules } from '@/localization/formats';
import type { MeasureValues } from '@/stores/reference/trainingData';
import type { ExerciseReportChanges } from '@/stores/training/exerciseApi';
import type {
  BlockChange,
  BlockExerciseChange,
  WorkoutReportBlockExercise,
} from '@/stores/training/workoutReportApi';
import {
  changeItem,
  countDone,
  countSeriesDone,
  findBlock,
  findBlockExercise,
  sortByIds,
} from '../live-and-editor/blockLookups';
import { blockQuestions } from '../live-and-editor/blockQuestions';
import { type PickerAnswer, pickExercises } from '../live-and-editor/pickExercises';
import { fieldsOf, type SetValues } from '../shared/sets/setDraft';
import { getCountdown } from './countdown';
import { countDoneInCutLoops, nextSeriesFormat } from './reportRules';
import type { AtSeries, PerformTools } from './WorkoutPerformContext';

type AtBlock = { blockId: string };

export function blockOperations(tools: PerformTools) {
  const { held, drafts, modals, sheets, texts } = tools;
  const questions = blockQuestions(modals, texts);
  const getBlocks = () => held.record.get().blocks;
  // Targets are looked up in the expected report, whereas names and block order above are based on
  // the record.
  const find = (blockId: string) => findBlock(held.getExpected(), blockId);

  const change = (blockId: string, data: BlockChange) =>
    held.patchWorkoutReport({ type: 'blocks', payload: { location: { blockId }, data } });

  // The draft key joins the kind of value and the id, so a name draft cannot be mixed up with a
  // comment or values draft. An existing draft takes precedence over the block's current name.
  async function editBlockName({ blockId }: AtBlock) {
    const block = find(blockId);
    if (!block) return;
    await drafts.askAndSave<string>(
      `name ${blockId}`,
      (draft) => questions.askBlockName({ ...block, name: draft ?? block.name }),
      (name) => change(blockId, { name }),
    );
  }

  async function sortBlocks() {
    const ids = await questions.askOrder(getBlocks());
    // The chosen order is passed as a function, so it is applied to the blocks that held supplies,
    // not to the list read before the question.
    await held.reorder((blocks) => sortByIds(blocks, ids));
  }

  async function deleteBlock({ blockId }: AtBlock) {
    const block = find(blockId);
    if (!block) return;
    // Only the second number, the ticked series, matters here. If it is 0, the block is removed
    // without a confirmation.
    const [, done] = countSeriesDone({ blocks: [block] });
    await confirmDeleteReportSeries(tools, done);
    await held.patchWorkoutReport({ type: 'blocks+remove', payload: { location: { blockId } } });
  }

  return {
    editBlockName,

    // The name is numbered from the current count: with 2 blocks the new one ends in 3. It starts
    // without exercises.
    addBlock: () =>
      held.patchWorkoutReport({
        type: 'blocks+add',
        payload: { data: { name: `${texts.blockName}${getBlocks().length + 1}`, exerciseIds: [] } },
      }),

    async editBlockRestTime({ blockId }: AtBlock) {
      const block = find(blockId);
      if (!block) return;
      await change(blockId, { exerciseRecoveryTime: await questions.askBlockRestTime(block) });
    },

    async displayBlockActions(at: AtBlock) {
      if (!find(at.blockId)) return;
      const key = await questions.askBlockAction(getBlocks().length);
      // The answer's key is also the name of the handler in this object, so the two must stay in
      // step. sortBlocks ignores the argument.
      await { renameBlock: editBlockName, sortBlocks, deleteBlock }[key](at);
    },

    async editSupersetRepetition({ blockId }: AtBlock) {
      const shown = find(blockId);
      if (!shown) return;
      // A block without a stored repetition opens the sheet at 2.
      const supersetRepetition = await sheets.displaySupersetRepetitionSelect({
        supersetRepetitionValue: shown.supersetRepetition ?? 2,
      });
      // The block is read again because it may have changed or gone while the sheet was open.
      const block = find(blockId);
      if (!block || supersetRepetition === null) return;
      // Going from 4 loops to 3 cuts 1, so the last series of each exercise is checked for ticks.
      // Keeping or raising the number counts 0 and asks nothing.
      await confirmDeleteReportSeries(tools, countDoneInCutLoops(block, supersetRepetition));
      // Read once more after the confirmation. The formats follow the order of the exercises, one
      // for each, taken from its last series. If the block has gone, the result is undefined and
      // nothing is sent.
      const loopFormats = find(blockId)?.exercises.map(nextSeriesFormat);
      if (loopFormats) await change(blockId, { supersetRepetition, loopFormats });
    },
  };
}

/**
 * An action with inSuperset true is offered only in a superset, one with false only outside it,
 * and one without the property in both. That gives four actions in a superset and five elsewhere.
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
  const find = (blockExerciseId: string) => findBlockExercise(held.getExpected(), blockExerciseId);

  // Shared by blocks and block exercises, whose drafts differ only by id. The text starts from the
  // draft, then the saved comment, then an empty string; the caller decides where the result is
  // stored.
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
  // The record type requires a handler for each key in exerciseActions, so an action added there
  // without one does not compile.
  const actions: Record<(typeof exerciseActions)[number]['key'], Action> = {
    // A superset's comment is stored on the block, while editComment stores it on the single
    // entry.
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
      // The id is that of the entry in the block, not of the exercise, because sortByIds below
      // arranges entries.
      const ids = await questions.askOrder(
        block.exercises.map(({ id, exercise }) => ({ id, name: exercise.name })),
      );
      // Only the exercises of this block are rearranged, within the blocks that held supplies.
      await held.reorder((blocks) =>
        changeItem(blocks, block.id, (one) => ({
          ...one,
          exercises: sortByIds(one.exercises, ids),
        })),
      );
    },
    async deleteExercise({ entry }) {
      await confirmDeleteReportSeries(tools, countDone(entry.exerciseReports));
      await held.patchWorkoutReport({
        type: 'blocks.exercises+remove',
        payload: { location: { blockExerciseId: entry.id } },
      });
    },
  };

  // A superset becomes a new block, so blockId is used only for single exercises. A null answer or
  // an empty selection sends nothing.
  async function addPicked(blockId: string, answer: PickerAnswer) {
    if (answer?.addSuperset?.length) {
      const name = `${texts.supersetName}${held.record.get().blocks.length + 1}`;
      const { supersetRepetition, addSuperset: exerciseIds } = answer;
      await held.patchWorkoutReport({
        type: 'blocks+add',
        payload: { data: { name, supersetRepetition, exerciseIds } },
      });
    } else if (answer?.addExercise?.length) {
      await held.patchWorkoutReport({
        type: 'blocks.exercises+add',
        payload: { location: { blockId }, data: { exerciseIds: answer.addExercise } },
      });
    }
  }

  return {
    addExercise({ blockId }: { blockId: string }) {
      // The block is needed here just for its existence and name; the answer arrives later and
      // refers to it by id.
      const block = findBlock(held.record.get(), blockId);
      if (block) pickExercises(block.name, (answer) => addPicked(blockId, answer));
    },

    async displayExerciseActions(at: { blockExerciseId: string; isSuperset?: boolean }) {
      if (!find(at.blockExerciseId)) return;
      const { key } = await modals.displayActions({
        actions: exerciseActions
          .filter((one) => !('inSuperset' in one) || one.inSuperset === Boolean(at.isSuperset))
          .map((one) => ({ ...one, title: texts.exerciseActions[one.key] })),
      });
      // The entry is looked up again after the menu closes, so the handler gets its current state,
      // or is not called if it has gone.
      const place = find(at.blockExerciseId);
      if (place) await actions[key](place);
    },

    displayExerciseHistory: (entry: WorkoutReportBlockExercise) =>
      sheets.displayExerciseHistory(subjectOf(entry)),
  };
}

type ShownSeries = AtSeries & { format?: MeasureValues | null };

export function seriesOperations({ held, drafts, modals, sheets, texts }: PerformTools) {
  const questions = blockQuestions(modals, texts);

  /** The countdown starts at once, whatever the network does. */
  function editExerciseReport({ exerciseReportId, ...changes }: AtSeries & ExerciseReportChanges) {
    // The edit is handed over before the countdown is computed, since getCountdown reads the
    // expected report. The save is not awaited in between.
    const saving = held.sendExerciseReportEdit(exerciseReportId, changes);
    // Only an untick, which sends null, skips this. New values alone leave reportDate undefined
    // and so still reach it.
    if (changes.reportDate !== null) {
      sheets.displayCountdown(getCountdown({ exerciseReportId }, held.getExpected()));
    }
    return saving;
  }

  return {
    editExerciseReport,

    editExerciseReportFormat: ({ exerciseReportId, format }: ShownSeries) =>
      drafts.askAndSave<SetValues>(
        `values ${exerciseReportId}`,
        (draft) => sheets.displayExerciseReport({ fields: fieldsOf(draft ?? format) }),
        (values) => editExerciseReport({ exerciseReportId, format: values }),
      ),

    async addSeries({ blockExerciseId }: { blockExerciseId: string }) {
      // A function, because it runs twice: now, to stop if the entry is missing, and again when
      // the operation is built. If the last series then holds load 20 and repetition 0, the new
      // one starts with load 20 alone; if the entry has gone, it starts empty.
      const find = () => findBlockExercise(held.record.get(), blockExerciseId)?.entry;
      if (!find()) return;
      // The values to copy may still be on their way to the server.
      await held.patchWorkoutReport(() => ({
        type: 'blocks.exercises.exerciseReport+add',
        payload: { location: { blockExerciseId }, data: { format: nextSeriesFormat(find()) } },
      }));
    },

    async optionActionSeries({ exerciseReportId }: AtSeries) {
      // If this question rejects, the removal below is not reached.
      await questions.askSeriesDeletion();
      await held.patchWorkoutReport({
        type: 'blocks.exercises.exerciseReport+remove',
        payload: { location: { exerciseReportId } },
      });
    },
  };
}

/** Asks before ticked series are removed, and rejects when the member keeps them. */
async function confirmDeleteReportSeries({ modals, texts }: PerformTools, count: number) {
  // With nothing ticked the promise resolves at once, and the caller goes straight on to its
  // change.
  if (count === 0) return;
  await modals.displayConfirm({
    iconName: 'delete-sweep-outline',
    // The singular has no place for the number.
    title: fillPluralRules(texts.deleteReportSeriesTitle, count, () => (count > 1 ? count : '')),
    text: texts.deleteReportSeriesDescription,
    confirmLabel: texts.deleteLabel,
    confirmThemeShade: 'md',
  });
}
