/*
 * Draws a finished chart layout as one SVG: grid, axis texts, filled area, curve, dots and the
 * ring of the selected dot. Positions come from the layout, so nothing is scaled here; what is
 * decided here is how to thin out labels, grid lines and dots when points crowd. The order of the
 * elements is the order of painting, which puts the selected dot on top. The drawing is hidden
 * from screen readers.
 */
import { area, curveMonotoneX, line } from 'd3-shape';
import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Stop, Text } from 'react-native-svg';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/NVLThemeProvider';
import type { ChartLayout, Size } from './chartLayout';
import { labelStep } from './chartPoints';

type LineDrawingProps = {
  size: Size;
  layout: ChartLayout;
  /**
   * One for each dot, matched by index.
   */
  labels: string[];
  formatValue: (value: number) => string;
  /**
   * An index outside the dots, such as -1, draws no ring.
   */
  selectedDotIndex: number;
};

const fontSize = 11;
const labelWidth = 38;
/** Dots from one upright grid line to the next. */
const gridInterval = 5;

/** All dots as one path: a year of daily values would otherwise be hundreds of native views. */
function dotsPath({ dots, step }: ChartLayout): string {
  // Crowded dots shrink, or they would merge into one thick band.
  const radius = Math.min(5, Math.max(step / 2, 1.5));
  // Two half arcs make a circle, since an SVG arc that ends where it starts draws nothing. For a
  // dot at 100, 50 with radius 5 the path is "M95 50a5 5 0 1 0 10 0a5 5 0 1 0 -10 0".
  const half = `a${radius} ${radius} 0 1 0`;
  return dots
    .map(([x, y]) => `M${x - radius} ${y}${half} ${2 * radius} 0${half} ${-2 * radius} 0`)
    .join('');
}

function gridPath({ dots, ticks, step, left, right, top, bottom }: ChartLayout): string {
  const uprights =
    step * gridInterval < 16 ? [] : dots.filter((_, index) => index % gridInterval === 0);
  return [
    ...ticks.map(({ y }) => `M${left} ${y}H${right}`),
    ...uprights.map(([x]) => `M${x} ${top}V${bottom}`),
  ].join('');
}

export function LineDrawing({
  size,
  layout,
  labels,
  formatValue,
  selectedDotIndex,
}: LineDrawingProps) {
  const { background, c2 } = useContextTheme().palette;
  // Unique to this instance, so that two charts on one page don't take each other's gradient.
  const fillId = useId();
  const { dots, ticks, step, left, bottom } = layout;
  const text = { fill: background.on, fontFamily: foundFontFamily(), fontSize };
  // 25 dots give 3, so dots 0, 3, 6 and so on up to 24 carry a label.
  const every = labelStep(dots.length);
  // Labels turn by 45 degrees when the space for one is under labelWidth. In a plot 256 wide, 7
  // dots leave 42.7 each and stay level; 8 dots leave 36.6 and slant.
  const isSlanted = every * step < labelWidth;
  const selected = dots[selectedDotIndex];

  return (
    <Svg aria-hidden width={size.width} height={size.height}>
      <Defs>
        <LinearGradient id={fillId} x1={0} y1={0} x2={0} y2={1}>
          <Stop offset={0} stopColor={c2.alt} stopOpacity={0.3} />
          <Stop offset={1} stopColor={c2.alt} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path
        d={gridPath(layout)}
        stroke={c2.alt}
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
        stroke={c2.alt}
        strokeWidth={2}
      />
      <Path d={dotsPath(layout)} fill={c2.alt} />
      {selected && (
        <Circle
          cx={selected[0]}
          cy={selected[1]}
          r={7}
          fill={c2.alt}
          stroke={background.on}
          strokeWidth={3}
        />
      )}
    </Svg>
  );
}
