/*
 * Draws one toggle button per series measure and reports presses by key. The choice itself lives
 * in the parent, which passes it back as `contentFields`.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { SeriesKey } from '@/stores/reference/trainingData';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';

type ReportFieldsSelectorProps = {
  /**
   * Decides both the look and the pressed state of a button, so the two agree as long as they read
   * the same list.
   */
  contentFields: readonly SeriesKey[];
  onFieldToggle: (key: SeriesKey) => void;
};

/** The buttons with which the member chooses the measures to log. */
export function ReportFieldsSelector({ contentFields, onFieldToggle }: ReportFieldsSelectorProps) {
  const { localText } = useTranslation('ExerciseReportEditModal');
  // The whole list is drawn whatever is chosen, so buttons keep their places when pressed.
  const { TrainingSeriesFields } = useTrainingData();
  return (
    <View role="group" aria-label={localText.fieldsEditLabel} style={styles.buttons}>
      {TrainingSeriesFields.map(({ key, label }) => (
        <PVLButton
          key={key}
          size="s"
          tag={contentFields.includes(key) ? 'p' : 's'}
          aria-pressed={contentFields.includes(key)}
          title={label}
          onPress={() => onFieldToggle(key)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    columnGap: 8,
    rowGap: 12,
  },
});
