/*
 * Draws the card of one exercise: its header, a row for each series and a button that adds
 * another. The row component and `addSeries` come from the context, so the card does not depend on
 * how a series is shown or stored.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReportBlockExercise } from '@/stores/workout-report/workoutReport';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { useTrainingBlocks } from './TrainingBlocksContext';
import { TrainingExerciseItemHeader } from './TrainingExerciseItemHeader';

/** An exercise of a plain block, with all its series. */
export function TrainingExerciseItem({ itemData }: { itemData: WorkoutReportBlockExercise }) {
  const { localText } = useTranslation('WorkoutPerformExerciseAddSeries');
  // `SeriesRow` is used as a component, so the context must keep giving the same function. A new
  // one on each render would make React unmount and rebuild the rows, losing their state.
  const { SeriesRow, addSeries } = useTrainingBlocks();
  const [add, isAdding] = useAction(() => addSeries({ blockExerciseId: itemData.id }));
  // Keys follow the series' ids but names follow their positions: the second series of "Squat" is
  // "Squat 2", and becomes "Squat 1" if the first is removed.
  return (
    <PVLViewSurface themeShade="s1" style={styles.card}>
      <TrainingExerciseItemHeader itemData={itemData} />
      {itemData.exerciseReports.map((series, index) => (
        <SeriesRow
          key={series.id}
          exerciseReport={series}
          name={`${itemData.exercise.name ?? ''} ${index + 1}`}
          seriesIndex={index}
        />
      ))}
      <PVLButton
        tag="t"
        title={localText.addSeries}
        loading={isAdding}
        onPress={() => add()}
        style={styles.add}
      />
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  add: { alignSelf: 'flex-start' },
});
