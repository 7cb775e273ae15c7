/*
 * Shows the latest logged sets of an exercise under a title, or a notice when there are none. The
 * list takes the first rows as given and passes each to `ExerciseFormatLine`, which picks the
 * measures and formats the date. That row is exported as well, so other lists can draw a set in
 * the same way.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { buildDisplayLabel, useTrainingData } from '@/stores/reference/trainingData';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { type ExerciseReportDataType, getLoggedMeasures, type LoggedSet } from './reportList';

type ExerciseReportLastProps = {
  /**
   * Must be newest first, as `toReportList` leaves it. The list is cut from the front without
   * sorting, so another order would show the wrong sets as the latest.
   */
  exerciseReportData: ExerciseReportDataType;
  /**
   * Sets beyond this number are not drawn, and nothing tells the member that there are more.
   */
  reportNumber?: number;
  styleTitle?: StyleProp<TextStyle>;
};

/** The member's latest sets of an exercise. */
export function ExerciseReportLast({
  exerciseReportData,
  reportNumber = 5,
  styleTitle,
}: ExerciseReportLastProps) {
  const { localText } = useTranslation('ExerciseReportLast');
  return (
    <View>
      <PVLLabel tag="c2" odd="t2" headingLevel={2} style={styleTitle}>
        {localText.title}
      </PVLLabel>
      {exerciseReportData.length === 0 ? (
        <View style={styles.empty}>
          <PVLIcon name="weight-lifter" size={24} odd="t2" />
          <PVLLabel odd="t2" textAlign="center">
            {localText.emptyLabel}
          </PVLLabel>
        </View>
      ) : null}
      {exerciseReportData.slice(0, reportNumber).map((set, index) => (
        <Fragment key={set.id}>
          {index > 0 ? <PVLSeparator /> : null}
          <ExerciseFormatLine exerciseReport={set} dateFormat={localText.dateFormat} />
        </Fragment>
      ))}
    </View>
  );
}

type ExerciseFormatLineProps = {
  /**
   * The row needs just these two parts of a set, so a caller can pass an object without ids.
   */
  exerciseReport: Pick<LoggedSet, 'reportDate' | 'format'>;
  dateFormat: string;
  /** The surface under the line. */
  themeShade?: PVLShade;
};

/** A logged set: its date and its first two measures, read as "8 reps, 40 kg". */
export function ExerciseFormatLine({
  exerciseReport,
  dateFormat,
  themeShade,
}: ExerciseFormatLineProps) {
  // Supplies the label data for the logged measures, looked up by the same key that picks the
  // `training.` shade.
  const { TrainingReportFieldMap } = useTrainingData();
  // The order of the two calls matters. The first two measures in the fixed order are kept, then
  // swapped: load 40 and repetition 8 become reps, then load. With one valid value a single label
  // is drawn, and a null format leaves the date alone.
  const measures = getLoggedMeasures(exerciseReport.format).slice(0, 2).reverse();
  return (
    <View style={styles.line}>
      <PVLLabel odd="t2" flex={1}>
        {DateUtils.format(exerciseReport.reportDate, dateFormat)}
      </PVLLabel>
      {measures.map(({ key, value }) => (
        <PVLLabel
          key={key}
          tag="b2"
          themeShade={themeShade}
          themeShadeAlt={`training.${key}`}
          textAlign="center"
          flex={1}
        >
          {buildDisplayLabel(value, TrainingReportFieldMap[key])}
        </PVLLabel>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 150 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 14 },
});
