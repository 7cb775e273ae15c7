/*
 * Offers the changes to whole blocks: name, order, rest time, repetitions, adding and deleting.
 * Each one asks its question first and then sends a change through the held report, so a question
 * that rejects ends the operation with nothing sent. Blocks are looked up by id in the current
 * record, and an id that is gone ends the operation quietly.
 */
import type { BlockChange } from '@/stores/workout-report/workoutReportChanges';
import { findBlock } from '../../blocks/blockLookups';
import { blockQuestions } from '../../blocks/blockQuestions';
import { inOrder } from '../../blocks/inOrder';
import { confirmDeleteReportSeries } from './confirmDeleteReportSeries';
import type { PerformTools } from './PerformTools';
import { countDoneInCutLoops, countSeriesDone, nextSeriesFormat } from './reportRules';

type AtBlock = { blockId: string };

export function blockOperations(tools: PerformTools) {
  const { held, drafts, modals, sheets, texts } = tools;
  const questions = blockQuestions(modals, texts);
  // Read on each call, not once, because the record can change while a dialog is open.
  const getBlocks = () => held.record.get().blocks;
  const find = (blockId: string) => findBlock(held.record.get(), blockId);

  const change = (blockId: string, data: BlockChange) =>
    held.patchWorkoutReport({ type: 'blocks', payload: { location: { blockId }, data } });

  async function editBlockName({ blockId }: AtBlock) {
    const block = find(blockId);
    if (!block) return;
    // A draft kept under this key is offered before the stored name.
    await drafts.askAndSave<string>(
      `name ${blockId}`,
      (draft) => questions.askBlockName({ ...block, name: draft ?? block.name }),
      (name) => change(blockId, { name }),
    );
  }

  async function sortBlocks() {
    const ids = await questions.askOrder(getBlocks());
    // The new order is applied to the blocks as they are when the change is made, not to those the
    // question showed.
    await held.reorder((blocks) => inOrder(blocks, ids));
  }

  async function deleteBlock({ blockId }: AtBlock) {
    const block = find(blockId);
    if (!block) return;
    // The count gives the total first and the number done second. Only the ticked ones need a
    // confirmation.
    const [, done] = countSeriesDone({ blocks: [block] });
    await confirmDeleteReportSeries(tools, done);
    await held.patchWorkoutReport({ type: 'blocks+remove', payload: { location: { blockId } } });
  }

  return {
    editBlockName,

    // The name ends in the new position: with two blocks, the third gets the number 3. It starts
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
      // The chosen key picks the function. `sortBlocks` ignores the block it is given, as it
      // concerns them all.
      await { renameBlock: editBlockName, sortBlocks, deleteBlock }[key](at);
    },

    async editSupersetRepetition({ blockId }: AtBlock) {
      const shown = find(blockId);
      if (!shown) return;
      const supersetRepetition = await sheets.displaySupersetRepetitionSelect({
        supersetRepetitionValue: shown.supersetRepetition ?? 2,
      });
      // Looked up again, since the block may have changed or gone while the sheet was open. Null
      // means that nothing was chosen.
      const block = find(blockId);
      if (!block || supersetRepetition === null) return;
      // Going from 3 loops to 2 with two ticked series in the third asks about 2. When no ticks
      // would be lost, no question appears.
      await confirmDeleteReportSeries(tools, countDoneInCutLoops(block, supersetRepetition));
      // Read once more after the confirmation, to take one format per exercise from the latest
      // series. If the block has gone, nothing is sent.
      const loopFormats = find(blockId)?.exercises.map(nextSeriesFormat);
      if (loopFormats) await change(blockId, { supersetRepetition, loopFormats });
    },
  };
}
