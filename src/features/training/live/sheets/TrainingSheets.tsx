/*
 * Mounts five sheets side by side and hands them all the same ref callback. Each sheet passes its
 * own display functions to attach, which is expected to merge them into one object, so the
 * function names must not clash between sheets.
 */
import {
  ExerciseReportModals,
  type ExerciseReportModalsHandle,
} from '../../shared/set-editor/ExerciseReportModals';
import { ModalBlocksNavigation, type ModalBlocksNavigationHandle } from './ModalBlocksNavigation';
import { ModalExerciseHistory, type ModalExerciseHistoryHandle } from './ModalExerciseHistory';
import {
  ModalExerciseInstructions,
  type ModalExerciseInstructionsHandle,
} from './ModalExerciseInstructions';
import {
  ModalSupersetRepetitionSelect,
  type ModalSupersetRepetitionSelectHandle,
} from './ModalSupersetRepetitionSelect';

export type TrainingSheetHandles = ModalBlocksNavigationHandle &
  ModalExerciseHistoryHandle &
  ExerciseReportModalsHandle &
  ModalExerciseInstructionsHandle &
  ModalSupersetRepetitionSelectHandle;

/**
 * Partial, because one call brings the functions of a single sheet. React passes null when a ref
 * is detached.
 */
type TrainingSheetsProps = { attach(handle: Partial<TrainingSheetHandles> | null): void };

/** The sheets that both the editor and the live workout hold. */
export const TrainingSheets = ({ attach }: TrainingSheetsProps) => (
  <>
    <ModalBlocksNavigation ref={attach} />
    <ModalExerciseHistory ref={attach} />
    <ExerciseReportModals ref={attach} />
    <ModalExerciseInstructions ref={attach} />
    <ModalSupersetRepetitionSelect ref={attach} />
  </>
);
