/*
 * Follows the second kit's palette through its layers: the composed or chosen companions, the
 * accents for each mode, and a club's own surfaces. The light teal palette is built once and
 * serves as the yardstick for what an override must leave alone.
 */
import { expect, test } from 'vitest';
import { computeNVLPalette } from './nvlPalette';
import { nvlThemeShadeList } from './nvlShades';

const teal = computeNVLPalette('light', '#529496');

test('a main colour brings its companions, and surfaces in them', () => {
  expect(Object.keys(teal).sort()).toEqual([...nvlThemeShadeList].sort());
  const clubColors = [teal.c1, teal.c2, teal.c3, teal.c4, teal.c5];
  // Teal and its companions are darker than 200, hence the white text, and none passes 210, so in
  // light mode each accent is the colour itself.
  expect(clubColors).toEqual(
    ['#529496', '#5a89c9', '#257ffc', '#9c897e', '#c9665a'].map((raw) => ({
      raw,
      on: '#ffffff',
      alt: raw,
    })),
  );
  expect(teal.selectablePrimeSurface).toEqual(teal.c1);
  expect(teal.validatedSurface).toEqual(teal.c2);
});

// The yellow has brightness of about 215, above 210, so light mode lowers its highest channel from
// 255 to 204, or `cc`. In dark mode the blue companion has about 31, below 55, and is raised from
// `cc` to `ff`.
test('accents stay visible in both modes', () => {
  const light = computeNVLPalette('light', '#FFE620');
  const dark = computeNVLPalette('dark', '#FFE620');
  expect(light.c1).toEqual({ raw: '#ffe620', on: '#000000', alt: '#ccb81a' });
  expect(dark.c1.alt).toBe('#ffe620');
  expect(dark.c5).toMatchObject({ raw: '#050bcc', alt: '#060eff' });
  expect(dark.background).toEqual({ raw: '#000000', on: '#ffffff', alt: '#000000' });
});

test('a club may choose the companions itself', () => {
  const chosen = computeNVLPalette('light', '#ABC', ['#111', '#222', '#333', '#444']);
  // Chosen colours keep their spelling, since only composed ones are written anew.
  expect([chosen.c1.raw, chosen.c2.raw, chosen.c5.raw]).toEqual(['#ABC', '#111', '#444']);
});

test('a club’s surface replaces one shade, and only in the modes that it has a colour for', () => {
  const surfaces = { surface: { light: '#ffeeee' }, selectableSurface: { light: '#123456' } };
  const light = computeNVLPalette('light', '#529496', null, surfaces);
  expect(light.surface).toEqual({ raw: '#ffeeee', on: '#000000', alt: '#ffeeee' });
  expect(light.selectableSurface.raw).toBe('#123456');
  expect(light.validatedSurface).toEqual(teal.validatedSurface);

  const dark = computeNVLPalette('dark', '#529496', null, surfaces);
  expect(dark.surface.raw).toBe('#1f1f1f');
  // Without a dark colour for the surface, the fallback to `c1` takes over.
  expect(dark.selectableSurface).toEqual(dark.c1);
});
