/*
 * Draws one set of the history as a slice of its day's card. The rows don't know each other: each
 * compares its index with the length of the section to choose its corners, separator and bottom
 * margin.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { ExerciseFormatLine } from '../../../shared/set-log/ExerciseFormatLine';
import type { LoggedSet } from '../../../shared/set-log/reportList';

type ExerciseReportHistoryItemProps = {
  item: LoggedSet;
  /** Its place in its day. */
  index: number;
  section: { data: readonly LoggedSet[] };
  onPress: (set: LoggedSet) => void;
};

/** One set. Together, those of a day look like one card. */
export function ExerciseReportHistoryItem({
  item,
  index,
  section,
  onPress,
}: ExerciseReportHistoryItemProps) {
  const { localText } = useTranslation('ExerciseReportHistoryItem');
  // In a day of three sets, index 2 is the last. A lone set has index 0 and is both first and
  // last, so all its corners are round.
  const isLast = index === section.data.length - 1;
  return (
    <PVLTouchableSurface
      style={[styles.row, index === 0 && styles.first, isLast && styles.last]}
      onPress={() => onPress(item)}
    >
      {index > 0 ? <PVLSeparator /> : null}
      <ExerciseFormatLine exerciseReport={item} dateFormat={localText.dateFormat} />
    </PVLTouchableSurface>
  );
}

/**
 * Later styles win, so `first` and `last` round their corners over the square ones of `row`. The
 * margin of `last` parts one day from the next.
 */
const styles = StyleSheet.create({
  row: { borderRadius: 0, paddingHorizontal: 16 },
  first: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  last: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16, marginBottom: 16 },
});
