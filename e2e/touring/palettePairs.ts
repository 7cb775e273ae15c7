import type { App } from './loadApp.ts';

export type ColorPair = { fgColor: string; bgColor: string; contrastRatio: number };

const plainSurfaces = /^(s[1-4]|sc[12]|background|surface|grey[24])$/;
const tones = ['t1', 't2', 't3'] as const;
/** Below this a text is not weak but invisible. */
const leastRatio = 1.25;

const toChannels = (color: string) => {
  const digits = color.length < 7 ? color.replace(/\w/g, '$&$&') : color;
  return [1, 3, 5].map((start) => Number.parseInt(digits.slice(start, start + 2), 16));
};
const isSame = (one: string, other: string) => {
  const channels = toChannels(other);
  return toChannels(one).every((channel, place) => Math.abs(channel - channels[place]) <= 1);
};

/**
 * Whether a weak contrast is the palette's own, which no screen can mend: a shade's text on that
 * shade, or a shade's colour as text on a plain surface, each in its readable tones.
 */
export function isPalettePair(
  app: App,
  mode: 'light' | 'dark',
  clubColors: Iterable<string>,
  { fgColor, bgColor, contrastRatio }: ColorPair,
): boolean {
  if (contrastRatio < leastRatio) return false;
  const isText = (color: string) =>
    tones.some((tone) => isSame(app.oddColor(mode, tone, color), fgColor));
  const palettes = [app.computePVLPalette(mode).c1.raw, ...clubColors].flatMap((raw) => [
    app.computePVLPalette(mode, { c1: { raw } }),
    app.computeNVLPalette(mode, raw),
  ]);
  const shades = palettes.flatMap((palette) => Object.entries(palette));
  const grounds = shades.filter(([, { raw }]) => isSame(raw, bgColor));

  const isTextOnItsShade = grounds.some(([, { on }]) => isText(on));
  const isShadeOnSurface =
    grounds.some(([name]) => plainSurfaces.test(name)) &&
    shades.some(([, { raw, alt, on }]) => [raw, alt, on].some(isText));
  return isTextOnItsShade || isShadeOnSurface;
}
