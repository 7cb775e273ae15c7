/*
 * Draws a series of values as a smoothed line over a fading area, with whole-number ticks at the
 * left and a few point labels below. The outer component measures its own width and shows a
 * progress indicator until a layout reports more than zero; then the inner one computes the scale.
 * The ticks come first there, because their longest label sets the left edge and their two ends
 * set the vertical range. The paths and the labels then share the same two mapping functions,
 * which keeps them aligned.
 */
import { area, curveMonotoneX, line } from 'd3-shape';
import { useId, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop, Text } from 'react-native-svg';
import { formatLocalNumber } from '@/localization/formats';
import { LittleProgress } from '@/ui/pvl/progress/PVLProgress';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor } from '@/ui/theme/pvlPalette';
import { isLabelShown, wholeTicks } from './lineChartScale';

type Point = { label: string; value: number };

type PVLBezierLineChartProps = {
  data?: Point[];
  legends?: string[];
  yAxisSuffix?: string;
  themeShade?: PVLShade;
};

const containerHeight = 200;
/**
 * The drawing is 174 high and leaves 26 of the container free below it.
 */
const height = containerHeight - 26;

export function PVLBezierLineChart(props: PVLBezierLineChartProps) {
  const [width, setWidth] = useState(0);
  return (
    <View
      style={styles.container}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 ? (
        <Chart {...props} width={width} />
      ) : (
        <LittleProgress size="large" style={styles.progress} />
      )}
    </View>
  );
}

function Chart({
  data = [],
  legends = [],
  yAxisSuffix = '',
  themeShade = 'c1',
  width,
}: PVLBezierLineChartProps & { width: number }) {
  const { palette, modeTheme } = useContextTheme();
  // Gradients are looked up by id across the whole page on the web, so two charts with the same id
  // would both take the colour of the first.
  const fillId = useId();
  const fontScale = Math.min(useWindowDimensions().fontScale, 1.3);
  // One NaN or infinite value would spoil the minimum, the maximum and with them the coordinates.
  // Places are counted after this filter, so a dropped point leaves no gap.
  const points = data.filter(({ value }) => Number.isFinite(value));
  // The hooks stand above this return, so their order stays the same when data arrives later.
  // Below it the scale needs at least one value.
  if (points.length === 0) return null;

  const { fontSize = 11.2, fontFamily } = PVLLabel.getStyleTag('c1');
  const textSize = fontSize * fontScale;
  const lineHeight = textSize * 1.5;
  const text = {
    fill: PVLLabel.oddColor(modeTheme, 't2', palette.s1.on),
    fontFamily,
    fontSize: textSize,
  };

  const ticks = wholeTicks(points.map(({ value }) => value)).map((value) => ({
    value,
    label: formatLocalNumber(value, { maximumFractionDigits: 0 }) + yAxisSuffix,
  }));
  // The text is not measured; a character is taken as 0.6 of the text size. "80 kg" at a size of
  // 11.2 gives 5 × 11.2 × 0.6 + 8 = 41.6.
  const tickLength = Math.max(...ticks.map(({ label }) => label.length));
  const left = tickLength * textSize * 0.6 + 8;
  const right = width - 24;
  // Legends need a row of their own; without them half a line is kept so that the label of the
  // highest tick is not cut off.
  const top = lineHeight * (legends.length > 0 ? 1.5 : 0.5);
  const bottom = height - lineHeight * 1.5;

  // The ticks ascend, so the first and the last are the range. A constant 50 gets ticks from 49 to
  // 51, which keeps the division in y away from zero.
  const low = ticks[0]?.value ?? 0;
  const high = ticks.at(-1)?.value ?? 1;
  // A single point goes to the middle, since dividing by points.length - 1 would be 0 / 0.
  const x = (place: number) =>
    points.length > 1 ? left + (place / (points.length - 1)) * (right - left) : (left + right) / 2;
  // SVG counts downwards, so a height is subtracted from the bottom: between ticks 60 and 80, a
  // value of 70 lies halfway up.
  const y = (value: number) => bottom - ((value - low) / (high - low)) * (bottom - top);

  const color = accentColor(palette, themeShade);
  // The monotone curve passes through the points without overshooting them, so it stays inside the
  // range of the ticks.
  const linePath = line<Point>(
    (_, place) => x(place),
    ({ value }) => y(value),
  ).curve(curveMonotoneX);
  const areaPath = area<Point>(
    (_, place) => x(place),
    bottom,
    ({ value }) => y(value),
  ).curve(curveMonotoneX);
  // The last point is told even where its label is not drawn: of 21 points, place 20 joins 0, 4,
  // 8, 12 and 16.
  const isTold = (place: number) =>
    isLabelShown(place, points.length) || place === points.length - 1;
  const told = points
    .filter((_, place) => isTold(place))
    .map(({ label, value }) => `${label} ${formatLocalNumber(value)}${yAxisSuffix}`);

  return (
    <View accessible role="img" aria-label={[...legends, ...told].join(', ')}>
      <Svg aria-hidden width={width} height={height}>
        <Defs>
          <LinearGradient id={fillId} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor={color} stopOpacity={0.4} />
            <Stop offset={1} stopColor={color} stopOpacity={0} />
          </LinearGradient>
        </Defs>
        {legends.length > 0 && (
          <Text {...text} x={(left + right) / 2} y={textSize} textAnchor="middle">
            {legends.join(' · ')}
          </Text>
        )}
        {ticks.map(({ value, label }) => (
          <Text key={value} {...text} x={left - 8} y={y(value) + textSize * 0.35} textAnchor="end">
            {label}
          </Text>
        ))}
        {points.map(
          ({ label }, place) =>
            isLabelShown(place, points.length) && (
              <Text
                key={place}
                {...text}
                x={x(place)}
                y={height - textSize / 2}
                textAnchor="middle"
              >
                {label}
              </Text>
            ),
        )}
        <Path d={areaPath(points) ?? ''} fill={`url(#${fillId})`} />
        <Path
          d={linePath(points) ?? ''}
          fill="none"
          stroke={color}
          // A single point is a dot.
          strokeWidth={points.length > 1 ? 1 : 6}
          strokeLinecap="round"
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { height: containerHeight },
  progress: { flex: 1 },
});
