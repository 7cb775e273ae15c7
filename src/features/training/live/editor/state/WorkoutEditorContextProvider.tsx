/*
 * Opens a workout, holds it in a record outside React, and supplies the editor's views with it
 * through three contexts. The outer component loads, and the inner one works on a loaded workout.
 * Operations change `held`, its stores notify this component, and the new blocks flow down to the
 * tabs. The same stores drive the loader and the notice about unsaved changes.
 */
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreExercise } from '@/stores/exercise/StoreExerciseProvider';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import type { Workout } from '@/stores/workout/workout';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { PendingLoad } from '../../blocks/PendingLoad';
import { ShownBlocksContext, TrainingBlocksContext } from '../../blocks/TrainingBlocksContext';
import { useBlockTabs } from '../../blocks/useBlockTabs';
import { useHolder } from '../../saving/useHolder';
import { TrainingSheets } from '../../sheets/TrainingSheets';
import { useSheets } from '../../sheets/useSheets';
import { UnsavedNotice } from '../UnsavedNotice';
import { WorkoutEditorInfoModal } from '../WorkoutEditorInfoModal';
import { WorkoutEditorSeriesFormat } from '../WorkoutEditorSeriesFormat';
import { WorkoutEditorTitle } from '../WorkoutEditorTitle';
import { blockEdits } from './blockEdits';
import type { EditorSheets } from './EditorTools';
import { exerciseEdits } from './exerciseEdits';
import { holdWorkout } from './holdWorkout';
import { seriesEdits } from './seriesEdits';
import { type EditorRoute, useOpenedWorkout } from './useOpenedWorkout';
import { WorkoutEditorContext } from './WorkoutEditorContext';
import { asShownBlock, infoOf } from './workoutEdits';

type ProviderProps = EditorRoute & { children: ReactNode };

/** Holds the member's own workout, and saves every change of it at once. */
export function WorkoutEditorContextProvider({ navigation, params, children }: ProviderProps) {
  const opened = useOpenedWorkout({ navigation, params });
  // Until there is a workout, the load itself is shown, with a way back. The inner component can
  // therefore rely on `initial`.
  if (!opened.value) return <PendingLoad load={opened} onQuit={navigation.goBack} />;
  // The id as key gives another workout a fresh holder and record, because the state below reads
  // `initial` on mount alone.
  return (
    <OpenedWorkout key={opened.value.id} initial={opened.value} navigation={navigation}>
      {children}
    </OpenedWorkout>
  );
}

type OpenedWorkoutProps = Omit<ProviderProps, 'params'> & { initial: Workout };

function OpenedWorkout({ initial, navigation, children }: OpenedWorkoutProps) {
  const { localText: texts } = useTranslation('WorkoutEditorContextProvider');
  const modals = useContextModal();
  const trainingData = useTrainingData();
  const { getStoreExercises } = useStoreExercise();
  const { sheets, attach } = useSheets<EditorSheets>();
  const holder = useHolder();
  // The initializer runs once for each mount, so the record and its unsaved changes survive
  // re-rendering.
  const [held] = useState(() => holdWorkout(initial, holder));
  const workout = useSyncExternalStore(held.record.subscribe, held.record.get);
  // A count and not a flag: when two tasks overlap and one ends, it goes from 2 to 1 and the
  // loader stays.
  const isLoading = useSyncExternalStore(held.busyCount.subscribe, held.busyCount.get) > 0;
  const hasFailed = useSyncExternalStore(held.hasFailed.subscribe, held.hasFailed.get);
  // Leaving is the last chance of a change whose save failed.
  useEffect(() => () => void held.saveAgain(), [held]);

  const tabs = useBlockTabs();
  const { showBlock } = tabs;
  // Rebuilt on each render, which is harmless to operations still waiting on a dialog: they read
  // the workout from the lasting `held`, not from a render's copy.
  const tools = { held, modals, sheets, texts, trainingData, getStoreExercises, showBlock };
  const series = seriesEdits(tools);
  const exercises = exerciseEdits(tools);
  const blocks = blockEdits(tools);

  // The form starts from the record at the time of the press, including changes that have not been
  // saved yet.
  const editWorkoutInfo = async () =>
    held.changeInfo(await sheets.displayEditWorkoutInfo(infoOf(held.record.get())));
  // A second press during the closing animation would go back from the opener too.
  const quitEdit = async () => {
    // No save is awaited here, since the unmount effect above sends what is left.
    if (navigation.isFocused()) navigation.goBack();
  };
  const finishEdit = async () => {
    // A failed save keeps the editor open. Focus is checked after the wait, because the member may
    // have left in the meantime and going back would then close another screen.
    if (!(await editWorkoutInfo()) || !navigation.isFocused()) return;
    // The editor is taken off before the details open, so going back from them does not return to
    // it.
    navigation.goBack();
    openRoute('WorkoutDetailScreen', { workoutId: initial.id });
  };

  return (
    <WorkoutEditorContext value={{ ...series, workout, editWorkoutInfo }}>
      <TrainingBlocksContext
        value={{
          kind: 'Editor',
          ...exercises,
          ...blocks,
          addSeries: series.addSeries,
          displayExerciseHistory: ({ exercise }) =>
            sheets.displayExerciseHistory({ exerciseId: exercise.id, exerciseName: exercise.name }),
          // `displayBlockNavigation` is looked up when pressed, and no argument of the caller is
          // passed on.
          displayBlockNavigation: () => sheets.displayBlockNavigation(),
          finish: finishEdit,
          quit: quitEdit,
          HeaderTitle: WorkoutEditorTitle,
          SeriesRow: WorkoutEditorSeriesFormat,
        }}
      >
        <ShownBlocksContext value={{ ...tabs, blocks: workout.blocks.map(asShownBlock) }}>
          <PVLLoaderWrapper isLoading={isLoading}>{children}</PVLLoaderWrapper>
          {hasFailed ? <UnsavedNotice isSaving={isLoading} onRetry={held.saveAgain} /> : null}
          <TrainingSheets attach={attach} />
          <WorkoutEditorInfoModal ref={attach} />
        </ShownBlocksContext>
      </TrainingBlocksContext>
    </WorkoutEditorContext>
  );
}
