/*
 * Draws a series row of the editor: a bullet with the number, and cells with the planned values. A
 * press edits the series and a long press offers its actions, both taken from the editor's context
 * and addressed by the series id.
 */
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { ExerciseSeriesBullet } from '../../shared/series/ExerciseSeriesBullet';
import { SeriesValueCells } from '../blocks/SeriesValueCells';
import type { SeriesRowProps } from '../blocks/TrainingBlocksContext';
import { useContextWorkoutEditor } from './state/WorkoutEditorContext';

/** One planned series. A loop that has none for its exercise shows the prompt. */
export function WorkoutEditorSeriesFormat({
  exerciseReport: series,
  seriesIndex,
  disableActions,
}: SeriesRowProps) {
  const { editSeriesFormat, displaySeriesActions } = useContextWorkoutEditor();
  const at = { blockExerciseSeriesId: series?.id ?? '' };
  // Each action has its own busy flag, and the bullet shows as loading while either one runs.
  const [edit, isEditing] = useAction(() => editSeriesFormat(at));
  const [offerActions, isOffering] = useAction(() => displaySeriesActions(at));
  // The index is compared with undefined because 0 is a valid index and must still get its bullet.
  // `disableActions` takes away the long press but leaves editing by press.
  return (
    <View style={styles.row}>
      {seriesIndex === undefined ? null : (
        <ExerciseSeriesBullet index={seriesIndex} isLoading={isEditing || isOffering} />
      )}
      <SeriesValueCells
        values={series?.format}
        onPress={edit}
        onLongPress={disableActions ? undefined : offerActions}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
});
