/*
 * Draws shares as a pie with a legend of names and percentages. The outlines come back from
 * pieSlices in the order of the data, and each is joined with its item and colour, so a slice and
 * its legend row match by place. The drawing is hidden from assistive technology, which reads the
 * legend rows instead.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { formatNumberPercent } from '@/localization/formats';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { pieSlices } from './pieSlices';

type PVLPieChartProps = {
  data: { label: string; value: number; color?: string }[];
  height?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * Items without a colour of their own take these in turn, so the fourth one starts again with the
 * first shade.
 */
const shades = ['chart.item0', 'chart.item1', 'chart.item2'] as const;

export function PVLPieChart({ data, height = 160, style }: PVLPieChartProps) {
  const { palette } = useContextTheme();
  // The palest slice stands out from the surface too.
  const edge = { stroke: palette.b1.raw, strokeWidth: 1 };
  // At a height of 160 the centre is 92, 80 and the radius 76. That leaves 4 free above and below,
  // and 16 at either side of the 184 wide drawing.
  const disc = { cx: height / 2 + 12, cy: height / 2, r: height / 2 - 4 };
  // The outlines depend on each value's part of the sum, while the legend formats the value
  // itself, so a share of 63% is passed as 0.63.
  const outlines = pieSlices(
    data.map(({ value }) => value),
    disc,
  );
  const items = data.map((item, place) => ({
    ...item,
    outline: outlines[place],
    color: item.color ?? palette[shades[place % 3] ?? 'chart.item0'].raw,
  }));
  return (
    <View style={[styles.row, style]}>
      <Svg aria-hidden width={height + 24} height={height}>
        {outlines.some((outline) => outline && outline !== 'disc') && (
          <Circle {...disc} fill={palette['chart.item0'].raw} />
        )}
        {items.map(({ outline, color }, place) => {
          // A zero, negative or NaN value has no outline, yet its row stays in the legend.
          if (!outline) return null;
          // An SVG arc whose start and end coincide is not drawn, so a share of everything needs a
          // circle.
          if (outline === 'disc') return <Circle key={place} {...disc} {...edge} fill={color} />;
          return <Path key={place} {...edge} d={outline} fill={color} />;
        })}
      </Svg>
      <View style={styles.legend}>
        {items.map(({ label, value, color }, place) => (
          <View key={place} accessible style={styles.line}>
            <View
              style={[styles.square, { backgroundColor: color, borderColor: palette.b1.raw }]}
            />
            <PVLLabel tag="o1" odd="t2" maxFontSizeMultiplier={1.5} style={styles.label}>
              {label}
            </PVLLabel>
            <PVLLabel tag="c2">{formatNumberPercent(value)}</PVLLabel>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  /** Where its names find no room beside the disc, it stands below. */
  legend: { flexGrow: 1, maxWidth: '100%', gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexGrow: 1 },
  square: { width: 8, height: 8, borderWidth: 2 * StyleSheet.hairlineWidth, borderRadius: 2 },
});
