/*
 * Provides the operations on whole blocks: add, rename, sort, delete, and set the rest time or the
 * superset repetition. Most look the block up, ask a question, and then pass `held.changeBlocks` a
 * function from the old list to the new one. The list may change while a question is open, so that
 * function works on the blocks it is given, not on the block found earlier.
 */
import { newObjectId } from '@/app/http/newObjectId';
import type { WorkoutBlock } from '@/stores/workout/workout';
import { changeItem, findBlock } from '../../blocks/blockLookups';
import { blockQuestions } from '../../blocks/blockQuestions';
import { inOrder } from '../../blocks/inOrder';
import type { EditorTools } from './EditorTools';
import { withSeriesCount } from './workoutEdits';

type AtBlock = { blockId: string };

export function blockEdits({ held, modals, sheets, texts }: EditorTools) {
  const questions = blockQuestions(modals, texts);
  const getBlocks = () => held.record.get().blocks;
  // Reads the record anew at each call, so a lookup after a question sees the present blocks.
  const find = (blockId: string) => findBlock(held.record.get(), blockId);

  // `edit` returns just the fields to replace, and the rest of the block is kept. It receives the
  // block as it is when the change is applied.
  const change = (blockId: string, edit: (block: WorkoutBlock) => Partial<WorkoutBlock>) =>
    held.changeBlocks((blocks) => changeItem(blocks, blockId, (one) => ({ ...one, ...edit(one) })));

  async function editBlockName({ blockId }: AtBlock) {
    const block = find(blockId);
    if (!block) return;
    const typed = await questions.askBlockName(block);
    // An empty answer keeps the name the block has by then.
    await change(blockId, ({ name }) => ({ name: typed || name }));
  }

  async function sortBlocks() {
    const ids = await questions.askOrder(getBlocks());
    // The order is dropped if a sorted block no longer exists.
    if (ids.every(find)) await held.changeBlocks((blocks) => inOrder(blocks, ids));
  }

  const deleteBlock = ({ blockId }: AtBlock) =>
    held.changeBlocks((blocks) => blocks.filter(({ id }) => id !== blockId));

  return {
    editBlockName,

    // The number in the name is the count plus one: after two blocks comes number 3. The id is
    // made here, so the block can be addressed without waiting for the server.
    addBlock: () =>
      held.changeBlocks((blocks) => [
        ...blocks,
        { id: newObjectId(), name: `${texts.defaultBlockName}${blocks.length + 1}`, exercises: [] },
      ]),

    async editBlockRestTime({ blockId }: AtBlock) {
      const block = find(blockId);
      if (!block) return;
      const seconds = await questions.askBlockRestTime(block);
      // A rest of 0 is stored as undefined, meaning no rest time.
      await change(blockId, () => ({ exerciseRecoveryTime: seconds || undefined }));
    },

    async editSupersetRepetition({ blockId }: AtBlock) {
      const block = find(blockId);
      if (!block) return;
      // A block without a repetition opens the choice at 2.
      const supersetRepetition = await sheets.displaySupersetRepetitionSelect({
        supersetRepetitionValue: block.supersetRepetition ?? 2,
      });
      if (supersetRepetition === null) return;
      // Repetition and series counts change in one step, because each round of a superset takes
      // one series of each exercise.
      await change(blockId, ({ exercises }) => ({
        supersetRepetition,
        exercises: exercises.map((entry) => withSeriesCount(entry, supersetRepetition)),
      }));
    },

    async displayBlockActions(at: AtBlock) {
      if (!find(at.blockId)) return;
      const key = await questions.askBlockAction(getBlocks().length);
      // The chosen key names the operation, so the keys here must match those that
      // `askBlockAction` can return.
      await { renameBlock: editBlockName, sortBlocks, deleteBlock }[key](at);
    },
  };
}
