/*
 * Closes a block's list with its rest and with buttons to add an exercise, change the repetition
 * and leave. `kind` is part of the translation key, so each kind of screen has its own wording for
 * the same buttons.
 */
import { StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { WorkoutReportBlock } from '@/stores/workout-report/workoutReport';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { repetitionOptions } from '../sheets/ModalSupersetRepetitionSelect';
import { TrainingBlockRestTime } from './TrainingBlockRestTime';
import { useTrainingBlocks } from './TrainingBlocksContext';

export function TrainingExercisesFooter({ blockData }: { blockData: WorkoutReportBlock }) {
  const { kind, addExercise, editSupersetRepetition, quit } = useTrainingBlocks();
  const { localText } = useTranslation(`Workout${kind}ExercisesFooter`);
  const at = { blockId: blockData.id };
  const [editRepetition] = useAction(() => editSupersetRepetition(at));
  const [leave] = useAction(quit);
  // The block's current repetition must be one of the options, by strict equality. For any other
  // value the button is left out.
  const canRepeat = repetitionOptions.some(({ value }) => value === blockData.supersetRepetition);
  // The presses are wrapped in arrow functions, which keeps the press event from reaching the
  // actions as an argument.
  return (
    <View style={styles.column}>
      <TrainingBlockRestTime blockData={blockData} />
      <PVLButton title={localText.addExercise} onPress={() => addExercise(at)} />
      {canRepeat ? (
        <PVLButton
          iconL="repeat"
          title={localText.editSupersetRepetition}
          onPress={() => editRepetition()}
        />
      ) : null}
      <PVLButton tag="t" title={localText.finishWorkout} onPress={() => leave()} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 } });
