/*
 * Gathers the display functions of several sheets in one object, so that a screen can open each of
 * them without a ref of its own. `useSheets` makes that object once for a component, and the
 * sheets take the same `attach` as their ref, which merges their handles into it. A function can
 * be called only after its sheet has mounted.
 */
import { useState } from 'react';
import {
  ExerciseReportModals,
  type ExerciseReportModalsHandle,
} from '../shared/sets/ExerciseReportModals';
import {
  ModalExerciseHistory,
  type ModalExerciseHistoryHandle,
  ModalExerciseInstructions,
  type ModalExerciseInstructionsHandle,
} from './ExerciseSheets';
import { ModalBlocksNavigation, type ModalBlocksNavigationHandle } from './ModalBlocksNavigation';
import {
  ModalSupersetRepetitionSelect,
  type ModalSupersetRepetitionSelectHandle,
} from './ModalSupersetRepetitionSelect';

export type TrainingSheetHandles = ModalBlocksNavigationHandle &
  ModalExerciseHistoryHandle &
  ExerciseReportModalsHandle &
  ModalExerciseInstructionsHandle &
  ModalSupersetRepetitionSelectHandle;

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

function createSheets<Handles extends object>() {
  const sheets = {} as Handles;
  // `Object.assign` skips null, so a ref that React clears removes nothing. Handles share one
  // object: two functions of the same name would overwrite each other.
  const attach = (handle: Partial<Handles> | null) => void Object.assign(sheets, handle);
  return { sheets, attach };
}

/** Gathers the display functions of a screen's sheets. Each sheet takes `attach` as its ref. */
export function useSheets<Handles extends object>() {
  // State keeps the first result, so `attach` stays the same function and React does not detach
  // and attach the refs at each render.
  return useState(createSheets<Handles>)[0];
}
