/*
 * Types the one object that the provider builds and hands to all operations and to the ending, so
 * that they work on the same report and drafts.
 */
import type { Translations } from '@/localization/loadTranslations';
import type { ModalContext } from '@/ui/pvl/modal/ModalProvider';
import type { Drafts } from '../../../shared/createDrafts';
import type { WorkoutPerformCountdownHandle } from '../../countdown/WorkoutPerformCountdown';
import type { TrainingSheetHandles } from '../../sheets/TrainingSheets';
import type { ModalWorkoutReportNotesHandle } from '../ModalWorkoutReportNotes';
import type { HeldReport } from './holdReport';

/**
 * Three components each supply part of these methods, but callers see a single object.
 */
export type PerformSheets = TrainingSheetHandles &
  WorkoutPerformCountdownHandle &
  ModalWorkoutReportNotesHandle;

/** What the operations of the live workout work with. */
export type PerformTools = {
  held: HeldReport;
  drafts: Drafts;
  modals: ModalContext;
  sheets: PerformSheets;
  texts: Translations['WorkoutPerformContextProvider'];
};
