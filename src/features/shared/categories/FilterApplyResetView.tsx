/*
 * Draws a bar with two buttons of equal width, one to reset a filter and one to apply it. It keeps
 * no state: each press goes straight to the owner's callback, and the owner decides whether the
 * screen closes.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';

type FilterApplyResetViewProps = {
  onResetPress: () => void;
  onApplyPress: () => void;
  /**
   * Replaces the text of the reset button; the press still calls `onResetPress`.
   */
  cancelLabel?: string;
  applyLabel?: string;
  applyEnable?: boolean;
};

export function FilterApplyResetView(props: FilterApplyResetViewProps) {
  // An owner that leaves `applyEnable` out gets a working apply button. Passing false disables
  // that button alone, and reset can still be pressed.
  const { onResetPress, onApplyPress, cancelLabel, applyLabel, applyEnable = true } = props;
  const { localText } = useTranslation('FilterApplyResetView');
  const { bottom } = useSafeAreaInsets();
  return (
    <NVLViewSurface style={[styles.bar, { paddingBottom: bottom }]}>
      <NVLSeparator />
      <View style={styles.buttons}>
        <NVLButton
          unfilledStyle
          hideLoader
          title={cancelLabel ?? localText.resetLabel}
          onPress={onResetPress}
          style={styles.button}
        />
        <NVLButton
          hideLoader
          title={applyLabel ?? localText.applyLabel}
          isDisabled={!applyEnable}
          onPress={onApplyPress}
          style={styles.button}
        />
      </View>
    </NVLViewSurface>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: 0 },
  buttons: { flexDirection: 'row', gap: 12, padding: 16 },
  button: { flex: 1 },
});
