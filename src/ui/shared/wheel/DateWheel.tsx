/*
 * Shows a date as a row of wheels and puts their choices back together into one Date. The date in
 * state decides what is drawn, while a ref beside it lets one choice build on the last without
 * waiting for a render. Each choice goes through withPart, which may shift other parts to stay
 * within the bounds, and then to onDateChange. Since the rows of a wheel depend on the weightier
 * parts, turning one wheel can give another new rows. The parts in motion are gathered into a
 * single moving flag for the parent.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
  const { language, localText } = useTranslation('DateWheel');
  const bounds = { minimum, maximum };
  // The value is read on mount only, so a later one doesn't turn the wheels. Moving it into the
  // bounds here isn't told to onDateChange.
  const [date, setDate] = useState(() => keepWithin(value, bounds));
  /** Two wheels may come to rest before the next render. */
  const latestDate = useRef(date);
  // Parts rather than a count: a wheel that is seized twice before it rests still counts once.
  const [moving, setMoving] = useState<readonly DatePart[]>([]);
  const isMoving = moving.length > 0;

  const tellMoving = useEffectEvent(() => onMoving?.(isMoving));
  // biome-ignore lint/correctness/useExhaustiveDependencies: told whenever it changes
  useEffect(() => tellMoving(), [isMoving]);

  const change = (part: DatePart, chosen: number) => {
    const before = latestDate.current;
    const after = withPart(before, part, chosen, bounds);
    // Written at once, so that a second wheel resting before the render changes this date and not
    // the older one.
    latestDate.current = after;
    setDate(after);
    // A wheel that gets other rows is remounted, at rest.
    const keepsRows = (other: DatePart) =>
      nameOf(other, before, bounds) === nameOf(other, after, bounds);
    // The old wheel can no longer say that it rests, so its part is dropped here, or isMoving
    // would stay true. From January to February 2026 the name "day 1 31" becomes "day 1 28".
    setMoving((present) => present.filter(keepsRows));
    onDateChange(after);
  };

  return (
    <View style={styles.wheels}>
      {partsOfMode[mode].map((part) => {
        const { first, last } = rangeOf(date, part, bounds);
        return (
          <WheelPicker
            key={nameOf(part, date, bounds)}
            {...kit}
            aria-label={localText[part]}
            options={Array.from({ length: last - first + 1 }, (_, place) => ({
              value: first + place,
              label: labelOf(part, first + place, language, mode),
            }))}
            value={getPart(date, part)}
            onMoving={(isTurned) =>
              setMoving((present) => {
                const others = present.filter((other) => other !== part);
                return isTurned ? [...others, part] : others;
              })
            }
            onValueChange={(chosen) => change(part, chosen)}
            style={[styles.wheel, { flex: widthOf[part] }]}
          />
        );
      })}
    </View>
  );
}

/** Tells a wheel apart from one for the same part with other rows. */
function nameOf(part: DatePart, date: Date, bounds: DateBounds): string {
  const { first, last } = rangeOf(date, part, bounds);
  return `${part} ${first} ${last}`;
}

/**
 * Shares of the width: in mode "date" the month gets 4 of 2 + 4 + 3 = 9.
 */
const widthOf: Record<DatePart, number> = { day: 2, month: 4, year: 3, hour: 2, minute: 2 };

function labelOf(part: DatePart, value: number, language: string, mode: DateMode): string {
  if (part === 'hour' || part === 'minute') return String(value).padStart(2, '0');
  if (part !== 'month') return String(value);
  const month = mode === 'date' ? 'long' : 'short';
  // Months count from 0, and the day defaults to the 1st, which every month has: 1 gives 1
  // February.
  return new Date(2000, value).toLocaleDateString(language, { month });
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', height: frameHeight, flexShrink: 1, paddingHorizontal: 16 },
  wheel: { height: 'auto' },
});
