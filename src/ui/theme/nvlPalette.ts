/*
 * Builds the second kit's palette in layers, where a later layer writes over an earlier one. The
 * fixed shades of the mode come first, then the club's colours as `c1` to `c5`, then the surfaces
 * that the club sets for this mode. Surfaces still unset at the end borrow `c1` or `c2`.
 */
import { composeColors, luminance } from './colors';
import { defaultNVLDarkPalette, defaultNVLLightPalette, type NVLShade } from './nvlShades';
import { computeShadeAlt, type ResolvedMode, type ShadeColor } from './shadeColor';

export type NVLPalette = Record<NVLShade, ShadeColor>;
/** Surfaces that a club colours itself, by shade name. */
export type NVLSecondaryColors = Record<string, { light?: string; dark?: string }>;

/** The second kit's colours. Without `paletteColors` the main colour's companions are composed. */
export function computeNVLPalette(
  mode: ResolvedMode,
  mainColor: string,
  paletteColors?: string[] | null,
  secondaryColors?: NVLSecondaryColors | null,
): NVLPalette {
  const palette: Record<string, ShadeColor> = {};
  const fixedShades = mode === 'dark' ? defaultNVLDarkPalette : defaultNVLLightPalette;
  for (const [shade, { raw, on }] of Object.entries(fixedShades)) {
    palette[shade] = { raw, on, alt: raw };
  }

  const clubColors = paletteColors ? [mainColor, ...paletteColors] : composeColors(mainColor);
  // Places count from 0 and shades from 1. Four `paletteColors` are needed to fill `c2` to `c5`,
  // as the cast at the end hides a gap from the type check.
  for (const [place, raw] of clubColors.entries()) {
    const alt = computeShadeAlt(mode, raw, 0.2);
    palette[`c${place + 1}`] = { raw, on: luminance(raw), alt };
  }

  for (const [shade, colors] of Object.entries(secondaryColors ?? {})) {
    const raw = colors[mode];
    if (raw) palette[shade] = { raw, on: luminance(raw), alt: raw };
  }

  // Has to come last: `??=` keeps a surface that the club has set, and `c1` and `c2` must be final
  // by now.
  palette.validatedSurface ??= palette.c2;
  palette.selectableSurface ??= palette.c1;
  palette.validatedPrimeSurface ??= palette.c2;
  palette.selectablePrimeSurface ??= palette.c1;
  return palette as NVLPalette;
}
