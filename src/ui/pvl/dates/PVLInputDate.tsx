import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { PVLShade } from '@/ui/theme/PVLThemeProvider';
import { useChosenDate } from './useChosenDate';

/** Dates are ISO 8601 texts. */
type PVLInputDateProps = {
  label?: string;
  placeholder?: string;
  defaultValue?: string | null;
  /** Where the dialog starts while no date is chosen. */
  initialDate?: string;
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

  const shade = disabled ? 's2' : themeShade;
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
});
