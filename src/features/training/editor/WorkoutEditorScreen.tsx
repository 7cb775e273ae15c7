/*
 * Opens a workout for editing and keeps it editable while its changes are saved. The route's
 * workout is loaded, or created first if the route names none, and then held in a record outside
 * React state. Operations built from that record change it, the screen re-renders through its
 * subscriptions, and three contexts carry data and operations to the tabs. A failed save shows a
 * notice with a retry, and unmounting tries once more.
 */
import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { mapAnswer, type Pending } from '@/app/loading/pending';
import { readAfterSaves } from '@/app/loading/requestTurns';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { useTrainingData } from '@/stores/reference/trainingData';
import { useStoreExercise } from '@/stores/training/StoreExerciseProvider';
import { createWorkout, getWorkout, infoOf, type Workout } from '@/stores/training/workoutApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useHolder } from '../live-and-editor/createHeldRecord';
import { SeriesValueCells } from '../live-and-editor/SeriesValueCells';
import {
  type SeriesRowProps,
  ShownBlocksContext,
  TrainingBlocksContext,
  useBlockTabs,
} from '../live-and-editor/TrainingBlocksContext';
import { TrainingSheets, useSheets } from '../live-and-editor/TrainingSheets';
import { TrainingTabNavigator } from '../live-and-editor/TrainingTabNavigator';
import { ExerciseSeriesBullet } from '../shared/series/ExerciseSeriesBullet';
import { holdWorkout } from './holdWorkout';
import {
  type EditorSheets,
  useContextWorkoutEditor,
  WorkoutEditorContext,
} from './WorkoutEditorContext';
import { WorkoutEditorInfoModal } from './WorkoutEditorInfoModal';
import { blockEdits, exerciseEdits, seriesEdits } from './workoutEdits';
import { asShownBlock } from './workoutRules';

/**
 * The tab navigator is passed as a child, so it mounts only when the provider has a workout to
 * give it.
 */
export function WorkoutEditorScreen({ navigation, route }: ScreenProps<'WorkoutEditorScreen'>) {
  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      <WorkoutEditorContextProvider navigation={navigation} params={route.params}>
        <TrainingTabNavigator />
      </WorkoutEditorContextProvider>
    </PVLScreen>
  );
}

type ProviderProps = EditorRoute & { children: ReactNode };

/** Holds the member's own workout, and saves every change of it at once. */
function WorkoutEditorContextProvider({ navigation, params, children }: ProviderProps) {
  const { quit } = useTranslation('WorkoutEditorEmpty').localText;
  const opened = useOpenedWorkout({ navigation, params });
  // Covers loading, failure and the case without a club alike: as long as there is no value, the
  // load state is shown with a way back.
  if (!opened.value) {
    return <LoadState load={opened} wayOut={{ title: quit, onPress: navigation.goBack }} />;
  }
  // `initial` is read once per mount, so the key makes another workout start with a fresh record.
  // A reload of the same id keeps the held one, along with its unsaved changes.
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
  // `attach` serves as the ref of both sheet components below, which is how `sheets` comes to
  // offer the handles of both.
  const { sheets, attach } = useSheets<EditorSheets>();
  const holder = useHolder();
  // The initializer runs once per mount. Building the record during each render would drop the
  // changes made since opening.
  const [held] = useState(() => holdWorkout(initial, holder));
  const workout = useSyncExternalStore(held.record.subscribe, held.record.get);
  // A count instead of a flag, because work can overlap: when one of two operations ends, 1 is
  // still above 0 and the loader stays.
  const isLoading = useSyncExternalStore(held.busyCount.subscribe, held.busyCount.get) > 0;
  const hasFailed = useSyncExternalStore(held.hasFailed.subscribe, held.hasFailed.get);
  // Leaving is the last chance of a change whose save failed.
  useEffect(() => () => void held.saveAgain(), [held]);

  const tabs = useBlockTabs();
  const { showBlock } = tabs;
  // One bundle for the three groups of operations, so they work on the same record and the same
  // sheets.
  const tools = { held, modals, sheets, texts, trainingData, getStoreExercises, showBlock };
  const series = seriesEdits(tools);
  const exercises = exerciseEdits(tools);
  const blocks = blockEdits(tools);

  // Reads the record when pressed and not the rendered `workout`, so the sheet starts from the
  // latest details, including those whose save failed.
  const editWorkoutInfo = async () =>
    held.changeInfo(await sheets.displayEditWorkoutInfo(infoOf(held.record.get())));
  // A second press during the closing animation would go back from the opener too.
  const quitEdit = async () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  // Asks for the details first, saves them, then swaps the editor for the workout's detail screen.
  const finishEdit = async () => {
    // Stays if the save failed, so nothing typed is lost. The focus check covers a member who left
    // while the save was running: going back would then close some other screen.
    if (!(await editWorkoutInfo()) || !navigation.isFocused()) return;
    // Goes back before opening the detail, so that the editor is not left beneath it.
    navigation.goBack();
    openRoute('WorkoutDetailScreen', { workoutId: initial.id });
  };

  // The outer context serves the editor's own views, the middle one the views shared with the live
  // workout, and the inner one the blocks as tabs show them. `HeaderTitle` and `SeriesRow` let
  // those shared views render the editor's parts.
  return (
    <WorkoutEditorContext value={{ ...series, workout, editWorkoutInfo }}>
      <TrainingBlocksContext
        value={{
          kind: 'Editor',
          ...exercises,
          ...blocks,
          addSeries: series.addSeries,
          // Passes on just the id and the name, which is what the history sheet is opened with.
          displayExerciseHistory: ({ exercise }) =>
            sheets.displayExerciseHistory({ exerciseId: exercise.id, exerciseName: exercise.name }),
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

type EditorRoute = {
  navigation: ScreenProps<'WorkoutEditorScreen'>['navigation'];
  params: Routes['WorkoutEditorScreen'];
};

/** Loads the route's workout. Without one it creates it, and puts its id into the route. */
function useOpenedWorkout({ navigation, params: { workoutId } }: EditorRoute) {
  const { localText } = useTranslation('WorkoutEditorContextProvider');
  const { mainClubId } = useContextSession();

  // Picks one of three ways: read the workout whose id is in the route, wait if there is no club
  // yet, or create a workout.
  const open = (): Pending<Workout | undefined> | null => {
    if (workoutId) return readAfterSaves(workoutId, getWorkout);
    // Null means there is nothing to request. The club's id is among the dependencies below, so
    // the load runs again once it is known.
    if (!mainClubId) return null;
    // The name is made from the translated text and today's date, and is stored as plain text: a
    // later change of language leaves it as it is.
    const creation = createWorkout({
      clubId: mainClubId,
      name: fillString(localText.newWorkoutName, DateUtils.format(new Date(), 'LL')),
      defaultBlockName: localText.defaultBlockName,
    });
    // The mapped answer is undefined, so a creation by itself shows no editor. Setting the id
    // changes a dependency, and the next run takes the first branch and reads the workout. Without
    // the id in the route, loading again would create a second one.
    return mapAnswer(creation, ({ id }) => void navigation.setParams({ workoutId: id }));
  };

  // A creation is not repeated unasked.
  return useLoad(open, [workoutId, mainClubId], { retriesOffline: Boolean(workoutId) });
}

/** Stays for as long as the screen shows something that the server does not hold. */
function UnsavedNotice({ isSaving, onRetry }: { isSaving: boolean; onRetry(): unknown }) {
  const { localText } = useTranslation('UnsavedNotice');
  const { retry } = useTranslation('General').localText;
  // The notice stays up during a retry, with its button showing the progress, as failure and
  // loading are tracked apart. The press event is not handed to `onRetry`.
  return (
    <PVLViewSurface themeShade="sd" style={useSafeAreaStyle(styles.bar)}>
      <PVLIcon name="cloud-off-outline" themeShade="sd" />
      <PVLLabel tag="b2" flex={1}>
        {localText.title}
      </PVLLabel>
      <PVLButton title={retry} loading={isSaving} onPress={() => onRetry()} />
    </PVLViewSurface>
  );
}

function WorkoutEditorTitle() {
  const { workout, editWorkoutInfo } = useContextWorkoutEditor();
  // Opens the same sheet as finishing does, but ignores whether the save succeeded and stays in
  // the editor.
  const [edit] = useAction(editWorkoutInfo);
  return (
    <Touchable onPress={() => edit()} style={styles.row}>
      <PVLLabel tag="h6" headingLevel={1} numberOfLines={1}>
        {workout.name}
      </PVLLabel>
      <PVLIcon name="pencil-circle" size={24} />
    </Touchable>
  );
}

/** One planned series. A loop that has none for its exercise shows the prompt. */
function WorkoutEditorSeriesFormat({
  exerciseReport: series,
  name,
  seriesIndex,
  disableActions,
}: SeriesRowProps) {
  const { editSeriesFormat, displaySeriesActions } = useContextWorkoutEditor();
  const at = { blockExerciseSeriesId: series?.id ?? '' };
  // Press and long press are separate actions, each with its own progress; the bullet shows
  // loading while either runs.
  const [edit, isEditing] = useAction(() => editSeriesFormat(at));
  const [offerActions, isOffering] = useAction(() => displaySeriesActions(at));
  // The index is compared with undefined because the first series has index 0, which must still
  // get its bullet. `disableActions` takes away the long press only, so the values can still be
  // edited.
  return (
    <View style={styles.series}>
      {seriesIndex === undefined ? null : (
        <ExerciseSeriesBullet index={seriesIndex} isLoading={isEditing || isOffering} />
      )}
      <SeriesValueCells
        name={name}
        values={series?.format}
        onPress={edit}
        onLongPress={disableActions ? undefined : offerActions}
      />
    </View>
  );
}

/**
 * `bar` is passed through `useSafeAreaStyle`, since the screen itself has its safe area turned
 * off.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 0,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  series: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
});
