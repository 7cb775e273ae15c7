/*
 * Shows a text beside an icon as one accessible element, so a screen reader meets the count and
 * the icon's label together, and lets touches pass through to whatever lies under it.
 */
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type HeaderCountProps = { count: string; icon: string /** Of the icon. */; label: string };

export function HeaderCount({ count, icon, label }: HeaderCountProps) {
  return (
    <View accessible style={styles.row}>
      <PVLLabel tag="s1">{count}</PVLLabel>
      <PVLIcon name={icon} size={20} aria-label={label} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The bell's pressable area reaches under it.
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'none' },
});
