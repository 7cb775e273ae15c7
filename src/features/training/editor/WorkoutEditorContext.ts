/*
 * Defines the context through which the editor's own views reach the workout and its operations,
 * and the bundle of tools those operations are built from. The provider fills the context once a
 * workout is loaded; the views read it through the hook.
 */
import { createScreenContext, useProvided } from '@/app/contexts';
import type { Pending } from '@/app/loading/pending';
import type { Translations } from '@/localization/loadTranslations';
import type { TrainingData } from '@/stores/reference/trainingData';
import type { Exercise } from '@/stores/training/exerciseApi';
import type { Workout } from '@/stores/training/workoutApi';
import type { ModalContext } from '@/ui/pvl/modal/ModalProvider';
import type { TrainingSheetHandles } from '../live-and-editor/TrainingSheets';
import type { HeldWorkout } from './holdWorkout';
import type { WorkoutEditorInfoModalHandle } from './WorkoutEditorInfoModal';

/**
 * Names a series by its id alone, so a row does not pass on a copy of the series that may be
 * outdated.
 */
export type AtSeries = { blockExerciseSeriesId: string };

/** What only the editor's views need. The shared ones read `useTrainingBlocks`. */
type WorkoutEditor = {
  workout: Workout;
  editSeriesFormat(at: AtSeries): Promise<unknown>;
  displaySeriesActions(at: AtSeries): Promise<unknown>;
  /** Resolves with whether the answer has been saved. */
  editWorkoutInfo(): Promise<boolean>;
};

/**
 * Null until a provider stands above the reader.
 */
export const WorkoutEditorContext = createScreenContext<WorkoutEditor | null>(null);

export const useContextWorkoutEditor = () => useProvided(WorkoutEditorContext);

/**
 * Both sets of handles in one type, because the provider attaches the shared sheets and the info
 * modal to the same `sheets` object.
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
  showBlock(blockId: string): void;
};
