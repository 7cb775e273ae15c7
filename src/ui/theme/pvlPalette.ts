import { getBundleConfigValue } from '@/app/config/config';
import { isGrey, luminance } from './colors';
import { legibleOn, shapeContrast, textContrast } from './contrast';
import {
  defaultCommonPalette,
  defaultDarkPalette,
  defaultLightPalette,
  type PVLShade,
  semanticPalettes,
} from './pvlShades';
import { computeShadeAlt, type ResolvedMode, type ShadeColor, type ShadeEntry } from './shadeColor';

export type PVLPalette = Record<PVLShade, ShadeColor>;
/** Shades that a club colours itself. One without `raw` stays as it is. */
export type PVLPaletteColors = { [shade in PVLShade]?: Partial<ShadeEntry> };

const gray16 = '#1a1a1a';
const gray01 = '#ffffff';

/** The first kit's text colour that reads on `color`. */
export const luminancePVL = (color: string, threshold = 200): string =>
  luminance(color, gray16, gray01, threshold);

const computeShade = (mode: ResolvedMode, { raw, on }: ShadeEntry): ShadeColor => ({
  raw,
  on: on ?? luminancePVL(raw),
  alt: computeShadeAlt(mode, raw, 0.35),
});

export function computePalette(mode: ResolvedMode, colors?: PVLPaletteColors | null): PVLPalette {
  const chosen = Object.entries(colors ?? {}).filter(([, { raw }]) => typeof raw === 'string');
  const entries: Record<string, ShadeEntry> = {
    ...defaultCommonPalette,
    ...(mode === 'dark' ? defaultDarkPalette : defaultLightPalette),
    ...semanticPalettes.common,
    ...semanticPalettes[mode],
    c1: { raw: getBundleConfigValue('mainColor', '#529496') },
    ...(Object.fromEntries(chosen) as Record<string, ShadeEntry>),
  };
  return Object.fromEntries(
    Object.entries(entries).map(([shade, entry]) => [shade, computeShade(mode, entry)]),
  ) as PVLPalette;
}

/** The colour of what stands on a shade. Red on pink is made to stand out, black and white stay. */
export function onColor(palette: PVLPalette, shade: PVLShade, contrast = textContrast): string {
  const { raw, on } = palette[shade];
  return isGrey(on) ? on : legibleOn(raw, on, contrast);
}

/** Lines and inverse surfaces are no accents: some mark what is disabled. */
const isAccent = (shade: PVLShade) => /^(c1|m.|.+\..+)$/.test(shade);

/** The accent of a shade for a line, an icon or a large shape, made to stand out from `ground`. */
export function accentColor(
  palette: PVLPalette,
  shade: PVLShade,
  ground: PVLShade = 's1',
  contrast = shapeContrast,
): string {
  const { alt } = palette[shade];
  return isAccent(shade) ? legibleOn(palette[ground].raw, alt, contrast) : alt;
}
