/*
 * Offers the days of the week as checkboxes and hands the whole new selection to its parent, which
 * owns it. A day is known by its place in the list from getWeekdayNames, so the short names, the
 * full names and the selection must share one order.
 */
import { StyleSheet, View } from 'react-native';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { toggleItem } from '@/ui/shared/inputs/toggleItem';
import { getWeekdayNames } from '../calendar/weeks';

type InputWeekDateSelectProps = {
  /** Places in the week, ascending. */
  value: number[];
  maxSelected: number;
  onSelectedDayChange(selectedDays: number[]): void;
  disabled?: boolean;
};

/** Seven toggles for the days on which the member trains. */
export function InputWeekDateSelect({
  value,
  maxSelected,
  onSelectedDayChange,
  disabled = false,
}: InputWeekDateSelectProps) {
  const fullNames = getWeekdayNames('dddd');
  // With a maximum of 3 and [0, 2, 4] chosen, the other four days are disabled. The chosen ones
  // stay active, so that one can be given up for another.
  const isFull = value.length >= maxSelected;
  // Sorted by number to keep the value ascending, whatever the order of the taps: adding 2 to [0,
  // 4] gives [0, 2, 4].
  const toggle = (index: number) =>
    onSelectedDayChange(toggleItem(value, index).sort((a, b) => a - b));

  return (
    <View style={styles.row}>
      {getWeekdayNames('dd').map((weekDay, index) => {
        const isActive = value.includes(index);
        const shade = isActive ? 's1i' : 's1';
        return (
          <PVLTouchableSurface
            key={index}
            role="checkbox"
            aria-checked={isActive}
            aria-label={`${weekDay}, ${fullNames[index]}`}
            themeShade={shade}
            themeShadeBorder="b1"
            disabled={disabled || (isFull && !isActive)}
            onPress={() => toggle(index)}
            style={styles.day}
          >
            <PVLLabel tag="b2" themeShade={shade} maxFontSizeMultiplier={1.5}>
              {weekDay}
            </PVLLabel>
          </PVLTouchableSurface>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, maxWidth: 480 },
  day: { flex: 1, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
});
