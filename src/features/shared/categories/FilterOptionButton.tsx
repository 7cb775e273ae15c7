/*
 * Draws one option as a checkbox row that keeps no state, so its tick follows `value` and a press
 * only calls `onPress`.
 */
import { StyleSheet } from 'react-native';
import { NVLTouchableSurface } from '@/ui/nvl/surfaces/NVLTouchableSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

type FilterOptionButtonProps = {
  name: string;
  value: boolean;
  /**
   * Blocks the press and greys the icon, but a ticked row still shows its tick.
   */
  isDisable?: boolean;
  isFirst?: boolean;
  isLast?: boolean;
  onPress: () => void;
};

/**
 * Left out, `isFirst` and `isLast` count as false, which squares every corner. A list of one row
 * has to pass both as true to keep its rounding.
 */
export function FilterOptionButton(props: FilterOptionButtonProps) {
  const { name, value, isDisable = false, isFirst, isLast, onPress } = props;
  return (
    <NVLTouchableSurface
      role="checkbox"
      aria-checked={value}
      disabled={isDisable}
      onPress={onPress}
      style={[styles.row, !isFirst && styles.squareTop, !isLast && styles.squareBottom]}
    >
      <NVLIcon
        name={value ? 'checkbox-marked' : 'checkbox-blank-outline'}
        size={22}
        themeShadeAlt={isDisable ? 'neutral' : 'c2'}
      />
      <NVLLabel style={styles.name}>{name}</NVLLabel>
    </NVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  squareTop: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  squareBottom: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  name: { fontSize: 15, textAlign: 'left' },
});
