/*
 * Shows a chosen date as a field or as a row of words, and lets a press change it through the
 * modal's date dialog. Both components hand a question to `choose` from `useChosenDate`, which
 * awaits the dialog, stores the answer and then tells the caller. The date lives in that hook's
 * state, so the prop gives just its first value, and a new answer shows without the caller passing
 * it back.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNow } from '@/app/loading/useNow';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { capitalize } from '@/localization/textFunctions';
import { type ModalContext, useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';

/** Dates are ISO 8601 texts. */
type PVLInputDateProps = {
  label?: string;
  placeholder?: string;
  defaultValue?: string | null;
  /** Where the dialog starts while no date is chosen. */
  initialDate?: string;
  /**
   * The bounds go to the dialog as they are; a date already held is not checked against them.
   */
  minimumDate?: string;
  maximumDate?: string;
  onDateChange?: (date: string) => void;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  themeShade?: PVLShade;
  themeShadeBorder?: PVLShade;
};

export function PVLInputDate({
  label,
  placeholder,
  defaultValue,
  initialDate,
  minimumDate,
  maximumDate,
  onDateChange,
  style,
  disabled = false,
  themeShade = 's1',
  themeShadeBorder = 'b1',
}: PVLInputDateProps) {
  const { localText } = useTranslation('PVLInputDate');
  const { date, choose } = useChosenDate(defaultValue, onDateChange);

  // Disabling overrides the caller's shade but not the border's. Surface, text and icon share this
  // one so that their tones match.
  const shade = disabled ? 's2' : themeShade;
  // An empty `placeholder` counts as none. The result also becomes the dialog's title when there
  // is no label.
  const emptyText = placeholder || localText.placeHolder;
  const text = date ? DateUtils.format(date, localText.dateFormat) : emptyText;

  return (
    <View style={[styles.column, style]}>
      {label ? <PVLLabel tag="b1">{label}</PVLLabel> : null}
      <PVLTouchableSurface
        aria-label={label ? `${label}, ${text}` : text}
        disabled={disabled}
        themeShade={shade}
        themeShadeBorder={themeShadeBorder}
        style={styles.field}
        onPress={() =>
          choose({
            title: label || emptyText,
            value: date || initialDate || DateUtils.date().startOf('day').toISOString(),
            minimum: minimumDate,
            maximum: maximumDate,
          })
        }
      >
        <PVLLabel tag="b1" flex={1} themeShade={shade} odd={date && !disabled ? 't1' : 't3'}>
          {text}
        </PVLLabel>
        <PVLIcon name="calendar" size={20} themeShade={shade} odd={disabled ? 't3' : 't2'} />
      </PVLTouchableSurface>
    </View>
  );
}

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
  // Taken from a hook so that a new value renders the row again: a date shown as today on 8 May
  // must become "Wednesday 8 May" on the 9th with no press in between.
  const now = useNow(60_000);
  const { date, choose } = useChosenDate(initialDate, onDateChange);

  let text = localText.placeHoder;
  if (date) {
    // Compares calendar days, not instants, so 00:00 and 23:59 of the present day both count as
    // today. Other dates are capitalized because some languages write weekdays in lower case.
    text = DateUtils.date(date).isSame(now, 'day')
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

/**
 * Derived from the modal's own function, so the question keeps to whatever that function accepts.
 */
type DateQuestion = Parameters<ModalContext['displaySelectDate']>[0];

/** A date that the member chooses in a dialog. `choose` asks; a refusal keeps the former date. */
function useChosenDate(
  initialDate: string | null | undefined,
  onDateChange?: (date: string) => void,
) {
  const { displaySelectDate } = useContextModal();
  const [date, setDate] = useState(initialDate);
  const choose = async (question: DateQuestion) => {
    // A rejection becomes null whatever its reason, so the press handlers, which do not await
    // `choose`, leave no unhandled rejection when the dialog is cancelled.
    const chosen = await displaySelectDate(question).catch(() => null);
    if (!chosen) return;
    // Confirming an unchanged date is reported too: with 31 January 1980 as the starting date,
    // Confirm alone stores it and sends it on.
    setDate(chosen);
    onDateChange?.(chosen);
  };
  return { date, choose };
}

const styles = StyleSheet.create({
  column: { gap: 6 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 14,
    paddingVertical: 8,
    // The tones alone dim a disabled field.
    opacity: 1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, padding: 12 },
});
