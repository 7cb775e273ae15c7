/*
 * Provides the operations on the exercises of a block: adding from the picker, and a menu of
 * actions on a single exercise. The menu is built from a table whose keys select the handler.
 * Handlers ask what they need, then change the record through `held`. Picked exercises take a
 * separate path, since they have to be built from the exercise library before the blocks can
 * change.
 */
import { newObjectId } from '@/app/http/newObjectId';
import { promiseOf } from '@/app/loading/pending';
import { fillString } from '@/localization/textFunctions';
import { buildSeriesDisplayValue, measureSeparator } from '@/stores/reference/measureDisplay';
import { isSuperset } from '@/stores/workout/blocks';
import type { BlockExercise } from '@/stores/workout/workout';
import { changeItem, findBlock, findBlockExercise } from '../../blocks/blockLookups';
import { blockQuestions } from '../../blocks/blockQuestions';
import { inOrder } from '../../blocks/inOrder';
import { type PickerAnswer, pickExercises } from '../../picker/pickExercises';
import { buildBlockExercise } from './buildBlockExercise';
import type { EditorTools } from './EditorTools';
import { mapExercises, mapSeries } from './workoutEdits';

/**
 * The order here is the order in the menu. Entries with `isOfSeries` are left out for a superset,
 * so `deleteSeries` cannot break the match between its series and its repetition.
 */
const exerciseActions = [
  { key: 'editFormatComment', iconL: 'pen' },
  { key: 'displayInstructions', iconL: 'information-outline' },
  { key: 'editExerciseRestTime', iconL: 'timelapse', isOfSeries: true },
  { key: 'sortExercises', iconL: 'swap-vertical' },
  { key: 'deleteSeries', iconL: 'numeric', themeShade: 'sd', isOfSeries: true },
  { key: 'deleteExercise', iconL: 'delete-circle', themeShade: 'sd' },
] as const;

export function exerciseEdits(tools: EditorTools) {
  const { held, modals, sheets, texts, trainingData } = tools;
  const questions = blockQuestions(modals, texts);
  const find = (blockExerciseId: string) => findBlockExercise(held.record.get(), blockExerciseId);

  // Takes an edit of exercise lists, so callers name an exercise by id and need not know its
  // block.
  const changeLists = (edit: (exercises: BlockExercise[]) => BlockExercise[]) =>
    held.changeBlocks((blocks) => mapExercises(blocks, edit));
  // Merges the fields into the entry as it is when the change is applied, which keeps edits made
  // while a dialog was open.
  const change = (id: string, fields: Partial<BlockExercise>) =>
    changeLists((exercises) => changeItem(exercises, id, (entry) => ({ ...entry, ...fields })));

  type Action = (place: NonNullable<ReturnType<typeof find>>) => Promise<unknown>;
  // Typed by the table's keys, so a new table entry without a handler does not compile.
  const actions: Record<(typeof exerciseActions)[number]['key'], Action> = {
    async editFormatComment({ entry }) {
      const note = await modals.displayEditText({
        title: entry.name ?? '',
        textValue: entry.formatComment ?? '',
        placeholder: texts.exerciseActions.editFormatCommentPlaceholder,
        multiline: true,
      });
      // A cleared note is stored as undefined, not as an empty string.
      await change(entry.id, { formatComment: note || undefined });
    },
    displayInstructions: ({ entry: { exerciseId, name } }) =>
      sheets.displayExerciseInstructions({ exerciseId, exerciseName: name }),
    async editExerciseRestTime({ entry }) {
      const seconds = await questions.askSeriesRestTime(entry.seriesRecoveryTime);
      // As with notes, 0 seconds removes the value.
      await change(entry.id, { seriesRecoveryTime: seconds || undefined });
    },
    async sortExercises({ block }) {
      const ids = await questions.askOrder(block.exercises);
      // The sorted order is dropped if one of the exercises has been removed meanwhile.
      if (ids.every(find)) await changeLists((exercises) => inOrder(exercises, ids));
    },
    async deleteSeries({ entry }) {
      // Series are ticked by id while the labels count from 1, so the series at index 0 is shown
      // as number 1.
      const ticked = await modals.displaySelectItems({
        title: texts.exerciseActions.deleteSeries,
        confirmLabel: texts.delete,
        confirmThemeShade: 'md',
        items: entry.seriesFormats.map((series, index) => ({
          value: series.id ?? '',
          label: fillString(texts.seriesOrdinal, index + 1),
          subLabel: buildSeriesDisplayValue(series, trainingData).join(measureSeparator),
        })),
      });
      // Removes by id and not by position, so series that moved while the dialog was open are
      // still matched correctly.
      await held.changeBlocks((blocks) =>
        mapSeries(blocks, (series) => series.filter(({ id }) => !ticked.includes(id ?? ''))),
      );
    },
    deleteExercise: ({ entry }) =>
      changeLists((exercises) => exercises.filter(({ id }) => id !== entry.id)),
  };

  return {
    addExercise({ blockId }: { blockId: string }) {
      const block = findBlock(held.record.get(), blockId);
      // The picker answers through a callback, so this method returns before anything is added.
      // The block's id is passed on, not the block, as the block may change while the picker is
      // open.
      if (block) pickExercises(block.name, (answer) => addPicked(tools, blockId, answer));
    },

    async displayExerciseActions(at: { blockExerciseId: string; isSuperset?: boolean }) {
      // Checked before the menu opens, so no menu appears for an exercise that is already gone.
      if (!find(at.blockExerciseId)) return;
      const { key } = await modals.displayActions({
        actions: exerciseActions
          .filter((one) => !(at.isSuperset && 'isOfSeries' in one))
          .map((one) => ({ ...one, title: texts.exerciseActions[one.key] })),
      });
      // Looked up again after the menu closes: the handler needs the current entry, and does not
      // run if it has been removed.
      const place = find(at.blockExerciseId);
      if (place) await actions[key](place);
    },
  };
}

/** Adds the picker's exercises to a block, or as a new superset whose tab then opens. */
async function addPicked(tools: EditorTools, blockId: string, answer: PickerAnswer) {
  const { held, texts } = tools;
  // Without an answer both lists are empty and nothing happens. If both are filled, the superset
  // wins.
  const { addSuperset = [], addExercise = [], supersetRepetition } = answer ?? {};

  // Builds in parallel but keeps the order of the picked ids. An exercise that comes back as null
  // is skipped, and the others are still added.
  async function build(ids: string[], seriesCount?: number): Promise<BlockExercise[]> {
    const library = await promiseOf(tools.getStoreExercises());
    const built = await Promise.all(ids.map((id) => buildBlockExercise(library, id, seriesCount)));
    return built.filter((entry) => entry !== null);
  }

  if (addSuperset.length > 0) {
    // Made before the change, so that the new block can be found by it afterwards.
    const id = newObjectId();
    // The slow building comes first and yields a function on the list, so blocks changed in the
    // meantime are not overwritten. The name's number is also taken from that later list: with one
    // block present, the superset is number 2.
    await held.prepareAndChangeBlocks(async () => {
      const exercises = await build(addSuperset, supersetRepetition);
      return (blocks) => [
        ...blocks,
        { id, name: `${texts.supersetName}${blocks.length + 1}`, supersetRepetition, exercises },
      ];
    });
    // The tab is opened just when the block did get into the record.
    if (findBlock(held.record.get(), id)) tools.showBlock(id);
  } else if (addExercise.length > 0) {
    await held.prepareAndChangeBlocks(async () => {
      const block = findBlock(held.record.get(), blockId);
      // An exercise joining a superset gets as many series as the superset has rounds, for example
      // 4 for a repetition of 4. In a plain block it starts with 1.
      const added = await build(
        addExercise,
        block && isSuperset(block) ? block.supersetRepetition : 1,
      );
      // Appends to the exercises the block has by now, not to those it had when the picker opened.
      return (blocks) =>
        changeItem(blocks, blockId, (one) => ({ ...one, exercises: [...one.exercises, ...added] }));
    });
  }
}
