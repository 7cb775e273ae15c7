/*
 * Shows a value out of a total as a row of thin segments, the filled ones sharing one gradient and
 * the others plain. Each filled segment ends in the colour with which the next one starts, so the
 * gradient seems to run on across the gaps.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { colorMerge } from '@/ui/theme/colors';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLIntensityBarProps = {
  value: number;
  total: number;
  shadeStart?: PVLShade;
  shadeEnd?: PVLShade;
  themeShade?: PVLShade;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
};

export function PVLIntensityBar({
  value,
  total,
  shadeStart = 'c1',
  shadeEnd = 'c2',
  themeShade = 'ot',
  style,
  itemStyle,
}: PVLIntensityBarProps) {
  const { palette } = useContextTheme();
  const plain = palette.s1.raw;
  // With a value of 3 the edges lie at 0, 1/3, 2/3 and 1 of the way from shadeStart to shadeEnd.
  // It is called just for places below value, so the divisor is above zero.
  const colorAt = (place: number) =>
    colorMerge(palette[shadeEnd].raw, palette[shadeStart].raw, place / value);
  return (
    <PVLViewSurface
      accessible
      role="img"
      aria-label={`${value} / ${total}`}
      themeShade={themeShade}
      style={[styles.row, style]}
    >
      {Array.from({ length: Math.max(0, total) }, (_, place) => (
        <LinearGradient
          key={place}
          colors={place < value ? [colorAt(place), colorAt(place + 1)] : [plain, plain]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.segment, itemStyle]}
        />
      ))}
    </PVLViewSurface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, borderRadius: 0 },
  segment: { flex: 1, height: 2, borderRadius: 1 },
});
