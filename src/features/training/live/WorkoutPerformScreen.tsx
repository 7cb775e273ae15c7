/*
 * Opens a live workout and keeps its report while the member trains. The route is first turned
 * into a report, by loading it or by creating it and then loading it under its new id. The opened
 * report goes into a held record, to which the screen subscribes, and the operations built on it
 * reach the tabs and rows through three contexts. The countdown, sheets and notes dialog lie
 * beside the tabs and are called through shared handles. Leaving is intercepted until the ending
 * allows it.
 */
import { type ReactNode, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { mapAnswer, type Pending } from '@/app/loading/pending';
import { readAfterSaves } from '@/app/loading/requestTurns';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { openRoute } from '@/app/navigation/openRoute';
import type { Routes, ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { showFailure } from '@/features/shared/showFailure';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import {
  createWorkoutReport,
  getWorkoutReport,
  type WorkoutReport,
  type WorkoutReportSource,
} from '@/stores/training/workoutReportApi';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { useHolder } from '../live-and-editor/createHeldRecord';
import {
  ShownBlocksContext,
  TrainingBlocksContext,
  useBlockTabs,
} from '../live-and-editor/TrainingBlocksContext';
import { TrainingSheets, useSheets } from '../live-and-editor/TrainingSheets';
import { TrainingTabNavigator } from '../live-and-editor/TrainingTabNavigator';
import { createDrafts } from '../shared/sets/createDrafts';
import { ChronometerCore } from './ChronometerCore';
import { createEnding } from './createEnding';
import { holdReport } from './holdReport';
import { ModalWorkoutReportNotes } from './ModalWorkoutReportNotes';
import { blockOperations, exerciseOperations, seriesOperations } from './reportOperations';
import {
  type PerformSheets,
  type PerformTools,
  useContextWorkoutPerform,
  WorkoutPerformContext,
} from './WorkoutPerformContext';
import { WorkoutPerformCountdown } from './WorkoutPerformCountdown';
import { WorkoutPerformSeriesFormat } from './WorkoutPerformSeriesFormat';

export function WorkoutPerformScreen({ navigation, route }: ScreenProps<'WorkoutPerformScreen'>) {
  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      <WorkoutPerformContextProvider navigation={navigation} params={route.params}>
        <TrainingTabNavigator />
      </WorkoutPerformContextProvider>
    </PVLScreen>
  );
}

type ProviderProps = PerformRoute & { children: ReactNode };

/** Holds the report of a live workout, and offers everything that changes it. */
function WorkoutPerformContextProvider({ navigation, params, children }: ProviderProps) {
  const { quit } = useTranslation('WorkoutPerformEmpty').localText;
  const opened = useOpenedReport({ navigation, params });
  if (!opened.value) {
    return <LoadState load={opened} wayOut={{ title: quit, onPress: navigation.goBack }} />;
  }
  // The key ties the held record and the drafts to one report: another id mounts everything below
  // anew, so nothing of one workout carries over to the next.
  return (
    <OpenedReport key={opened.value.id} report={opened.value} navigation={navigation}>
      {children}
    </OpenedReport>
  );
}

type OpenedReportProps = Omit<ProviderProps, 'params'> & { report: WorkoutReport };

function OpenedReport({ report, navigation, children }: OpenedReportProps) {
  const { localText: texts } = useTranslation('WorkoutPerformContextProvider');
  const modals = useContextModal();
  const { sheets, attach } = useSheets<PerformSheets>();
  const holder = useHolder();
  // Made once from the report of the first render. From then on the record is what the screen
  // shows, and a later `report` with the same id does not replace it.
  const [held] = useState(() => holdReport(report, { ...holder, onUnread: showFailure }));
  const [drafts] = useState(createDrafts);
  const { blocks, startDate, reportDate } = useSyncExternalStore(
    held.record.subscribe,
    held.record.get,
  );
  // A count rather than a flag, so when two operations overlap, the end of the first does not hide
  // the loader of the second.
  const isBusy = useSyncExternalStore(held.busyCount.subscribe, held.busyCount.get) > 0;
  useEffect(() => void held.start(), [held]);

  // This object is new on each render, but the record and the drafts inside are the same ones, so
  // operations rebuilt from it share their state.
  const tools = { held, drafts, modals, sheets, texts };
  const finishPerform = useEnding(tools, navigation);
  const series = seriesOperations(tools);
  const exercises = exerciseOperations(tools);
  const blockActions = blockOperations(tools);
  const tabs = useBlockTabs();

  return (
    <WorkoutPerformContext value={{ ...series, startDate, reportDate }}>
      <TrainingBlocksContext
        value={{
          kind: 'Perform',
          ...exercises,
          ...blockActions,
          addSeries: series.addSeries,
          // The sheets are attached after this render, so the handle is looked up when the button
          // is pressed.
          displayBlockNavigation: () => sheets.displayBlockNavigation(),
          finish: finishPerform,
          quit: finishPerform,
          HeaderTitle: WorkoutPerformTimer,
          SeriesRow: WorkoutPerformSeriesFormat,
        }}
      >
        <ShownBlocksContext value={{ ...tabs, blocks }}>
          <PVLLoaderWrapper isLoading={isBusy}>{children}</PVLLoaderWrapper>
          <WorkoutPerformCountdown ref={attach} />
          <TrainingSheets attach={attach} />
          <ModalWorkoutReportNotes ref={attach} />
        </ShownBlocksContext>
      </TrainingBlocksContext>
    </WorkoutPerformContext>
  );
}

/** Returns what opens the finish dialog, which also opens when the member tries to leave. */
function useEnding(tools: PerformTools, navigation: PerformRoute['navigation']) {
  // One ending serves the opened report for as long as it is mounted, so the listener below and
  // the buttons consult the same state.
  const [{ mayLeave, finishPerform }] = useState(() =>
    createEnding(tools, {
      onFinished: () =>
        navigation.replace('WorkoutFinishedScreen', {
          workoutReportId: tools.held.record.get().id,
        }),
      onDropped: () => {
        // A club's app may have no training tab to open.
        navigation.goBack();
        openRoute('WorkoutHomeScreen');
      },
      onLeft: () => navigation.goBack(),
    }),
  );
  const [askInstead] = useAction(finishPerform);
  // Lets the listener call the latest version without being registered anew on each render.
  const ask = useEffectEvent(askInstead);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // Finishing replaces the screen and must pass. Other removals, `goBack` in the callbacks
        // above among them, pass only once `mayLeave` agrees.
        if (mayLeave() || event.data.action.type === 'REPLACE') return;
        // The removal is stopped before the return to the workout. That return passes no
        // parameters and merges, so the route keeps its report id.
        event.preventDefault();
        // What covers the workout closes first: an exercise picker has given its answer by now.
        navigation.popTo('WorkoutPerformScreen', undefined, { merge: true });
        // The question comes last, when nothing covers the workout any more.
        ask();
      }),
    [navigation, mayLeave],
  );
  return finishPerform;
}

type PerformRoute = {
  navigation: ScreenProps<'WorkoutPerformScreen'>['navigation'];
  params: Routes['WorkoutPerformScreen'];
};

/** Loads the route's report. Without one it creates it, and puts its id into the route. */
function useOpenedReport({ navigation, params }: PerformRoute) {
  const { localText } = useTranslation('WorkoutPerformContextProvider');
  const { mainClubId } = useContextSession();
  const { workoutReportId, workoutId, workoutPackWorkout } = params ?? {};

  // The first source present wins: a workout, then a workout of a pack. With neither, the report
  // is an empty one named after today's date.
  const getSource = (): WorkoutReportSource => {
    if (workoutId) return { workoutId };
    if (workoutPackWorkout) return { workoutPackWorkout };
    return { name: fillString(localText.newWorkoutReportName, DateUtils.format(new Date(), 'L')) };
  };

  const open = (): Pending<WorkoutReport | undefined> | null => {
    // Ticks may still be on their way from an earlier visit. Reading after them keeps a resumed
    // workout from showing these series as not done.
    if (workoutReportId) return readAfterSaves(workoutReportId, (id) => getWorkoutReport(id));
    // A report is created for a club, so without a main club there is nothing to start.
    if (!mainClubId) return null;
    const create = () =>
      createWorkoutReport({
        clubId: mainClubId,
        defaultBlockName: localText.blockName,
        startDate: new Date().toISOString(),
        ...getSource(),
      });
    // The answer is mapped to undefined, so a creation alone opens nothing. Setting the id in the
    // route changes the load's dependencies, `open` runs again, and this time it takes the branch
    // that reads the report.
    const start = () =>
      mapAnswer(create(), ({ id }) => void navigation.setParams({ workoutReportId: id }));
    // The editor may still be saving this workout.
    return workoutId ? readAfterSaves(workoutId, start) : start();
  };

  // A creation is not repeated unasked.
  return useLoad(open, [workoutReportId, workoutId], { retriesOffline: Boolean(workoutReportId) });
}

/**
 * A missing, empty or unreadable date gives undefined; `Date.parse` returns NaN for the last,
 * which must not reach the chronometer.
 */
const getTimeStamp = (date?: string | null) => (date && Date.parse(date)) || undefined;

/** The time since the start, or the whole duration of a finished workout. */
function WorkoutPerformTimer() {
  const { startDate, reportDate } = useContextWorkoutPerform();
  const start = getTimeStamp(startDate);
  if (!start) return null;
  // Without an end date the end is undefined and the clock runs on. From 09:00:00 to 10:02:03 it
  // stands at 01:02:03.
  return <ChronometerCore startTimeStamp={start} endTimeStamp={getTimeStamp(reportDate)} />;
}
