/*
 * Holds one exercise for the components below it, together with the actions that change the
 * member's sets. The detail is loaded from an identity, and a context then joins it with the
 * actions, so readers need not handle a missing exercise. An action asks for input, saves it and
 * reloads the detail. Its promise lasts through that whole chain, which lets a button stay busy
 * until the new data has come.
 */
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { createScreenContext, useProvided } from '@/app/contexts';
import { type Load, useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import { useContextSession } from '@/app/session';
import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  exerciseReportCreate,
  exerciseReportDelete,
  exerciseReportEdit,
} from '@/stores/training/exerciseApi';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import type { ModalAction } from '@/ui/pvl/modal/PVLModalActions';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { toastOnFailure } from '@/ui/shared/toast/toastOnFailure';
import { createDrafts } from '../../shared/sets/createDrafts';
import {
  ExerciseReportModals,
  type ExerciseReportModalsHandle,
} from '../../shared/sets/ExerciseReportModals';
import type { LoggedSet } from '../../shared/sets/reportList';
import { fieldsOf, type SetField, type SetValues } from '../../shared/sets/setDraft';
import {
  type ExerciseDetail,
  type ExerciseDetailIdentity,
  loadExerciseDetail,
} from './loadExerciseDetail';
import { getFieldsToAdd, getFieldsToEdit, withEditedValues } from './setFields';

type Value = ExerciseDetail & SetActions;

const Context = createScreenContext<Value | null>(null);

export const useContextExerciseDetail = () => useProvided(Context);

type ExerciseDetailProviderProps = { identity: ExerciseDetailIdentity; children: ReactNode };

/** Loads one exercise with the member's sets, and renders its children once both are there. */
export function ExerciseDetailProvider({ identity, children }: ExerciseDetailProviderProps) {
  const [load, reload] = useExerciseDetailLoad(identity);
  // What counts is the value, not whether a load is running: during a reload the kept value leaves
  // the children mounted, with their tabs and open drafts.
  if (!load.value) return <LoadState load={load} />;
  return (
    <LoadedProvider detail={load.value} reload={reload}>
      {children}
    </LoadedProvider>
  );
}

type LoadedProviderProps = {
  detail: ExerciseDetail;
  reload: () => Promise<void>;
  children: ReactNode;
};

function LoadedProvider({ detail, reload, children }: LoadedProviderProps) {
  // Filled by the modals rendered after the children, and read when an action runs, not during a
  // render.
  const editor = useRef<ExerciseReportModalsHandle>(null);
  const actions = useSetActions(detail, editor, reload);
  return (
    <Context value={{ ...detail, ...actions }}>
      {children}
      <ExerciseReportModals ref={editor} />
    </Context>
  );
}

/** The load of the detail, and a reload that announces its failure and resolves however it ends. */
function useExerciseDetailLoad(
  identity: ExerciseDetailIdentity,
): [load: Load<ExerciseDetail>, reloadAndWait: () => Promise<void>] {
  // Passes the resolver of a waiting reload to the load that it starts. It is empty for the first
  // load and for loads started elsewhere.
  const onReloaded = useRef<() => void>(undefined);
  const load = useLoad(
    () => {
      const pending = loadExerciseDetail(identity);
      const resolve = onReloaded.current;
      // Taken out at once, so that one load answers one wait and reloadAndWait can tell that a
      // load did start.
      onReloaded.current = undefined;
      // This is a side branch of the promise. The load itself still gets the rejection, while the
      // waiting action gets a toast and then resolves.
      if (resolve) pending[0].catch(showFailure).then(resolve);
      return pending;
    },
    [JSON.stringify(identity)],
    { keepsValue: true, retriesOffline: true },
  );

  const reloadAndWait = () =>
    new Promise<void>((resolve) => {
      // The order matters: the resolver must be in place before reload() runs the loader. If the
      // loader takes it, the call below finds nothing; if it is still there, no load began and the
      // wait ends now. This needs reload() to call the loader before it returns.
      onReloaded.current = () => resolve();
      load.reload();
      // No load starts once the screen is gone.
      onReloaded.current?.();
    });
  return [load, reloadAndWait];
}

/** Both resolve however they end. A failed save is announced, and its values are offered again. */
type SetActions = {
  addExerciseReport(): Promise<void>;
  editExerciseReport(set: LoggedSet): Promise<void>;
};

/**
 * A menu entry together with what it does, so the chosen entry can be run without a lookup.
 */
type Action = ModalAction & { run(): unknown };

/**
 * How far back the date of a set can be moved, in years counted from the moment the picker is
 * opened.
 */
const yearsBack = 2;

/** What the member can do with the sets of one exercise. */
function useSetActions(
  { exerciseData, exerciseReportData }: ExerciseDetail,
  editor: RefObject<ExerciseReportModalsHandle | null>,
  reload: () => Promise<void>,
): SetActions {
  const { actions: texts } = useTranslation('ExerciseDetailProvider').localText;
  const { saveFailure } = useTranslation('General').localText;
  const { displayActions, displaySelectDate } = useContextModal();
  const { mainClubId } = useContextSession();
  // Created once for each mounted provider, so values that failed to save outlive the reloads and
  // renders in between.
  const [drafts] = useState(createDrafts);

  // Returns a function that is called with the draft, if there is one. The draft's own fields then
  // replace the given ones, so a retry shows what the member had filled in. Without a mounted
  // editor it rejects, and nothing is saved.
  const askValues = (fields: SetField[], isEdit?: boolean) => (draft?: SetValues) =>
    editor.current?.displayExerciseReport({ fields: draft ? fieldsOf(draft) : fields, isEdit }) ??
    Promise.reject();

  const add = async () => {
    if (!mainClubId) return;
    const newest = exerciseReportData.at(0);
    const fields = getFieldsToAdd(newest?.format, exerciseData);
    // All new sets share the key 'new', while an edit uses the id of its set, so their drafts do
    // not mix.
    await drafts.askAndSave('new', askValues(fields, true), (values) => {
      // Read when the values are saved, so the time spent in the editor does not date the set too
      // early.
      const now = new Date().toISOString();
      const { exerciseId } = exerciseData;
      return exerciseReportCreate(mainClubId, exerciseId, now, values, newest?.id)[0];
    });
    // Reached when the save succeeded; a rejection above skips the reload and goes to the caller.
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

  // The whole format is sent, not just the changed measure: a load of 40 edited to 42.5 goes out
  // with the unchanged 8 repetitions and 3 series.
  const editValues = async ({ id, format }: LoggedSet) => {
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
    // Awaited, so the caller stays busy through the picker or editor, the save and the reload, not
    // just while the menu is open.
    await chosen.run();
  };

  const announce = toastOnFailure(saveFailure);

  return {
    addExerciseReport: () => add().catch(announce),
    editExerciseReport: (set) => edit(set).catch(announce),
  };
}
