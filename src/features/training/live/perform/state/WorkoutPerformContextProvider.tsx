/*
 * Opens a report, holds it for as long as the screen lives, and shares it through three contexts:
 * one for the live workout's own views, one for the actions of the shared views, and one for the
 * blocks on show. Operations write to the held report, whose record then draws the views again.
 * Leaving the screen is intercepted and turned into the finish dialog, whose outcome decides where
 * to go.
 */
import { type ReactNode, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReport } from '@/stores/workout-report/workoutReport';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLLoaderWrapper';
import { createDrafts } from '../../../shared/createDrafts';
import { PendingLoad } from '../../blocks/PendingLoad';
import { ShownBlocksContext, TrainingBlocksContext } from '../../blocks/TrainingBlocksContext';
import { useBlockTabs } from '../../blocks/useBlockTabs';
import { WorkoutPerformCountdown } from '../../countdown/WorkoutPerformCountdown';
import { useHolder } from '../../saving/useHolder';
import { TrainingSheets } from '../../sheets/TrainingSheets';
import { useSheets } from '../../sheets/useSheets';
import { ModalWorkoutReportNotes } from '../ModalWorkoutReportNotes';
import { WorkoutPerformSeriesFormat } from '../series/WorkoutPerformSeriesFormat';
import { WorkoutPerformTimer } from '../WorkoutPerformTimer';
import { blockOperations } from './blockOperations';
import { createEnding } from './createEnding';
import { exerciseOperations } from './exerciseOperations';
import { holdReport } from './holdReport';
import type { PerformSheets, PerformTools } from './PerformTools';
import { seriesOperations } from './seriesOperations';
import { type PerformRoute, useOpenedReport } from './useOpenedReport';
import { WorkoutPerformContext } from './WorkoutPerformContext';

type ProviderProps = PerformRoute & { children: ReactNode };

/** Holds the report of a live workout, and offers everything that changes it. */
export function WorkoutPerformContextProvider({ navigation, params, children }: ProviderProps) {
  const opened = useOpenedReport({ navigation, params });
  if (!opened.value) return <PendingLoad load={opened} onQuit={navigation.goBack} />;
  // The key starts a fresh `OpenedReport` for another report id. Without it, the state below would
  // keep the former report and its drafts.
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
  // The report is read only on the first render. From then on the held record is what counts, and
  // a new `report` object with the same id changes nothing here.
  const [held] = useState(() => holdReport(report, holder));
  const [drafts] = useState(createDrafts);
  const { blocks, startDate, reportDate } = useSyncExternalStore(
    held.record.subscribe,
    held.record.get,
  );
  // A count rather than a flag: when two tasks overlap and one ends, 1 is left and the loader
  // stays.
  const isBusy = useSyncExternalStore(held.busyCount.subscribe, held.busyCount.get) > 0;
  // `void` drops the result, because React would take a returned value for a cleanup function.
  useEffect(() => void held.start(), [held]);

  const tools = { held, drafts, modals, sheets, texts };
  const finishPerform = useEnding(tools, navigation);
  const series = seriesOperations(tools);
  const exercises = exerciseOperations(tools);
  const blockActions = blockOperations(tools);
  const tabs = useBlockTabs();

  // `finish` and `quit` are the same function, since one dialog offers to finish, drop or just
  // leave the workout. The countdown and sheets stand beside the loader wrapper, not in it.
  return (
    <WorkoutPerformContext value={{ ...series, startDate, reportDate }}>
      <TrainingBlocksContext
        value={{
          kind: 'Perform',
          ...exercises,
          ...blockActions,
          addSeries: series.addSeries,
          // The method is looked up on each call, because the sheets are attached by components
          // further down, after the first render.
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
  // Created once, so that `mayLeave` and `finishPerform` stay the same functions and the listener
  // below is not registered again on each render.
  const [{ mayLeave, finishPerform }] = useState(() =>
    createEnding(tools, {
      // Replacing the route means that a step back from the finished screen does not return to the
      // live workout.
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
  // Gives the listener the latest `askInstead` without making it a dependency of the effect.
  const ask = useEffectEvent(askInstead);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // A REPLACE passes because that is how a finished workout moves on. The `goBack` calls
        // above raise this event too, and pass only when `mayLeave` answers true. Otherwise they
        // would open the dialog again.
        if (mayLeave() || event.data.action.type === 'REPLACE') return;
        // The screen stays for now. If the member chooses to leave, the callbacks above navigate
        // later.
        event.preventDefault();
        ask();
      }),
    [navigation, mayLeave],
  );
  return finishPerform;
}
