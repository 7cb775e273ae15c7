import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';

type NVLPaginationProps = {
  /** The pager's position: 1 for the first page, 0 and `total` + 1 for the copies at its ends. */
  animationValue: Pick<Animated.Value, 'interpolate'>;
  total?: number;
  style?: StyleProp<ViewStyle>;
};

const dotSize = 8;
const currentDotWidth = 30;

export function NVLPagination({ animationValue, total = 0, style }: NVLPaginationProps) {
  const { palette } = useNVLTheme();
  const positions = Array.from({ length: total + 2 }, (_, position) => position);
  return (
    <View aria-hidden style={[styles.row, style]}>
      {positions.slice(1, -1).map((page) => {
        const width = animationValue.interpolate({
          inputRange: positions,
          outputRange: positions.map((position) =>
            (total > 1 ? realPage(position, total) : position) === page ? currentDotWidth : dotSize,
          ),
          extrapolate: 'clamp',
        });
        return (
          <Animated.View
            key={page}
            style={[styles.dot, { width, backgroundColor: palette.surface.on }]}
          />
        );
      })}
    </View>
  );
}

/** With the room that a carousel leaves above the dots. */
NVLPagination.height = 24;

/** The page, from 1, that a position shows: beyond either end lies a copy of the other end. */
export const realPage = (position: number, total: number): number =>
  ((((position - 1) % total) + total) % total) + 1;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { flexShrink: 1, height: dotSize, margin: 3, borderRadius: dotSize / 2, opacity: 0.3 },
});
