/*
 * Shows the workout's name as the screen's heading and opens the info sheet when pressed. The name
 * is read from context, so it follows a change of the record without any state here.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextWorkoutEditor } from './state/WorkoutEditorContext';

export function WorkoutEditorTitle() {
  const { workout, editWorkoutInfo } = useContextWorkoutEditor();
  const [edit] = useAction(editWorkoutInfo);
  // `edit` is called without the press event, which `editWorkoutInfo` has no use for.
  return (
    <Touchable onPress={() => edit()} style={styles.row}>
      <PVLLabel tag="h6" headingLevel={1} numberOfLines={1}>
        {workout.name}
      </PVLLabel>
      <PVLIcon name="pencil-circle" size={24} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
});
