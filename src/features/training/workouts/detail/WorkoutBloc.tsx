/*
 * Draws one block of a workout: a head with the block's name and recovery time, then a line for
 * each exercise. The block keeps no state. A press on a line comes back with the exercise's index
 * and id; the block adds its own index and hands all three to the caller, which can then place the
 * exercise within the whole workout.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutBlock } from '@/stores/workout/workout';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { TrainingRestTime } from '../../shared/series/TrainingRestTime';
import { BlocExerciseLine } from './BlocExerciseLine';
import type { PressedExercise } from './workoutIdentity';

type WorkoutBlocProps = {
  blocData: WorkoutBlock;
  /**
   * Zero-based place of the block in the workout's list. It isn't shown, only passed back on a
   * press.
   */
  blockIndex: number;
  onExercisePress(pressed: PressedExercise): void;
  style?: StyleProp<ViewStyle>;
};

export function WorkoutBloc({ blocData, blockIndex, onExercisePress, style }: WorkoutBlocProps) {
  const { localText } = useTranslation('WorkoutBloc');
  // A missing or null repetition count becomes 0, which hides the superset row. A count of 3 shows
  // the row with a 3 after the icon.
  const rounds = blocData.supersetRepetition ?? 0;
  return (
    <View style={[styles.block, style]}>
      <View style={styles.head}>
        {rounds > 0 ? (
          <View style={styles.superset}>
            <PVLLabel tag="b2" themeShadeAlt="training.superset">
              {localText.superset}
            </PVLLabel>
            <PVLIcon name="repeat-variant" size={16} themeShadeAlt="training.superset" />
            <PVLLabel tag="b2" themeShadeAlt="training.superset">
              {rounds}
            </PVLLabel>
          </View>
        ) : null}
        <PVLLabel empty tag="h5">
          {blocData.name}
        </PVLLabel>
        <TrainingRestTime type="exerciseRecoveryTime" duration={blocData.exerciseRecoveryTime} />
      </View>
      {blocData.exercises.map((exercise, index) => (
        <BlocExerciseLine
          key={index}
          exercise={exercise}
          exerciseIndex={index}
          onPress={(exerciseIndex, blockExerciseId) =>
            onExercisePress({ blockIndex, exerciseIndex, blockExerciseId })
          }
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16 },
  head: { gap: 4 },
  superset: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
