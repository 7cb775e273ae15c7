import { expect, test } from 'vitest';
import { contrastRatio } from '@/ui/theme/contrast';
import { computeNVLPalette } from '@/ui/theme/nvlPalette';
import type { NVLShade } from '@/ui/theme/nvlShades';
import { type ContentShades, contentColor } from './shadeRules';

const palette = computeNVLPalette('light', '#529496');

test.each<[ContentShades, string]>([
  [{}, '#000000'],
  [{ themeShade: 'c1' }, '#ffffff'],
  [{ themeShade: 'surface', themeShadeAlt: 'c2' }, palette.c2.alt],
  [{ themeShadeAlt: 'neutral' }, '#d1d1d1'],
  [{ themeShade: 'c1', themeShadeAlt: 'purple' as NVLShade }, '#ffffff'],
  [{ themeShade: 'constructor' as NVLShade }, '#000000'],
])('content with %j is %s', (shades, color) => {
  expect(contentColor(palette, shades)).toBe(color);
});

test.each([
  ['light', '#ffffff'],
  ['light', '#ffd60a'],
  ['dark', '#000000'],
  ['dark', '#1e2a78'],
] as const)('in %s mode every accent of a club in %s stands out from a tile', (mode, clubColor) => {
  const club = computeNVLPalette(mode, clubColor);
  for (const themeShadeAlt of ['c1', 'c2', 'c3', 'c4', 'c5'] as const) {
    const color = contentColor(club, { themeShade: 'surface', themeShadeAlt });
    expect(contrastRatio(color, club.surface.raw)).toBeGreaterThanOrEqual(3);
  }
});
