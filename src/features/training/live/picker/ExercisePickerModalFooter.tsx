/*
 * Lays two buttons over the bottom edge of the picker, one to add the selection as a superset and
 * one to add it as single exercises.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LinearGradientBackground } from '@/ui/pvl/surfaces/LinearGradientBackground';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';

type FooterProps = { exerciseCount?: number; onSupersetAdd(): void; onExerciseAdd(): void };

export function ExercisePickerModalFooter({
  exerciseCount = 0,
  onSupersetAdd,
  onExerciseAdd,
}: FooterProps) {
  const { localText } = useTranslation('ExercisePickerModalFooter');
  // With a count of 0 both buttons are disabled, and the second title gets an empty text for its
  // number, with trim removing a space left at the end. With 3, the 3 is filled in.
  const disabled = exerciseCount <= 0;
  return (
    <View style={useSafeAreaStyle(styles.footer)}>
      <LinearGradientBackground themeShade="s1" opacities={[0, 1, 1]} locations={[0, 0.3, 1]} />
      <PVLButton
        flex={1}
        title={localText.addSuperset}
        disabled={disabled}
        onPress={() => onSupersetAdd()}
      />
      <PVLButton
        flex={1}
        tag="p"
        title={fillString(localText.addExercise, exerciseCount || '').trim()}
        disabled={disabled}
        onPress={() => onExerciseAdd()}
      />
    </View>
  );
}

/**
 * Absolute position takes the footer out of the layout, so the list scrolls beneath it.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    gap: 8,
    padding: 16,
    paddingTop: 24,
  },
});
