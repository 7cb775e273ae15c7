import { type LabelShadeOdd, oddColor } from '@/ui/theme/oddColor';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';

export type ToneColorProps = {
  /** The surface under the text or icon. */
  themeShade?: PVLShade;
  /** Draws in the accent of this shade instead. */
  themeShadeAlt?: PVLShade;
  odd?: LabelShadeOdd;
};

/** The colour in which a text or icon is drawn. */
export function useToneColor(
  { themeShade = 's1', themeShadeAlt, odd = 't1' }: ToneColorProps,
  ownColor?: string,
): string {
  const { palette, modeTheme } = useContextTheme();
  const shadeColor = themeShadeAlt ? palette[themeShadeAlt].alt : palette[themeShade].on;
  const color = ownColor ?? shadeColor;
  return odd === 't1' ? color : oddColor(modeTheme, odd, color);
}
