/*
 * Asks for confirmation, then opens the workout editor without an existing workout. Question and
 * navigation form one action, run through useAction on a press.
 */
import { StyleSheet } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

export function CreateWorkoutButton({ tintColor }: { tintColor?: string }) {
  const { localText } = useTranslation('WorkoutListScreen');
  const { displayConfirm } = useContextModal();
  // The editor opens only once the confirmation's promise has resolved; if it rejects, the
  // navigation after the await isn't reached.
  const [create] = useAction(async () => {
    await displayConfirm({ iconName: 'flag-outline', title: localText.confirmCreateWorkout });
    openRoute('WorkoutEditorScreen', { workoutId: null });
  });
  // Without a tint the label gets no colour style from here, and the icon's colour stays
  // undefined.
  return (
    <Touchable onPress={() => create()} style={styles.button}>
      <PVLLabel tag="b2" numberOfLines={1} style={tintColor ? { color: tintColor } : null}>
        {localText.create}
      </PVLLabel>
      <PVLIcon name="plus-circle-outline" size={20} color={tintColor} />
    </Touchable>
  );
}

/**
 * The minimum height keeps the touch target tall, although the icon is only 20 high.
 */
const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 48, paddingRight: 16 },
});
