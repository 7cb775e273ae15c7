import { contrastRatio, legibleOn } from '@/ui/theme/contrast';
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

const smallTextContrast = 4.5;

const isClubShade = (name: NVLShade) => /^c\d$/.test(name);

/** The colour of a text or a glyph. */
export function contentColor(
  palette: NVLPalette,
  { themeShade, themeShadeAlt }: ContentShades,
): string {
  const ground = shadeOf(palette, themeShade, 'background');
  if (!isShade(palette, themeShadeAlt)) return ground.on;
  const { alt } = palette[themeShadeAlt];
  // Clubs choose any colour, also yellow on white and navy on black.
  const isTooFaint = isClubShade(themeShadeAlt) && contrastRatio(ground.raw, alt) < 3;
  return isTooFaint ? legibleOn(ground.raw, alt, smallTextContrast) : alt;
}
