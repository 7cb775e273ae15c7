/*
 * A flag button for the navigation header that takes its tint and action from the caller and its
 * label from the detail screen's texts.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { HeaderIconButton } from '@/ui/navigation/HeaderIconButton';

type FinishButtonProps = { tintColor?: string; onPress(): void };

export function WorkoutPackReportFinishButton({ tintColor, onPress }: FinishButtonProps) {
  const { localText } = useTranslation('WorkoutPackReportDetailScreen');
  return (
    <HeaderIconButton
      icon="flag"
      label={localText.finishWorkoutPackReport}
      tintColor={tintColor}
      onPress={onPress}
    />
  );
}
