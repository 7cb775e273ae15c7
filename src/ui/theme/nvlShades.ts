/*
 * Names the second kit's shades and fixes the colours of those that don't depend on the club. The
 * names are the source of the type `NVLShade`, and the two tables give their colours for light and
 * dark mode. `computeNVLPalette` copies one table and adds the shades that the tables leave out.
 */
import type { ShadeEntry } from './shadeColor';

/** Every shade of the second kit. A component's shade properties take these names only. */
export const nvlThemeShadeList = [
  'c1',
  'c2',
  'c3',
  'c4',
  'c5',
  'background',
  'surface',
  'transparent',
  'neutral',
  'error',
  'validation',
  'courseLive',
  'emphasisSurface',
  'validatedSurface',
  'selectableSurface',
  'validatedPrimeSurface',
  'selectablePrimeSurface',
  'grey2',
  'grey4',
  'grey10',
] as const;

export type NVLShade = (typeof nvlThemeShadeList)[number];
/**
 * Keys are optional because the club's colours and the surfaces made from them have no fixed
 * entry. `Required` demands an `on` for each entry, so brightness never decides the text colour
 * here.
 */
type ShadeTable = { [shade in NVLShade]?: Required<ShadeEntry> };

export const defaultNVLLightPalette: ShadeTable = {
  background: { raw: '#f5f5f5', on: '#000000' },
  surface: { raw: '#ffffff', on: '#000000' },
  transparent: { raw: '#ffffff00', on: '#000000' },
  neutral: { raw: '#d1d1d1', on: '#000000' },
  validation: { raw: '#30d058', on: '#ffffff' },
  error: { raw: '#ca0033', on: '#ffffff' },
  courseLive: { raw: '#ff0000', on: '#ffffff' },
  emphasisSurface: { raw: '#BED3DA', on: '#000000' },
  grey2: { raw: '#fdfdfd', on: '#000000' },
  grey4: { raw: '#f7f7f7', on: '#000000' },
  grey10: { raw: '#cccccc', on: '#000000' },
};

/**
 * Needs the same keys as the light table. A shade present in only one of them would be undefined
 * in the other mode, and the optional keys keep the compiler from noticing.
 */
export const defaultNVLDarkPalette: ShadeTable = {
  background: { raw: '#000000', on: '#ffffff' },
  surface: { raw: '#1f1f1f', on: '#ffffff' },
  transparent: { raw: '#00000000', on: '#ffffff' },
  neutral: { raw: '#2e2e2e', on: '#ffffff' },
  validation: { raw: '#30d058', on: '#ffffff' },
  error: { raw: '#ca0033', on: '#ffffff' },
  courseLive: { raw: '#ff0000', on: '#ffffff' },
  emphasisSurface: { raw: '#576870', on: '#ffffff' },
  grey2: { raw: '#111111', on: '#ffffff' },
  grey4: { raw: '#1a1a1a', on: '#ffffff' },
  grey10: { raw: '#666666', on: '#ffffff' },
};
