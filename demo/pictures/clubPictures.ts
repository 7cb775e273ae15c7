import type { IconName } from './addresses.ts';
import { gradient, mix, rect, stroke, svg } from './svg.ts';

/** One sign a club, on a field of 96 by 96, in the directory's order. */
const signs = [
  'M32 70c-8-12 8-18 0-32M48 70c-8-14 8-26 0-42M64 70c-8-12 8-18 0-32', // steam
  'M24 70V46a12 12 0 0 1 24 0v24M48 70V46a12 12 0 0 1 24 0v24M20 28h56', // arcade
  'M20 40c9-10 18-10 28 0s19 10 28 0M20 60c9-10 18-10 28 0s19 10 28 0', // waves
  'M60 24a26 26 0 1 0 0 48 30 30 0 0 1 0-48z', // moon
  'M48 74V42M48 58C30 58 24 44 26 28c16 0 24 12 22 30M48 50c14 0 22-10 20-24-10 0-18 6-20 14', // leaf
  'M46 22v40H24zM54 34v28h16zM20 70h56', // sail
  'M48 20l20 52-20-12-20 12z', // needle to the north
  'M18 66h60M24 66a24 24 0 0 1 48 0M48 42v24M36 46v20M60 46v20', // bridge
  'M48 52v22M40 48a8 8 0 1 1 16 0M32 56a18 18 0 1 1 32 0M24 62a28 28 0 1 1 48 0', // aerial
  'M16 70l22-40 14 24 8-12 20 28z', // peaks
];

/** The still life of each club's banner, in the same order. */
const bannerIcons: IconName[][] = [
  ['locomotive', 'running-shoe', 'stopwatch'],
  ['basketball', 'running-shoe', 'bell'],
  ['canoe', 'goggles', 'ring-buoy'],
  ['trophy', 'grapes', 'flexed-biceps'],
  ['deciduous-tree', 'lotus', 'butterfly'],
  ['sailboat', 'anchor', 'sun'],
  ['bicycle', 'compass', 'sports-medal'],
  ['water-wave', 'spiral-shell', 'sun'],
  ['television', 'headphone', 'running-shoe'],
  ['snow-capped-mountain', 'hiking-boot', 'trophy'],
];

export const getBannerIcons = (place: number): IconName[] =>
  bannerIcons[place % bannerIcons.length];

export function drawClubIcon(color: string, place: number): string {
  const ground = gradient('ground', mix(color, '#ffffff', 0.18), mix(color, '#000000', 0.25));
  const sign = stroke(signs[place % signs.length], 6, '#fff');
  return svg(96, 96, `<defs>${ground}</defs>${rect(0, 0, 96, 96, 'url(#ground)')}${sign}`);
}
