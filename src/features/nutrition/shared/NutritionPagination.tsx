import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';

type NutritionPaginationProps = {
  index: number;
  total: number;
  /** Lights the bars before `index` too. */
  fillBefore?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function NutritionPagination({
  index,
  total,
  fillBefore = false,
  style,
}: NutritionPaginationProps) {
  const { palette } = useContextTheme();
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: total }, (_, place) => {
        const isLit = place === index || (fillBefore && place < index);
        // The border's shade, as the bars also stand on a card of the usual grey.
        const backgroundColor = palette[isLit ? 'nutrition.lime' : 'b1'].raw;
        return <View key={place} style={[styles.bar, { backgroundColor }]} />;
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: 8 },
  bar: { flex: 1, height: 4, borderRadius: 2 },
});
