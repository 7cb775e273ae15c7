/*
 * Shows a titled list of logged sets, or a notice when there are none. It neither sorts nor
 * filters: rows appear in the order received, and each is drawn by `ExerciseFormatLine`.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { ExerciseFormatLine } from './ExerciseFormatLine';
import type { ExerciseReportDataType } from './reportList';

type ExerciseReportLastProps = {
  /**
   * Must already be newest first, as `toReportList` returns it, because the list is cut from the
   * front.
   */
  exerciseReportData: ExerciseReportDataType;
  /**
   * An upper limit, not a promise: with 3 sets and the default of 5, three rows appear.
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
  // The date pattern comes from the same texts as the title, so it follows the language.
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

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center', gap: 8, minHeight: 150 },
});
