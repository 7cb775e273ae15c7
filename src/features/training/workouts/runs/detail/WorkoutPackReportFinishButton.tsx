import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { Touchable } from '@/ui/shared/touch/Touchable';

type FinishButtonProps = { tintColor?: string; onPress(): void };

export function WorkoutPackReportFinishButton({ tintColor, onPress }: FinishButtonProps) {
  const { localText } = useTranslation('WorkoutPackReportDetailScreen');
  return (
    <Touchable
      aria-label={localText.finishWorkoutPackReport}
      onPress={() => onPress()}
      style={styles.button}
    >
      <NVLIcon name="flag" color={tintColor} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
});
