/*
 * Lays out one logged set as a row, with the date on the left and up to two measures beside it. A
 * set without valid values shows its date alone.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { buildDisplayLabel } from '@/stores/reference/measureDisplay';
import { useTrainingData } from '@/stores/reference/useTrainingData';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getLoggedMeasures, type LoggedSet } from './reportList';

type ExerciseFormatLineProps = {
  exerciseReport: Pick<LoggedSet, 'reportDate' | 'format'>;
  dateFormat: string;
};

/** A logged set: its date and its first two measures, read as "8 reps, 40 kg". */
export function ExerciseFormatLine({ exerciseReport, dateFormat }: ExerciseFormatLineProps) {
  const { TrainingReportFieldMap } = useTrainingData();
  // Cutting comes before reversing: the first two measures in the fixed order are kept and then
  // swapped, so load 40 and repetition 8 read with the reps first. Reversing first would pick the
  // last two instead.
  const measures = getLoggedMeasures(exerciseReport.format).slice(0, 2).reverse();
  return (
    <View style={styles.line}>
      <PVLLabel odd="t2" flex={1}>
        {DateUtils.format(exerciseReport.reportDate, dateFormat)}
      </PVLLabel>
      {measures.map(({ key, value }) => (
        <PVLLabel key={key} tag="b2" themeShadeAlt={`training.${key}`} textAlign="center" flex={1}>
          {buildDisplayLabel(value, TrainingReportFieldMap[key])}
        </PVLLabel>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 14 },
});
