/*
 * Shows a date on wheels, and remounts them under a new key only when the caller's day differs
 * from the one they show. Local calendar days are compared, so a change of the time alone leaves
 * the wheels in place.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { DateWheel, type DateWheelProps } from '@/ui/shared/wheel/DateWheel';
import { type DateProps, validDate } from './typedDate';

type NVLWheelDatePickerProps = Pick<DateWheelProps, 'onDateChange' | 'onMoving'> &
  Pick<DateProps, 'minimumDate' | 'maximumDate'> & {
    /** Without one the wheels show today. */
    value?: Date | null;
  };

const renderLabel = (label: string | number) => (
  <NVLLabel themeShade="surface" numberOfLines={1} maxFontSizeMultiplier={1.1} style={styles.label}>
    {label}
  </NVLLabel>
);

export function NVLWheelDatePicker({
  value,
  minimumDate,
  maximumDate,
  onDateChange,
  onMoving,
}: NVLWheelDatePickerProps) {
  const date = validDate(value);
  const day = date?.toDateString();
  // The wheels are remounted when the caller names another day than the one they were turned to.
  const [wheels, setWheels] = useState({ given: day, shown: day, start: 0 });
  // Once turned from 4 to 5 March, the wheels have 5 March as `shown`; when that day comes back as
  // `value`, `start` stays and they are kept. Had 9 April come instead, `start` would rise by 1
  // and mount them anew.
  if (day !== wheels.given) {
    setWheels({ given: day, shown: day, start: wheels.start + (day === wheels.shown ? 0 : 1) });
  }

  return (
    <DateWheel
      key={wheels.start}
      value={date ?? new Date()}
      minimum={minimumDate}
      maximum={maximumDate}
      renderLabel={renderLabel}
      separator={<NVLSeparator />}
      onMoving={onMoving}
      onDateChange={(turned) => {
        setWheels((before) => ({ ...before, shown: turned.toDateString() }));
        onDateChange(turned);
      }}
    />
  );
}

const styles = StyleSheet.create({ label: { fontSize: 20, lineHeight: 28 } });
