import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type DateBounds,
  type DateMode,
  type DatePart,
  getPart,
  keepWithin,
  partsOfMode,
  rangeOf,
  withPart,
} from './dateParts';
import { type WheelKit, WheelPicker } from './WheelPicker';
import { frameHeight } from './wheelGeometry';

export type DateWheelProps = DateBounds & {
  /** The date shown at first. */
  value: Date;
  mode?: DateMode;
  onDateChange: (date: Date) => void;
  onMoving?: (isMoving: boolean) => void;
};

/** One wheel for each part of a date. What a wheel doesn't show, such as the time, is kept. */
export function DateWheel({
  value,
  mode = 'date',
  minimum,
  maximum,
  onDateChange,
  onMoving,
  ...kit
}: DateWheelProps & WheelKit) {
  const { language } = useTranslation();
  const bounds = { minimum, maximum };
  const [date, setDate] = useState(() => keepWithin(value, bounds));
  const [moving, setMoving] = useState<readonly DatePart[]>([]);

  const note = (part: DatePart, isMoving: boolean) => {
    const others = moving.filter((other) => other !== part);
    const next = isMoving ? [...others, part] : others;
    setMoving(next);
    if (moving.length === 0 || next.length === 0) onMoving?.(next.length > 0);
  };

  return (
    <View style={styles.wheels}>
      {partsOfMode[mode].map((part) => {
        const { first, last } = rangeOf(date, part, bounds);
        return (
          <WheelPicker
            // A wheel whose rows change starts anew on the date as it is then.
            key={`${part} ${first} ${last}`}
            {...kit}
            options={Array.from({ length: last - first + 1 }, (_, place) => ({
              value: first + place,
              label: labelOf(part, first + place, language, mode),
            }))}
            value={getPart(date, part)}
            onMoving={(isMoving) => note(part, isMoving)}
            onValueChange={(chosen) => {
              const changed = withPart(date, part, chosen, bounds);
              setDate(changed);
              onDateChange(changed);
            }}
            style={[styles.wheel, { flex: widthOf[part] }]}
          />
        );
      })}
    </View>
  );
}

const widthOf: Record<DatePart, number> = { day: 2, month: 4, year: 3, hour: 2, minute: 2 };

function labelOf(part: DatePart, value: number, language: string, mode: DateMode): string {
  if (part === 'hour' || part === 'minute') return String(value).padStart(2, '0');
  if (part !== 'month') return String(value);
  const month = mode === 'date' ? 'long' : 'short';
  return new Date(2000, value).toLocaleDateString(language, { month });
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', height: frameHeight, flexShrink: 1, paddingHorizontal: 16 },
  wheel: { height: 'auto' },
});
