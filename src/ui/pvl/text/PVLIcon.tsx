import type { StyleProp, TextStyle } from 'react-native';
import { Glyph } from '@/ui/shared/text/Glyph';
import { shapeContrast } from '@/ui/theme/contrast';
import { type ToneColorProps, useToneColor } from './useToneColor';

export type PVLIconProps = ToneColorProps & {
  /** A glyph of the Material Design icons. */
  name: string;
  color?: string;
  size?: number;
  style?: StyleProp<TextStyle>;
  /** What the icon says to a screen reader. Without it the icon is decoration. */
  'aria-label'?: string;
};

export function PVLIcon({
  color,
  size = 20,
  themeShade,
  themeShadeAlt,
  odd,
  ...glyph
}: PVLIconProps) {
  const toneColor = useToneColor({ themeShade, themeShadeAlt, odd }, shapeContrast, color);
  return <Glyph {...glyph} color={toneColor} size={size} />;
}
