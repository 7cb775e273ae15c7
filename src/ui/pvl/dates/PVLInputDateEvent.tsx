/*
 * Renders a row with a label and a date in words, and opens the modal's date dialog when pressed.
 * The date comes from `useChosenDate`, which starts with `initialDate`, replaces it with a
 * confirmed answer and then calls `onDateChange`; the row itself just derives the text.
 */
import { StyleSheet } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useChosenDate } from './useChosenDate';

/** Dates are ISO 8601 texts. */
type PVLInputDateEventProps = {
  label?: string;
  initialDate?: string | null;
  minimumDate?: string;
  maximumDate?: string;
  onDateChange?: (date: string) => void;
  disabled?: boolean;
};

/** A date told in words: "Today", or its weekday. */
export function PVLInputDateEvent({
  label,
  initialDate,
  minimumDate,
  maximumDate,
  onDateChange,
  disabled,
}: PVLInputDateEventProps) {
  const { localText } = useTranslation('PVLInputDateEvent');
  const { date, choose } = useChosenDate(initialDate, onDateChange);

  // Stays in place for null, undefined and an empty text alike, so the formatter is not called
  // without a date.
  let text = localText.placeHoder;
  if (date) {
    // The comparison is by calendar day: at noon on 8 May 2030, 23:59 that evening counts as
    // today, while 12 May 2031 is written out with `dateFormat`.
    text = DateUtils.date(date).isSame(DateUtils.date(), 'day')
      ? localText.today
      : capitalize(DateUtils.format(date, localText.dateFormat));
  }

  return (
    <PVLTouchableSurface
      disabled={disabled}
      themeShade="s2"
      style={styles.row}
      onPress={() =>
        choose({ title: label, value: date, minimum: minimumDate, maximum: maximumDate })
      }
    >
      <PVLIcon name="calendar-clock" size={16} themeShade="s2" />
      <PVLLabel tag="s1" flex={1}>
        {label}
      </PVLLabel>
      <PVLLabel tag="b2" themeShade="s2" odd="t2">
        {text}
      </PVLLabel>
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, padding: 12 },
});
