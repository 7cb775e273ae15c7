/*
 * Draws one row with a checkbox and a label, where the whole surface takes the press. It holds no
 * state: a press reports the id with the opposite of isChecked, and the tick changes on screen
 * once the parent passes the new value.
 */
import { StyleSheet } from 'react-native';
import { PVLCheckBox } from '@/ui/pvl/inputs/PVLCheckBox';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLTouchableSurface';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type PVLModalFilterItemProps<Id extends string | number> = {
  id: Id;
  label: string;
  isChecked: boolean;
  /**
   * Receives the state being asked for, not the one on show: pressing a ticked row passes false.
   */
  onPress: (id: Id, isChecked: boolean) => void;
};

export function PVLModalFilterItem<Id extends string | number>({
  id,
  label,
  isChecked,
  onPress,
}: PVLModalFilterItemProps<Id>) {
  return (
    <PVLTouchableSurface
      role="checkbox"
      aria-checked={isChecked}
      themeShade="s1"
      onPress={() => onPress(id, !isChecked)}
      style={styles.row}
    >
      <PVLCheckBox value={isChecked} />
      <PVLViewSurface themeShade="ot" style={styles.label}>
        <PVLLabel tag="s1">{label}</PVLLabel>
      </PVLViewSurface>
    </PVLTouchableSurface>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 0,
  },
  label: { flex: 1 },
});
