/*
 * Types the bundle that the provider builds and hands to the series, exercise and block
 * operations. They share one `held`, so a change made by one is seen by the others.
 */
import type { Pending } from '@/app/loading/pending';
import type { Translations } from '@/localization/loadTranslations';
import type { Exercise } from '@/stores/exercise/exerciseApi';
import type { TrainingData } from '@/stores/reference/trainingData';
import type { ModalContext } from '@/ui/pvl/modal/ModalProvider';
import type { TrainingSheetHandles } from '../../sheets/TrainingSheets';
import type { WorkoutEditorInfoModalHandle } from '../WorkoutEditorInfoModal';
import type { HeldWorkout } from './holdWorkout';

/**
 * One object carries the methods of both sheet components, so their method names must not clash.
 */
export type EditorSheets = TrainingSheetHandles & WorkoutEditorInfoModalHandle;

/** What the operations of the editor work with. */
export type EditorTools = {
  held: HeldWorkout;
  modals: ModalContext;
  sheets: EditorSheets;
  texts: Translations['WorkoutEditorContextProvider'];
  trainingData: TrainingData;
  getStoreExercises(): Pending<Exercise[]>;
  /**
   * Lets an operation open the tab of a block it has just added.
   */
  showBlock(blockId: string): void;
};
