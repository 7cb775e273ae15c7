/*
 * Renders one day as a tab of a given width, with the day of the month and a short weekday. The
 * selected state changes the surface and both labels together, and a press hands the date string
 * back just as it came in.
 */
import { StyleSheet, View } from 'react-native';
import { DateUtils } from '@/localization/DateUtils';
import { capitalize } from '@/localization/textFunctions';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type PVLCalendarButtonProps = {
  value: string;
  onPress: (value: string) => void;
  /**
   * The width of the whole column: its padding of 1 at each side comes out of it, so the pressable
   * surface is 2 narrower.
   */
  width: number;
  selected?: boolean;
  disabled?: boolean;
};

/** One day of the calendar strip. */
export function PVLCalendarButton({
  value,
  onPress,
  width,
  selected = false,
  disabled = false,
}: PVLCalendarButtonProps) {
  // Both labels spread these props and the surface takes its shade from them, so text and
  // background cannot get out of step.
  const label = {
    themeShade: selected ? 's1i' : 's1',
    odd: selected ? 't1' : 't2',
    numberOfLines: 1,
    // Seven days stand side by side, however large the member's letters are.
    maxFontSizeMultiplier: 1.5,
  } as const;
  // Wednesday 17 June reads "17" and "We" in English. The same two texts open the accessible name,
  // before the full date.
  const day = DateUtils.format(value, 'D');
  const weekday = capitalize(DateUtils.format(value, 'dd'));
  return (
    <View style={[styles.column, { width }]}>
      <PVLTouchableSurface
        role="tab"
        aria-selected={selected}
        // Voice control goes by the text that is shown.
        aria-label={`${day} ${weekday}, ${DateUtils.format(value, 'dddd D MMMM')}`}
        themeShade={label.themeShade}
        disabled={disabled}
        style={styles.day}
        onPress={() => onPress(value)}
      >
        <PVLLabel {...label} tag="h6" headingLevel={null}>
          {day}
        </PVLLabel>
        <PVLLabel {...label} tag="c1">
          {weekday}
        </PVLLabel>
      </PVLTouchableSurface>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: 1 },
  day: { alignItems: 'center', paddingVertical: 6 },
});
