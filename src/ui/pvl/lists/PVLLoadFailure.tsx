import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type PVLLoadFailureProps = {
  /** For a place that has a picture of its own. */
  hidesIcon?: boolean;
  onRetry(): void;
  /** For a screen that has neither a header nor tabs to leave it by. */
  onBack?(): void;
};

/** Shown where content could not be loaded, so that a failure does not look like "nothing here". */
export function PVLLoadFailure({ hidesIcon = false, onRetry, onBack }: PVLLoadFailureProps) {
  const { localText } = useTranslation('PVLLoadFailure');
  return (
    <View style={styles.column}>
      {hidesIcon ? null : <PVLIcon name="cloud-off-outline" size={32} odd="t2" />}
      <PVLLabel odd="t2" textAlign="center">
        {localText.title}
      </PVLLabel>
      <PVLButton title={localText.retry} onPress={() => onRetry()} />
      {onBack ? <PVLButton tag="t" title={localText.back} onPress={() => onBack()} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 12, padding: 24 } });
