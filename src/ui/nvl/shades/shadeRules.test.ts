/*
 * Checks which colour a content gets on its ground, first for single cases and then for the
 * contrast of whole palettes.
 */
import { expect, test } from 'vitest';
import { contrastRatio, shapeContrast } from '@/ui/theme/contrast';
import { computeNVLPalette } from '@/ui/theme/nvlPalette';
import type { NVLShade } from '@/ui/theme/nvlShades';
import { type ContentShades, contentColor } from './shadeRules';

const palette = computeNVLPalette('light', '#529496');

// An unknown name counts as none: 'purple' leaves the white that belongs on `c1`. The name
// 'constructor' is inherited by plain objects, so a lookup that ignored ownership would find it.
test.each<[ContentShades, string]>([
  [{}, '#000000'],
  [{ themeShade: 'c1' }, '#ffffff'],
  [{ themeShadeAlt: 'neutral' }, '#d1d1d1'],
  [{ themeShade: 'c1', themeShadeAlt: 'purple' as NVLShade }, '#ffffff'],
  [{ themeShade: 'constructor' as NVLShade }, '#000000'],
])('content with %j is %s', (shades, color) => {
  expect(contentColor(palette, shades)).toBe(color);
});

// Includes the extremes, a white club in light mode and a black one in dark mode, where an
// unchanged accent could vanish.
test.each([
  ['light', '#ffffff'],
  ['light', '#ffd60a'],
  ['dark', '#000000'],
  ['dark', '#1e2a78'],
  ['dark', '#a8324a'],
] as const)('in %s mode every accent of a club in %s can be read on a tile', (mode, clubColor) => {
  const club = computeNVLPalette(mode, clubColor);
  for (const themeShadeAlt of ['c1', 'c2', 'c3', 'c4', 'c5', 'error', 'courseLive'] as const) {
    const color = contentColor(club, { themeShade: 'surface', themeShadeAlt });
    // 4.5 is the WCAG minimum at level AA for text of normal size.
    expect(contrastRatio(color, club.surface.raw)).toBeGreaterThanOrEqual(4.5);
  }
});

test('an icon keeps an accent that would be too faint for a text', () => {
  const shades = { themeShade: 'surface', themeShadeAlt: 'c2' } as const;
  expect(contentColor(palette, shades, shapeContrast)).toBe(palette.c2.alt);
  expect(contentColor(palette, shades)).not.toBe(palette.c2.alt);
});
