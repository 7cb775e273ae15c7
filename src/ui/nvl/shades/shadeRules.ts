import { legibleOn, textContrast } from '@/ui/theme/contrast';
import type { NVLPalette } from '@/ui/theme/nvlPalette';
import type { NVLShade } from '@/ui/theme/nvlShades';
import type { ShadeColor } from '@/ui/theme/shadeColor';

export type ContentShades = {
  /** The surface that the content stands on. */
  themeShade?: NVLShade;
  /** Colours the content in this shade's accent instead. */
  themeShadeAlt?: NVLShade;
};

/** A club's template may name a shade that does not exist: it counts as none given. */
const isShade = (palette: NVLPalette, name?: NVLShade): name is NVLShade =>
  name !== undefined && Object.hasOwn(palette, name);

export const shadeOf = (
  palette: NVLPalette,
  name: NVLShade | undefined,
  fallback: NVLShade,
): ShadeColor => palette[isShade(palette, name) ? name : fallback];

/** Marks what is disabled, or stands on the inverse of its usual ground: left as it is. */
const isNeutral = (name: NVLShade) =>
  /^(background|surface|transparent|neutral|grey\d+)$/.test(name);

/** The colour of a text, or of what `contrast` suffices for. An accent is made to stand out. */
export function contentColor(
  palette: NVLPalette,
  { themeShade, themeShadeAlt }: ContentShades,
  contrast = textContrast,
): string {
  const ground = shadeOf(palette, themeShade, 'background');
  if (!isShade(palette, themeShadeAlt)) return ground.on;
  const { alt } = palette[themeShadeAlt];
  return isNeutral(themeShadeAlt) ? alt : legibleOn(ground.raw, alt, contrast);
}
