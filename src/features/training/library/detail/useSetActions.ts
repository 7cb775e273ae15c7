/*
 * Carries out what the member does with a set: ask in a dialog, send the change, then reload the
 * detail. Each step waits for the one before, so a rejection skips the rest and no reload follows
 * a failed save. The failures of both public methods end in one shared handler, and the drafts
 * outlive a single attempt, so a later one can start from the values entered before.
 */
import { type RefObject, useState } from 'react';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session/session';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  exerciseReportCreate,
  exerciseReportDelete,
  exerciseReportEdit,
} from '@/stores/exercise/exerciseReportApi';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import type { ModalAction } from '@/ui/pvl/modal/PVLModalActions';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';
import { createDrafts } from '../../shared/createDrafts';
import type { ExerciseReportModalsHandle } from '../../shared/set-editor/ExerciseReportModals';
import { fieldsOf, type SetField, type SetValues } from '../../shared/set-editor/setDraft';
import type { LoggedSet } from '../../shared/set-log/reportList';
import type { ExerciseDetail } from './loadExerciseDetail';
import { getFieldsToAdd, getFieldsToEdit, withEditedValues } from './setFields';

/** Both resolve however they end. A failed save is announced, and its values are offered again. */
export type SetActions = {
  addExerciseReport(): Promise<void>;
  editExerciseReport(set: LoggedSet): Promise<void>;
};

/**
 * Each entry carries its own work, so the chosen one can be run without looking up which it was.
 */
type Action = ModalAction & { run(): unknown };

const yearsBack = 2;

/** What the member can do with the sets of one exercise. */
export function useSetActions(
  { exerciseData, exerciseReportData }: ExerciseDetail,
  editor: RefObject<ExerciseReportModalsHandle | null>,
  reload: () => Promise<void>,
): SetActions {
  const { actions: texts } = useTranslation('ExerciseDetailProvider').localText;
  const { errorOnSave } = useTranslation('WorkoutEditorContextProvider').localText;
  const { displayActions, displaySelectDate } = useContextModal();
  const { mainClubId } = useContextSession();
  // Passed as an initializer, createDrafts runs once, and the same drafts last through every later
  // render and reload.
  const [drafts] = useState(createDrafts);

  // The first call fixes the fields, the second gets a draft if there is one, whose values then
  // replace those fields. The editor is read only when asked. If it isn't mounted, the rejection
  // keeps undefined from passing for entered values.
  const askValues = (fields: SetField[], isEdit?: boolean) => (draft?: SetValues) =>
    editor.current?.displayExerciseReport({ fields: draft ? fieldsOf(draft) : fields, isEdit }) ??
    Promise.reject();

  const add = async () => {
    // Without a main club there is nowhere to save, so this ends quietly, before the editor opens.
    if (!mainClubId) return;
    const fields = getFieldsToAdd(exerciseReportData[0]?.format, exerciseData);
    // The key 'new' keeps this draft apart from those of existing sets, which go by their id.
    await drafts.askAndSave('new', askValues(fields, true), (values) => {
      // Taken at the moment of saving, so the time spent in the editor doesn't make the set older.
      const now = new Date().toISOString();
      return exerciseReportCreate(mainClubId, exerciseData.exerciseId, now, values)[0];
    });
    await reload();
  };

  const editDate = async (set: LoggedSet) => {
    // One `now` serves both limits: on 11 March 2026 the picker runs from 11 March 2024 up to the
    // present minute.
    const now = DateUtils.date();
    const reportDate = await displaySelectDate({
      title: texts.editDate,
      mode: 'datetime',
      value: set.reportDate,
      minimum: now.subtract(yearsBack, 'year').toISOString(),
      maximum: now.toISOString(),
    });
    await exerciseReportEdit(set.id, { reportDate })[0];
    await reload();
  };

  const editValues = async ({ id, format }: LoggedSet) => {
    // The editor returns only its own measures. For a set with load 40, seriesCount 3 and an
    // entered load of 45, withEditedValues sends load 45 and seriesCount 3, as the count would be
    // lost otherwise.
    await drafts.askAndSave(
      id,
      askValues(getFieldsToEdit(format, exerciseData)),
      (values) => exerciseReportEdit(id, { format: withEditedValues(format, values) })[0],
    );
    await reload();
  };

  const remove = async ({ id }: LoggedSet) => {
    await exerciseReportDelete(id)[0];
    await reload();
  };

  const edit = async (set: LoggedSet) => {
    const { workoutReportId } = set;
    // The date of a set that belongs to a workout is the workout's business.
    const first: Action = workoutReportId
      ? {
          title: texts.navigateToWorkoutReport,
          surTitle: texts.navigateToWorkoutReportSurTitle,
          iconL: 'eye',
          run: () => openRoute('WorkoutReportDetailScreen', { workoutReportId }),
        }
      : { title: texts.editDate, iconL: 'calendar', run: () => editDate(set) };
    const chosen = await displayActions<Action>({
      actions: [
        first,
        { title: texts.editValues, iconL: 'pen', run: () => editValues(set) },
        { title: texts.deleteReport, iconL: 'delete', themeShade: 'sd', run: () => remove(set) },
      ],
    });
    // Awaited, so that a failure of the chosen work reaches the catch below and the caller's wait
    // lasts until the reload is done.
    await chosen.run();
  };

  const announce = toastOnFailure(errorOnSave);

  return {
    addExerciseReport: () => add().catch(announce),
    editExerciseReport: (set) => edit(set).catch(announce),
  };
}
