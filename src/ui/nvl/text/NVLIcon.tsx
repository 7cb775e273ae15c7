/*
 * Draws a glyph in a colour that fits its ground, judged by the contrast that a shape needs.
 */
import { type ContentShades, contentColor } from '@/ui/nvl/shades/shadeRules';
import { Glyph, type GlyphProps } from '@/ui/shared/text/Glyph';
import { shapeContrast } from '@/ui/theme/contrast';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';

export type NVLIconProps = Omit<GlyphProps, 'color' | 'size'> &
  ContentShades & {
    /** Wins over both shades. */
    color?: string;
    /** A club's template may send it as a text. */
    size?: number | string;
  };

/**
 * The size '32' becomes 32. A size that is missing, 0 or not a number falls back to 24.
 */
export function NVLIcon({ color, size, themeShade, themeShadeAlt, ...glyph }: NVLIconProps) {
  const { palette } = useNVLTheme();
  return (
    <Glyph
      {...glyph}
      size={Number(size) || 24}
      color={color ?? contentColor(palette, { themeShade, themeShadeAlt }, shapeContrast)}
    />
  );
}
