/*
 * Builds the questions about blocks, series and their order on top of the general modals. The
 * caller passes the modals and its own texts, so one set of dialogs serves both screens. The
 * functions only ask and return the answer; applying it is left to the caller.
 */
import type { Translations } from '@/localization/loadTranslations';
import type { WorkoutBlock } from '@/stores/training/workoutApi';
import type { ModalContext } from '@/ui/pvl/modal/ModalProvider';

type Texts =
  Translations['WorkoutEditorContextProvider'] | Translations['WorkoutPerformContextProvider'];

/**
 * Without `exercises`, a block whose exercises have another shape fits as well.
 */
type Block = Omit<WorkoutBlock, 'exercises'>;

/** The dialogs that the editor and the live workout share. Each rejects when it is declined. */
export const blockQuestions = (modals: ModalContext, texts: Texts) => ({
  async askBlockAction(blockCount: number) {
    const titles = texts.blockActions;
    const actions = [
      { key: 'renameBlock', title: titles.renameBlock, iconL: 'pen' },
      { key: 'sortBlocks', title: titles.sortBlocks, iconL: 'swap-vertical-bold' },
      { key: 'deleteBlock', title: titles.deleteBlock, iconL: 'delete-circle', themeShade: 'sd' },
    ] as const;
    // With a `blockCount` of 1 the deletion is not offered, so the last block cannot be removed
    // from this menu.
    const offered = actions.filter(({ key }) => key !== 'deleteBlock' || blockCount > 1);
    return (await modals.displayActions({ actions: offered })).key;
  },

  askBlockName: ({ name }: Block) =>
    modals.displayEditText({
      label: texts.blockActions.renameBlock,
      textValue: name,
      autoFocus: true,
    }),

  askBlockRestTime: ({ exerciseRecoveryTime }: Block) =>
    modals.displayEditDuration({ title: texts.editBlockRestTime, value: exerciseRecoveryTime }),

  askSeriesRestTime: (value: number | null | undefined) =>
    modals.displayEditDuration({ title: texts.editExerciseRestTime, value }),

  /** Resolves with the ids in their new order. */
  async askOrder(items: { id: string; name?: string | null }[]): Promise<string[]> {
    // The id travels as the value, so items with equal or empty names can still be told apart in
    // the result.
    const sorted = await modals.displaySortItems({
      title: texts.exerciseActions.sortExercises,
      items: items.map(({ id, name }) => ({ value: id, label: name ?? '' })),
    });
    return sorted.map(({ value }) => value);
  },

  askSeriesDeletion: () =>
    modals.displayActions({
      actions: [
        {
          key: 'delete',
          title: texts.seriesActions.deleteSeries,
          iconL: 'delete',
          themeShade: 'sd',
        },
      ],
    }),
});
