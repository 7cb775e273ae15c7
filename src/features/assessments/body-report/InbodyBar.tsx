/*
 * Draws one measured value as a marker and a label over three coloured bands, with the limits of
 * the normal range written underneath. `barGeometry` turns the value and its limits into
 * horizontal positions for the given width; the vertical positions are fixed here.
 */
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Rect, Stop, Text } from 'react-native-svg';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import type { BarLine } from './parseUserReport';
import { barGeometry } from './reportGeometry';

const height = 90;
/**
 * Shortens a band at its right end, so `normalStart` must exceed 10 for the first band to have a
 * width.
 */
const gap = 10;
/**
 * Spread into all three bands, which therefore stay on one line; the marker's `cy` of 35 is its
 * middle and has to move with it.
 */
const band = { y: 30, height: 10, rx: 5 };

/** A value on a scale of three bands: below, within and above the normal range. */
export function InbodyBar({ width, unit, ...range }: Omit<BarLine, 'label'> & { width: number }) {
  const { palette } = useContextTheme();
  // Keeps the gradients of several bars on one page apart.
  const id = useId();
  const { value, lowerNumber, upperNumber } = range;
  // The circles add their radius of 8 to `markerX`, which is thus the marker's left edge.
  const { normalStart, normalEnd, markerX, labelX } = barGeometry(width, range);
  const valueLabel = `${value} ${unit}`;
  const text = { fill: palette.s1.on, fontFamily: foundFontFamily() };
  // Estimated, so that a long label at the right end isn't cut off.
  const lastLabelX = width - valueLabel.length * 9;
  // Called with 0 for the low band and 1 for the high one, which mirrors the gradient so that
  // orange lies at the outer end.
  const shading = (name: string, outerX: number) => (
    <LinearGradient id={id + name} x1={outerX} y1={0} x2={1 - outerX} y2={0}>
      <Stop offset={0} stopColor={palette['inbody.orange'].raw} />
      <Stop offset={1} stopColor={palette['inbody.yellow'].raw} />
    </LinearGradient>
  );

  return (
    <View accessible role="img" aria-label={`${valueLabel} (${lowerNumber} – ${upperNumber})`}>
      <Svg aria-hidden width={width} height={height}>
        <Defs>
          {shading('low', 0)}
          {shading('high', 1)}
        </Defs>
        <Rect {...band} x={0} width={normalStart - gap} fill={`url(#${id}low)`} />
        <Rect
          {...band}
          x={normalStart}
          width={normalEnd - normalStart - gap}
          fill={palette['inbody.green'].raw}
        />
        <Rect {...band} x={normalEnd} width={width - normalEnd} fill={`url(#${id}high)`} />
        <Circle cx={markerX + 8} cy={35} r={8} fill={palette['inbody.grey'].raw} />
        <Circle cx={markerX + 8} cy={35} r={4} fill="white" />
        <Text {...text} x={Math.min(labelX, lastLabelX)} y={25} fontSize={15.5}>
          {valueLabel}
        </Text>
        <Text {...text} x={normalStart - 10} y={58} fontSize={13}>
          {String(lowerNumber)}
        </Text>
        <Text {...text} x={normalEnd - 20} y={58} fontSize={13}>
          {String(upperNumber)}
        </Text>
      </Svg>
    </View>
  );
}
