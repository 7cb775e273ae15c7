import { textContrast } from '@/ui/theme/contrast';
import { type LabelShadeOdd, oddColor } from '@/ui/theme/oddColor';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { accentColor, onColor } from '@/ui/theme/pvlPalette';

export type ToneColorProps = {
  /** The surface under the text or icon. */
  themeShade?: PVLShade;
  /** Draws in the accent of this shade instead. */
  themeShadeAlt?: PVLShade;
  odd?: LabelShadeOdd;
};

/** The colour in which a text is drawn, or what `contrast` suffices for. */
export function useToneColor(
  { themeShade = 's1', themeShadeAlt, odd = 't1' }: ToneColorProps,
  contrast = textContrast,
  ownColor?: string,
): string {
  const { palette, modeTheme } = useContextTheme();
  const shadeColor = themeShadeAlt
    ? accentColor(palette, themeShadeAlt, themeShade, contrast)
    : onColor(palette, themeShade, contrast);
  const color = ownColor ?? shadeColor;
  return odd === 't1' ? color : oddColor(modeTheme, odd, color);
}
