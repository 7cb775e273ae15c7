import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLViewSurface';

type PVLPaginationProps = {
  /** Place of the lit bar, from 0. */
  value: number;
  total?: number;
  style?: StyleProp<ViewStyle>;
};

export function PVLPagination({ value, total, style }: PVLPaginationProps) {
  const count = total || 1;
  return (
    <View
      role="progressbar"
      aria-label={`${value + 1}/${count}`}
      aria-valuemin={1}
      aria-valuemax={count}
      aria-valuenow={value + 1}
      style={[styles.row, style]}
    >
      {Array.from({ length: count }, (_, index) => (
        <PVLViewSurface
          key={index}
          themeShade={index === value ? 'c1' : 's1i'}
          style={[styles.bar, index !== value && styles.unlit]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, height: 4 },
  bar: { flex: 1, borderRadius: 8 },
  unlit: { opacity: 0.1 },
});
