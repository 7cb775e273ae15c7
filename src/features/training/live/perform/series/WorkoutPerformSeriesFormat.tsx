/*
 * Draws one row of the live workout: background, number, values and tick button. The row keeps no
 * copy of the series: it sends changes through the live workout's context and is drawn again when
 * the held report changes.
 */
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import type { ExerciseReport } from '@/stores/exercise/exerciseReportApi';
import { SeriesValueCells } from '../../blocks/SeriesValueCells';
import type { SeriesRowProps } from '../../blocks/TrainingBlocksContext';
import { useContextWorkoutPerform } from '../state/WorkoutPerformContext';
import { WorkoutPerformSeriesBullet } from './WorkoutPerformSeriesBullet';
import { WorkoutPerformSeriesFormatBackground } from './WorkoutPerformSeriesFormatBackground';
import { WorkoutPerformSeriesReportButton } from './WorkoutPerformSeriesReportButton';

/** One series to tick. It shows what the server has accepted, and a spinner until then. */
export function WorkoutPerformSeriesFormat(props: SeriesRowProps) {
  // Passed one by one, so that the compiler skips the rows that a tick has not changed.
  const { exerciseReport, name, seriesIndex, disableActions } = props;
  // The check stands in this outer component so that the hooks in `Row` run only with a report,
  // and in the same order each time.
  if (!exerciseReport) return null;
  return (
    <Row
      exerciseReport={exerciseReport}
      name={name}
      seriesIndex={seriesIndex}
      disableActions={disableActions}
    />
  );
}

type RowProps = SeriesRowProps & { exerciseReport: ExerciseReport };

function Row({ exerciseReport, name, seriesIndex, disableActions }: RowProps) {
  const { editExerciseReport, editExerciseReportFormat, optionActionSeries } =
    useContextWorkoutPerform();
  const { id: exerciseReportId, format, formatOrigin } = exerciseReport;
  const isDone = Boolean(exerciseReport.isDone);

  // A press on a done series sends null, which removes the tick. Otherwise the present moment is
  // sent as an ISO date.
  const [toggle, isToggling] = useAction(() =>
    editExerciseReport({ exerciseReportId, reportDate: isDone ? null : new Date().toISOString() }),
  );
  // The current values are passed along as the starting point of the editor, unless a draft is
  // waiting.
  const [edit, isEditing] = useAction(() => editExerciseReportFormat({ exerciseReportId, format }));
  const [offerActions, isOffering] = useAction(() => optionActionSeries({ exerciseReportId }));

  // The background comes first so that the rest is drawn over it. The three actions share one
  // spinner, and while one of them runs the tick button is disabled. A row without an index has no
  // number.
  return (
    <View style={styles.row}>
      <WorkoutPerformSeriesFormatBackground isDone={isDone} />
      {seriesIndex === undefined ? null : (
        <WorkoutPerformSeriesBullet index={seriesIndex} isDone={isDone} />
      )}
      <SeriesValueCells
        values={format}
        planned={formatOrigin}
        isDone={isDone}
        onPress={edit}
        onLongPress={disableActions ? undefined : offerActions}
      />
      <WorkoutPerformSeriesReportButton
        aria-label={name}
        isDone={isDone}
        isLoading={isToggling || isEditing || isOffering}
        onPress={toggle}
      />
    </View>
  );
}

/**
 * Clipping hides the background while it is parked to the left of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 12, overflow: 'hidden' },
});
