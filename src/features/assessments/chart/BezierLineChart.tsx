/*
 * Draws a series of values as a smoothed line with axis labels, a fading fill and dots that can be
 * pressed. The component measures its plot area first, then `Plot` asks `chartLayout` for
 * positions in that size and hands them to the drawing and to the press targets. The selection
 * lives with the parent: a press reports an index, and `selectedDotIndex` comes back as a prop.
 */
import { area, curveMonotoneX, line } from 'd3-shape';
import { useId, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Path, Stop, Text } from 'react-native-svg';
import { useTranslation } from '@/localization/LocalizationProvider';
import { contentColor } from '@/ui/nvl/shades/shadeRules';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { shapeContrast } from '@/ui/theme/contrast';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';
import {
  type ChartLayout,
  chartLayout,
  columnOf,
  labelStep,
  noDot,
  type Size,
} from './measurementPoints';

type BezierLineChartProps = {
  /**
   * The ids serve as React keys and have to be unique; `selectedDotIndex` refers to the position
   * in this list.
   */
  data: { id: string; label: string; value: number }[];
  legends?: string[];
  yAxisSuffix?: string;
  /** Negative for none. */
  selectedDotIndex: number;
  onSelectedDotIndex: (index: number) => void;
  formatYLabel: (value: number) => string;
};

/** A smoothed line with a dot to press for each value. It fills the room that it is given. */
export function BezierLineChart(props: BezierLineChartProps) {
  const { localText } = useTranslation('BezierLineChart');
  // Undefined until the first layout, so nothing is plotted before the room is known. The message
  // for empty data doesn't wait for it.
  const [size, setSize] = useState<Size>();
  const isEmpty = props.data.length === 0;
  return (
    <View style={styles.fill}>
      <View style={styles.legend}>
        <NVLIcon name="circle" size={12} themeShadeAlt="c2" />
        <NVLLabel headingLevel={2} style={styles.legendText}>
          {props.legends?.join(' · ')}
        </NVLLabel>
      </View>
      <View
        style={styles.plot}
        onLayout={({ nativeEvent: { layout } }) =>
          setSize({ width: layout.width, height: layout.height })
        }
      >
        {isEmpty && (
          <View style={styles.empty}>
            <NVLIcon name="chart-bell-curve-cumulative" size={48} themeShadeAlt="c2" />
            <NVLLabel style={styles.emptyTitle}>{localText.emptyData1}</NVLLabel>
            <NVLLabel>{localText.emptyData2}</NVLLabel>
          </View>
        )}
        {!isEmpty && size && <Plot {...props} size={size} />}
      </View>
    </View>
  );
}

function Plot({
  data,
  size,
  yAxisSuffix = '',
  selectedDotIndex,
  onSelectedDotIndex,
  formatYLabel,
}: BezierLineChartProps & { size: Size }) {
  const layout = chartLayout(
    data.map(({ value }) => value),
    size,
  );
  // Shared by the axis and the spoken names of the dots, so both give the same text for a value.
  const formatValue = (value: number) => formatYLabel(value) + yAxisSuffix;
  // The targets come after the drawing and so lie on top of it. They carry the names and the
  // pressed state for screen readers, from which the drawing is hidden. Pressing the selected dot
  // again sends `noDot`.
  return (
    <View style={StyleSheet.absoluteFill}>
      <LineDrawing
        size={size}
        layout={layout}
        labels={data.map(({ label }) => label)}
        formatValue={formatValue}
        selectedDotIndex={selectedDotIndex}
      />
      {data.map(({ id, label, value }, index) => (
        <Pressable
          key={id}
          role="button"
          aria-label={`${label}: ${formatValue(value)}`}
          aria-pressed={index === selectedDotIndex}
          accessibilityState={{ selected: index === selectedDotIndex }}
          onPress={() => onSelectedDotIndex(index === selectedDotIndex ? noDot : index)}
          style={[styles.target, columnOf(layout, index)]}
        />
      ))}
    </View>
  );
}

type LineDrawingProps = {
  size: Size;
  layout: ChartLayout;
  labels: string[];
  formatValue: (value: number) => string;
  selectedDotIndex: number;
};

const fontSize = 11;
/**
 * Labels that are closer together than this get slanted in `LineDrawing`.
 */
const labelWidth = 38;
/** Dots from one upright grid line to the next. */
const gridInterval = 5;

/** All dots as one path: a year of daily values would otherwise be hundreds of native views. */
function dotsPath({ dots, step }: ChartLayout): string {
  // Crowded dots shrink, or they would merge into one thick band.
  const radius = Math.min(5, Math.max(step / 2, 1.5));
  // Two half circles make a dot, as an SVG arc that ends where it starts draws nothing. With a
  // radius of 5 at (100, 40) the path starts at `M95 40`, runs an arc 10 to the right and another
  // 10 back.
  const half = `a${radius} ${radius} 0 1 0`;
  return dots
    .map(([x, y]) => `M${x - radius} ${y}${half} ${2 * radius} 0${half} ${-2 * radius} 0`)
    .join('');
}

function gridPath({ dots, ticks, step, left, right, top, bottom }: ChartLayout): string {
  // Upright lines closer than 16 are dropped: a step of 3 would put them 15 apart and gives none,
  // a step of 4 puts them 20 apart and draws them at the dots 0, 5, 10 and so on.
  const uprights =
    step * gridInterval < 16 ? [] : dots.filter((_, index) => index % gridInterval === 0);
  return [
    ...ticks.map(({ y }) => `M${left} ${y}H${right}`),
    ...uprights.map(([x]) => `M${x} ${top}V${bottom}`),
  ].join('');
}

function LineDrawing({ size, layout, labels, formatValue, selectedDotIndex }: LineDrawingProps) {
  const { palette } = useNVLTheme();
  const accent = contentColor(palette, { themeShadeAlt: 'c2' }, shapeContrast);
  // The fill finds its gradient by id, so two charts in one document need different ids.
  const fillId = useId();
  const { dots, ticks, step, left, bottom } = layout;
  const text = { fill: palette.background.on, fontFamily: foundFontFamily(), fontSize };
  const every = labelStep(dots.length);
  // With a label on every second dot and a step of 15, the labels are 30 apart, which is less than
  // 38, so they are turned by 45 degrees.
  const isSlanted = every * step < labelWidth;
  // A negative index finds nothing, and no larger circle is drawn.
  const selected = dots[selectedDotIndex];

  // Later elements cover earlier ones, so the line lies over its fill and the selected dot over
  // the rest. Fill and line share one curve, or the edge of the fill would leave the line;
  // `curveMonotoneX` doesn't overshoot between two neighbouring values.
  return (
    <Svg aria-hidden width={size.width} height={size.height}>
      <Defs>
        <LinearGradient id={fillId} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor={accent} stopOpacity={0.3} />
          <Stop offset={1} stopColor={accent} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path
        d={gridPath(layout)}
        stroke={accent}
        strokeOpacity={0.6}
        strokeWidth={0.5}
        strokeDasharray="3 5"
      />
      {ticks.map(({ value, y }) => (
        <Text key={value} {...text} x={left - 12} y={y + 4} textAnchor="end">
          {formatValue(value)}
        </Text>
      ))}
      {dots.map(
        ([x], index) =>
          index % every === 0 && (
            <Text
              key={index}
              {...text}
              textAnchor="middle"
              transform={`translate(${x} ${bottom + 24}) rotate(${isSlanted ? -45 : 0})`}
            >
              {labels[index]}
            </Text>
          ),
      )}
      <Path
        d={
          area()
            .y0(bottom)
            .y1(([, y]) => y)
            .curve(curveMonotoneX)(dots) ?? ''
        }
        fill={`url(#${fillId})`}
      />
      <Path
        d={line().curve(curveMonotoneX)(dots) ?? ''}
        fill="none"
        stroke={accent}
        strokeWidth={2}
      />
      <Path d={dotsPath(layout)} fill={accent} />
      {selected && (
        <Circle
          cx={selected[0]}
          cy={selected[1]}
          r={7}
          fill={accent}
          stroke={palette.background.on}
          strokeWidth={3}
        />
      )}
    </Svg>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  plot: { flex: 1, overflow: 'hidden' },
  legend: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 30,
    paddingHorizontal: 16,
  },
  legendText: { fontSize: 14, fontWeight: '600' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  emptyTitle: { fontWeight: '600' },
  target: { position: 'absolute', top: 0 },
});
