/*
 * Shows a label with a chosen date in words and opens a date dialog on press. The date lives in
 * local state, from which the text is derived on each render. A choice in the dialog updates that
 * state first and then informs the caller.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { useContextModal } from './modal/ModalProvider';
import { PVLIcon } from './PVLIcon';
import { PVLLabel } from './PVLLabel';
import { PVLTouchableSurface } from './PVLTouchableSurface';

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
  const { displaySelectDate } = useContextModal();
  // Seeds the state once, so a new initialDate after mounting has no effect.
  const [date, setDate] = useState(initialDate);

  // Without a date, be it null, undefined or empty, the placeholder stays. The comparison with
  // today is by calendar day and ignores the time.
  let text = localText.placeHoder;
  if (date) {
    text = DateUtils.date(date).isSame(DateUtils.date(), 'day')
      ? localText.today
      : capitalize(DateUtils.format(date, localText.dateFormat));
  }

  // The limits are only passed on to the dialog; the chosen date is not checked against them here.
  const choose = () =>
    displaySelectDate({
      title: label,
      value: date,
      minimum: minimumDate,
      maximum: maximumDate,
    }).then(
      (chosen) => {
        // An empty result leaves both the shown date and the caller untouched.
        if (!chosen) return;
        setDate(chosen);
        onDateChange?.(chosen);
      },
      () => {}, // cancelled
    );

  // The spoken name joins label and text, as in "Start, Today", and drops a missing label without
  // leaving a stray comma.
  return (
    <PVLTouchableSurface
      aria-label={[label, text].filter(Boolean).join(', ')}
      disabled={disabled}
      themeShade="s2"
      style={styles.row}
      onPress={choose}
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
