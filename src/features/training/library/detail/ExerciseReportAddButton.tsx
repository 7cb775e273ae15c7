/*
 * Floats a button over the bottom of the tabs that adds a set to the exercise in context.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { useContextExerciseDetail } from './ExerciseDetailProvider';

/** What the tabs leave free under their content. */
export const addButtonRoom = 88;

export function ExerciseReportAddButton() {
  const { localText } = useTranslation('ExerciseReportAddButton');
  // Stays busy through the editor, the save and the reload, as the action's promise covers all
  // three.
  const [add, isAdding] = useAction(useContextExerciseDetail().addExerciseReport);
  return (
    <PVLButton
      tag="p"
      title={localText.title}
      iconR="plus"
      loading={isAdding}
      style={styles.button}
      onPress={() => add()}
    />
  );
}

/**
 * Being absolute, the button takes no space in the layout, hence the room that the tabs must
 * leave.
 */
const styles = StyleSheet.create({
  button: { position: 'absolute', left: 16, right: 16, bottom: 16 },
});
