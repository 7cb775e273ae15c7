/*
 * Draws a small filled circle with a themed outline, or nothing when no colour is given. It is
 * hidden from assistive technology.
 */
import { StyleSheet } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

type PVLTagCircleProps = { color?: string | null; size?: number; themeShade?: PVLShade };

const stroke = 2 * StyleSheet.hairlineWidth;

export function PVLTagCircle({ color, size = 12, themeShade = 'b1' }: PVLTagCircleProps) {
  const { palette } = useContextTheme();
  if (!color) return null;
  // A stroke straddles its radius, so with size 12 and stroke 1 the radius is 5.5 and the outline
  // ends exactly at 6.
  return (
    <Svg aria-hidden width={size} height={size}>
      <Circle
        cx={size / 2}
        cy={size / 2}
        r={(size - stroke) / 2}
        fill={color}
        stroke={palette[themeShade].raw}
        strokeWidth={stroke}
      />
    </Svg>
  );
}
