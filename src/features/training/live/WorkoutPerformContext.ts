/*
 * Carries the live workout's dates and its operations on single series to the views below the
 * provider, and types the tools from which those operations are built. `WorkoutPerformScreen`
 * supplies both: it bundles the tools, passes them to the operations and puts the results into the
 * context.
 */
import { createScreenContext, useProvided } from '@/app/contexts';
import type { Translations } from '@/localization/loadTranslations';
import type { MeasureValues } from '@/stores/reference/trainingData';
import type { ExerciseReportChanges } from '@/stores/training/exerciseApi';
import type { WorkoutReport } from '@/stores/training/workoutReportApi';
import type { ModalContext } from '@/ui/pvl/modal/ModalProvider';
import type { TrainingSheetHandles } from '../live-and-editor/TrainingSheets';
import type { Drafts } from '../shared/sets/createDrafts';
import type { HeldReport } from './holdReport';
import type { ModalWorkoutReportNotesHandle } from './ModalWorkoutReportNotes';
import type { WorkoutPerformCountdownHandle } from './WorkoutPerformCountdown';

export type AtSeries = { exerciseReportId: string };

/** What only the live workout's views need. The shared ones read `useTrainingBlocks`. */
type WorkoutPerform = Pick<WorkoutReport, 'startDate' | 'reportDate'> & {
  editExerciseReport(change: AtSeries & ExerciseReportChanges): Promise<unknown>;
  /**
   * Null is allowed beside a missing format, so a series without values can be passed as well.
   */
  editExerciseReportFormat(shown: AtSeries & { format?: MeasureValues | null }): Promise<unknown>;
  optionActionSeries(at: AtSeries): Promise<unknown>;
};

export const WorkoutPerformContext = createScreenContext<WorkoutPerform | null>(null);

export const useContextWorkoutPerform = () => useProvided(WorkoutPerformContext);

/**
 * One object answers for three components, which `WorkoutPerformScreen` attaches with the same
 * function, so their method names must not collide.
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
