/*
 * Builds the actions that the workout editor offers on blocks, exercises and series. An action
 * typically looks up its target in the held record, asks the member through a modal or sheet, and
 * passes a function to `held.changeBlocks`. That function receives the blocks as they are when the
 * answer arrives, not as they were when the question opened, so changes made in between survive.
 * Exercises from the picker need requests first and therefore go through
 * `held.prepareAndChangeBlocks`.
 */
import { newObjectId } from '@/app/http/newObjectId';
import { promiseOf } from '@/app/loading/pending';
import { fillString } from '@/localization/textFunctions';
import { buildSeriesDisplayValue, measureSeparator } from '@/stores/reference/trainingData';
import { type BlockExercise, isSuperset, type WorkoutBlock } from '@/stores/training/workoutApi';
import {
  changeItem,
  findBlock,
  findBlockExercise,
  sortByIds,
} from '../live-and-editor/blockLookups';
import { blockQuestions } from '../live-and-editor/blockQuestions';
import { type PickerAnswer, pickExercises } from '../live-and-editor/pickExercises';
import { fieldsOf } from '../shared/sets/setDraft';
import { buildBlockExercise } from './buildBlockExercise';
import type { AtSeries, EditorTools } from './WorkoutEditorContext';
import {
  getWorkoutBlockExerciseSeries,
  mapExercises,
  mapSeries,
  withSeriesCount,
} from './workoutRules';

type AtBlock = { blockId: string };

export function blockEdits({ held, modals, sheets, texts }: EditorTools) {
  const questions = blockQuestions(modals, texts);
  // Read at each call, since the record is replaced on every change and a kept list would go
  // stale.
  const getBlocks = () => held.record.get().blocks;
  const find = (blockId: string) => findBlock(held.record.get(), blockId);

  // The edit returns only the fields to replace. It gets the block as it is at the time of the
  // change, so it should read from its argument and not from a block looked up earlier.
  const change = (blockId: string, edit: (block: WorkoutBlock) => Partial<WorkoutBlock>) =>
    held.changeBlocks((blocks) => changeItem(blocks, blockId, (one) => ({ ...one, ...edit(one) })));

  // An empty answer keeps the name that the block has at that moment.
  async function editBlockName({ blockId }: AtBlock) {
    const block = find(blockId);
    if (!block) return;
    const typed = await questions.askBlockName(block);
    await change(blockId, ({ name }) => ({ name: typed || name }));
  }

  // The order is dropped if one of its blocks has gone while the question was open: with A, B and
  // C shown and B deleted since, `find` misses B and nothing is sent.
  async function sortBlocks() {
    const ids = await questions.askOrder(getBlocks());
    if (ids.every(find)) await held.changeBlocks((blocks) => sortByIds(blocks, ids));
  }

  const deleteBlock = ({ blockId }: AtBlock) =>
    held.changeBlocks((blocks) => blocks.filter(({ id }) => id !== blockId));

  return {
    editBlockName,

    // The number is the current count plus one, so a workout with two blocks gets a third named
    // with 3.
    addBlock: () =>
      held.changeBlocks((blocks) => [
        ...blocks,
        { id: newObjectId(), name: `${texts.defaultBlockName}${blocks.length + 1}`, exercises: [] },
      ]),

    async editBlockRestTime({ blockId }: AtBlock) {
      const block = find(blockId);
      if (!block) return;
      const seconds = await questions.askBlockRestTime(block);
      // An answer of 0 is held as no rest time at all.
      await change(blockId, () => ({ exerciseRecoveryTime: seconds || undefined }));
    },

    // The sheet starts at 2 for a block without a repetition count, and null leaves the block
    // alone. Otherwise the exercises follow the new count: going from 3 to 4 copies the last
    // series under a new id, and going from 3 to 2 drops the third.
    async editSupersetRepetition({ blockId }: AtBlock) {
      const block = find(blockId);
      if (!block) return;
      const supersetRepetition = await sheets.displaySupersetRepetitionSelect({
        supersetRepetitionValue: block.supersetRepetition ?? 2,
      });
      if (supersetRepetition === null) return;
      await change(blockId, ({ exercises }) => ({
        supersetRepetition,
        exercises: exercises.map((entry) => withSeriesCount(entry, supersetRepetition)),
      }));
    },

    async displayBlockActions(at: AtBlock) {
      if (!find(at.blockId)) return;
      const key = await questions.askBlockAction(getBlocks().length);
      // The key of the answer picks the handler. `sortBlocks` ignores the argument, as it concerns
      // the whole list.
      await { renameBlock: editBlockName, sortBlocks, deleteBlock }[key](at);
    },
  };
}

/**
 * `isOfSeries` marks what is left out for an exercise in a superset. The filter tests whether the
 * key is present, not its value, so `isOfSeries: false` would hide an action too.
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

  // The edit runs on the exercise list of every block, so it has to find its target by id and cope
  // with lists that lack it.
  const changeLists = (edit: (exercises: BlockExercise[]) => BlockExercise[]) =>
    held.changeBlocks((blocks) => mapExercises(blocks, edit));
  const change = (id: string, fields: Partial<BlockExercise>) =>
    changeLists((exercises) => changeItem(exercises, id, (entry) => ({ ...entry, ...fields })));

  type Action = (place: NonNullable<ReturnType<typeof find>>) => Promise<unknown>;
  // Typed by the keys of the menu, so an entry added there without an action here does not
  // compile.
  const actions: Record<(typeof exerciseActions)[number]['key'], Action> = {
    async editFormatComment({ entry }) {
      const note = await modals.displayEditText({
        title: entry.name ?? '',
        textValue: entry.formatComment ?? '',
        placeholder: texts.exerciseActions.editFormatCommentPlaceholder,
        multiline: true,
      });
      // An emptied note is held as undefined, not as an empty string.
      await change(entry.id, { formatComment: note || undefined });
    },
    displayInstructions: ({ entry: { exerciseId, name } }) =>
      sheets.displayExerciseInstructions({ exerciseId, exerciseName: name }),
    async editExerciseRestTime({ entry }) {
      const seconds = await questions.askSeriesRestTime(entry.seriesRecoveryTime);
      await change(entry.id, { seriesRecoveryTime: seconds || undefined });
    },
    // As with blocks, the order is dropped if one of the exercises no longer exists.
    async sortExercises({ block }) {
      const ids = await questions.askOrder(block.exercises);
      if (ids.every(find)) await changeLists((exercises) => sortByIds(exercises, ids));
    },
    async deleteSeries({ entry }) {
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
      // The filter passes over all series of the workout and relies on the ids to spare the other
      // exercises. Ticking every series leaves the exercise in place with an empty list.
      await held.changeBlocks((blocks) =>
        mapSeries(blocks, (series) => series.filter(({ id }) => !ticked.includes(id ?? ''))),
      );
    },
    deleteExercise: ({ entry }) =>
      changeLists((exercises) => exercises.filter(({ id }) => id !== entry.id)),
  };

  return {
    // Only the id goes along to the answer, so that the block is looked up afresh when the
    // exercises are added.
    addExercise({ blockId }: { blockId: string }) {
      const block = findBlock(held.record.get(), blockId);
      if (block) pickExercises(block.name, (answer) => addPicked(tools, blockId, answer));
    },

    // The entry is looked up again after the menu, because it may have changed or gone meanwhile,
    // and the action gets the newer one. In a superset four of the six actions remain.
    async displayExerciseActions(at: { blockExerciseId: string; isSuperset?: boolean }) {
      if (!find(at.blockExerciseId)) return;
      const { key } = await modals.displayActions({
        actions: exerciseActions
          .filter((one) => !(at.isSuperset && 'isOfSeries' in one))
          .map((one) => ({ ...one, title: texts.exerciseActions[one.key] })),
      });
      const place = find(at.blockExerciseId);
      if (place) await actions[key](place);
    },
  };
}

/** Adds the picker's exercises to a block, or as a new superset whose tab then opens. */
async function addPicked(tools: EditorTools, blockId: string, answer: PickerAnswer) {
  // Without an answer both lists are empty and nothing happens. If both are filled, the superset
  // wins.
  const { held, texts } = tools;
  const { addSuperset = [], addExercise = [], supersetRepetition } = answer ?? {};

  // Keeps the order of the picks and leaves out ids that the library lacks. An undefined count
  // falls back to one series.
  async function build(ids: string[], seriesCount?: number): Promise<BlockExercise[]> {
    const library = await promiseOf(tools.getStoreExercises());
    const built = await Promise.all(ids.map((id) => buildBlockExercise(library, id, seriesCount)));
    return built.filter((entry) => entry !== null);
  }

  if (addSuperset.length > 0) {
    // The id is made up front so that the block can be found afterwards. A failed save still
    // leaves the block in the record and its tab opens, whereas a failed preparation adds no block
    // and opens none.
    const id = newObjectId();
    await held.prepareAndChangeBlocks(async () => {
      const exercises = await build(addSuperset, supersetRepetition);
      return (blocks) => [
        ...blocks,
        { id, name: `${texts.supersetName}${blocks.length + 1}`, supersetRepetition, exercises },
      ];
    });
    if (findBlock(held.record.get(), id)) tools.showBlock(id);
  } else if (addExercise.length > 0) {
    await held.prepareAndChangeBlocks(async () => {
      const block = findBlock(held.record.get(), blockId);
      // Exercises that join a superset get as many series as it has repetitions, for instance 3
      // each, and others get one.
      const added = await build(
        addExercise,
        block && isSuperset(block) ? block.supersetRepetition : 1,
      );
      return (blocks) =>
        changeItem(blocks, blockId, (one) => ({ ...one, exercises: [...one.exercises, ...added] }));
    });
  }
}

export function seriesEdits({ held, modals, sheets, texts }: EditorTools) {
  const questions = blockQuestions(modals, texts);
  const find = (seriesId: string) => getWorkoutBlockExerciseSeries(held.record.get(), seriesId);

  return {
    // Asks for one series more than there are, so the new one copies the last under its own id. An
    // exercise without series gets one that holds only an id.
    async addSeries({ blockExerciseId }: { blockExerciseId: string }) {
      if (!findBlockExercise(held.record.get(), blockExerciseId)) return;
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
      // The answer replaces the measures as a whole, so a field it lacks is gone. The id is put
      // back last, because later edits find the series by it.
      await held.changeBlocks((blocks) =>
        mapSeries(blocks, (series) =>
          series.map((one) => (one.id === id ? { ...values, id } : one)),
        ),
      );
    },

    async displaySeriesActions({ blockExerciseSeriesId: id }: AtSeries) {
      if (!find(id)) return;
      // The value of the answer is not read: the series goes as soon as the question resolves.
      await questions.askSeriesDeletion();
      await held.changeBlocks((blocks) =>
        mapSeries(blocks, (series) => series.filter((one) => one.id !== id)),
      );
    },
  };
}
