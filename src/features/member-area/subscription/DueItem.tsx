/*
 * Draws one due as a row: a dot on a dashed vertical line, the day above the article's name, and
 * the amount. Stacked rows join their line pieces into a timeline, whose caller hides the upper
 * piece of the first row and the lower piece of the last.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';
import type { DueScheduleItem } from '@/stores/member-area/duesScheduleApi';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { CentsPriceDisplay } from '../common/CentsPriceDisplay';
import { formatDay } from '../common/dates';

type Lines = { hideTopLine: boolean; hideBottomLine: boolean };

/**
 * Widths and radii derive from this and stay fixed, only the height grows: a font scale of 2 gives
 * 65 × 1.5 = 97.5, while scales up to 4/3 stay at 65.
 */
const size = 65;

function DueItemDot({ hideTopLine, hideBottomLine }: Lines) {
  const { b1, b2 } = useContextTheme().palette;
  // The dot sets the row's height, so its lines grow with the text.
  const height = size * Math.max(1, useWindowDimensions().fontScale * 0.75);
  // Equals the radius of the outer circle, so the dot touches the left edge without being cut.
  const x = size / 6;
  const line = { x1: x, x2: x, stroke: b1.raw, strokeWidth: 2, strokeDasharray: '3' };
  // The circles are drawn last to cover the place where both lines overlap, between 45% and 50% of
  // the height.
  return (
    <Svg aria-hidden width={size / 2} height={height}>
      {hideTopLine ? null : <Line {...line} y1={0} y2={height * 0.5} />}
      {hideBottomLine ? null : <Line {...line} y1={height * 0.45} y2={height} />}
      <Circle cx={x} cy={height * 0.45} r={size / 6} fill={b1.raw} />
      <Circle cx={x} cy={height * 0.45} r={size / 14} fill={b2.raw} />
    </Svg>
  );
}

/** One row of a timeline of dues. */
export function DueItem({ item, ...lines }: Lines & { item: DueScheduleItem }) {
  return (
    <View style={styles.row}>
      <DueItemDot {...lines} />
      <View style={styles.texts}>
        <PVLLabel tag="c1" odd="t2">
          {formatDay(item.date)}
        </PVLLabel>
        <PVLLabel numberOfLines={1}>{item.articleName}</PVLLabel>
      </View>
      <CentsPriceDisplay value={item.finalAmount} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  texts: { flex: 1 },
});
