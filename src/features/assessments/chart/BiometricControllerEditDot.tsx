/*
 * Edits the value and the date of one measurement, new or existing, and hands the result to
 * onEditPoint. The fields are filled from defaultTemplate at mount and then live in local state,
 * so another template needs a new mount to show. The value stays text until it is parsed for
 * saving, while the date is held twice: as the picker's value and as what is being typed. While
 * isSaving is set, the number field and the close button are disabled and the main button shows
 * its loading state.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLButtonRound } from '@/ui/nvl/buttons/NVLButtonRound';
import { NVLDatePicker } from '@/ui/nvl/dates/NVLDatePicker';
import type { TypedDate } from '@/ui/nvl/dates/typedDate';
import { NVLFloatInput } from '@/ui/nvl/inputs/NVLFloatInput';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import type { EditorTemplate, Measurement } from './usePointEditing';

type BiometricControllerEditDotProps = {
  /**
   * Without a date it stands for a new measurement: the button then reads "add" instead of "edit",
   * and the date starts at the present moment.
   */
  defaultTemplate: EditorTemplate;
  unit: string;
  isSaving: boolean;
  onBackPress: () => void;
  onEditPoint: (measurement: Measurement) => void;
};

/**
 * Starting value when the template brings none.
 */
const defaultValue = 5;

export function BiometricControllerEditDot({
  defaultTemplate,
  unit,
  isSaving,
  onBackPress,
  onEditPoint,
}: BiometricControllerEditDotProps) {
  const { localText } = useTranslation('BiometricControllerEditDot');
  const { closeLabel } = useTranslation('NVLLineInformation').localText;
  const [text, setText] = useState(String(defaultTemplate.value ?? defaultValue));
  // Kept in state so that it stays fixed: Date.now() read at each render would drift, and save
  // compares with this moment.
  const [firstDate] = useState(() => new Date(defaultTemplate.date ?? Date.now()));
  const [date, setDate] = useState<Date | null>(firstDate);
  // Runs ahead of `date` while the field has the focus, which a press on the button leaves there.
  const [typed, setTyped] = useState<TypedDate>(firstDate);
  // NaN for an empty field, which disables the button below.
  const value = Number.parseFloat(text);

  // Keeps both dates in step once the picker settles on one. A cleared date counts as invalid and
  // so blocks saving.
  const takeDate = (next: Date | null) => {
    setDate(next);
    setTyped(next ?? 'invalid');
  };
  const save = () => {
    if (!(typed instanceof Date)) return;
    // The field knows no time of day, by which the points of one day keep their order.
    const isSameDay = DateUtils.date(typed).isSame(firstDate, 'day');
    // A point of 3 March 18:20 whose day is left alone, or typed again as 3 March, keeps 18:20. If
    // 5 March is typed, the field's own time is taken.
    onEditPoint({ date: (isSameDay ? firstDate : typed).getTime(), value });
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.editor}>
      <View style={styles.row}>
        <NVLLabel headingLevel={2} style={styles.title}>
          {localText.title}
        </NVLLabel>
        <NVLButtonRound
          aria-label={closeLabel}
          iconProps={{ name: 'close' }}
          themeShade="surface"
          isDisabled={isSaving}
          onPress={onBackPress}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.stepper}>
          <NVLFloatInput
            aria-label={unit}
            value={text}
            minValue={0}
            maxValue={1000}
            disabled={isSaving}
            onChange={setText}
          />
        </View>
        <NVLLabel style={styles.unit}>{unit}</NVLLabel>
      </View>
      <NVLDatePicker value={date} onTyping={setTyped} onDateChange={takeDate} />
      <NVLButton
        title={defaultTemplate.date === undefined ? localText.add : localText.edit}
        isLoading={isSaving}
        isDisabled={Number.isNaN(value) || !(typed instanceof Date)}
        onPress={save}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  editor: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontWeight: '700', textAlign: 'left' },
  stepper: { flex: 1 },
  unit: { minWidth: 44, maxWidth: '40%', fontWeight: '600' },
});
