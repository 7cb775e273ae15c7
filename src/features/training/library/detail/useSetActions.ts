import type { RefObject } from 'react';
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
import type { ExerciseReportModalsHandle } from '../../shared/set-editor/ExerciseReportModals';
import type { LoggedSet } from '../../shared/set-log/reportList';
import type { ExerciseDetail } from './loadExerciseDetail';
import { getFieldsToAdd, getFieldsToEdit, withEditedValues } from './setFields';

/** Both resolve however they end: after a failure the member sees the log as it was. */
export type SetActions = {
  addExerciseReport(): Promise<void>;
  editExerciseReport(set: LoggedSet): Promise<void>;
};

type Action = ModalAction & { run(): unknown };

const yearsBack = 2;
const ignore = () => {};

/** What the member can do with the sets of one exercise. */
export function useSetActions(
  { exerciseData, exerciseReportData }: ExerciseDetail,
  editor: RefObject<ExerciseReportModalsHandle | null>,
  reload: () => Promise<void>,
): SetActions {
  const { actions: texts } = useTranslation('ExerciseDetailProvider').localText;
  const { displayActions, displaySelectDate } = useContextModal();
  const { mainClubId } = useContextSession();

  const add = async () => {
    const fields = getFieldsToAdd(exerciseReportData[0]?.format, exerciseData);
    const values = await editor.current?.displayExerciseReport({ fields, isEdit: true });
    if (!values || !mainClubId) return;
    const now = new Date().toISOString();
    await exerciseReportCreate(mainClubId, exerciseData.exerciseId, now, values)[0];
    await reload();
  };

  const editDate = async (set: LoggedSet) => {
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
    const fields = getFieldsToEdit(format, exerciseData);
    const values = await editor.current?.displayExerciseReport({ fields });
    if (!values) return;
    await exerciseReportEdit(id, { format: withEditedValues(format, values) })[0];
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
    await chosen.run();
  };

  return {
    addExerciseReport: () => add().catch(ignore),
    editExerciseReport: (set) => edit(set).catch(ignore),
  };
}
