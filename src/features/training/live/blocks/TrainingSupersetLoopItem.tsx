/*
 * Draws one round of a superset as an outer card with a heading, and in it a smaller card for each
 * exercise. Where a plain exercise's card lists all its series, each of these holds the single
 * series that belongs to the round.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { SupersetLoop } from '@/stores/workout-report/buildWorkoutReportBlockData';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useTrainingBlocks } from './TrainingBlocksContext';
import { TrainingExerciseItemHeader } from './TrainingExerciseItemHeader';

/** One round of a superset: each of its exercises with the series of that round. */
export function TrainingSupersetLoopItem({ itemData }: { itemData: SupersetLoop }) {
  const { kind, SeriesRow } = useTrainingBlocks();
  const { localText } = useTranslation(`Workout${kind}SupersetLoopItem`);
  // The index counts from 0 and the reader from 1: index 1 is headed as round 2, and its rows get
  // names such as "Squat 2".
  const number = itemData.supersetLoopIndex + 1;
  // The rows get no `seriesIndex`, as the heading already shows the number. With `disableActions`,
  // a row such as `WorkoutPerformSeriesFormat` has no long press, while its tick and edit still
  // work.
  return (
    <PVLViewSurface themeShade="s4" style={styles.loop}>
      <View style={styles.heading}>
        <PVLIcon name="repeat-variant" themeShade="s4" />
        <PVLLabel tag="o2" themeShade="s4">
          {fillString(localText.superset, number)}
        </PVLLabel>
      </View>
      {itemData.exercises.map((entry) => (
        <PVLViewSurface key={entry.id} themeShade="s1" style={styles.card}>
          <TrainingExerciseItemHeader itemData={entry} isSuperset />
          <SeriesRow
            exerciseReport={entry.exerciseReport}
            name={`${entry.exercise.name ?? ''} ${number}`}
            disableActions
          />
        </PVLViewSurface>
      ))}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  loop: { gap: 4, padding: 4, borderRadius: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  card: { overflow: 'hidden', paddingBottom: 8 },
});
