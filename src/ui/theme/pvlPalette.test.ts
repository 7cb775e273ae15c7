/*
 * Tests the first kit's palette as a whole and then the two functions that make its colours
 * readable. `computePalette` supplies the entries, `accentColor` adjusts an accent to its ground,
 * and `onColor` adjusts the text on a shade. Both modes are built once without club colours and
 * shared by the tests.
 */
import { describe, expect, test } from 'vitest';
import { contrastRatio, textContrast } from './contrast';
import { accentColor, computePalette, onColor } from './pvlPalette';
import { themeShadeList } from './pvlShades';

const light = computePalette('light');
const dark = computePalette('dark');
/**
 * Teal's brightness of about 128 is too low for dark text at 200 and lies between 55 and 210, so
 * the accent equals the colour in both modes.
 */
const club = { raw: '#529496', on: '#ffffff', alt: '#529496' };

test('every shade has its colours in both modes, and no other shade has any', () => {
  for (const palette of [light, dark]) {
    expect(Object.keys(palette).sort()).toEqual([...themeShadeList].sort());
  }
  expect(light['training.load'].raw).toBe('#7126ff');
  expect(dark['training.load'].raw).toBe('#8051ff');
  expect(dark['inbody.water']).toEqual(light['inbody.water']);
});

// A shift of 0.35 moves the highest channel by 89.25. White falls from 255 to 165.75, which rounds
// to `a6`, and the dark surface rises from 26 to 115, which is `73`.
test.each([
  ['a bright surface in light mode', light.s1.alt, '#a6a6a6'],
  ['a bright line in light mode', light.b1.alt, '#8a8a8a'],
  ['a dark surface in dark mode', dark.s1.alt, '#737373'],
  ['a dark colour in dark mode', dark.sd.alt, '#9c3f31'],
  ['a dark backdrop, which loses its alpha', dark.o1.alt, '#898989'],
  ['a colour that shows anyway', light.md.alt, '#e51c00'],
])('the accent stands out from its ground: %s', (_case, alt, expected) =>
  expect(alt).toBe(expected),
);

test.each([
  ['a live class', dark, 'planning.classLive'],
  ['a missed payment', dark, 'md'],
  ['a warning in light mode', light, 'mw'],
  ['a club in navy', computePalette('dark', { c1: { raw: '#1e2a78' } }), 'c1'],
] as const)(
  'an accent too faint for a text is lifted for it alone: %s',
  (_case, palette, shade) => {
    const { raw } = palette.s1;
    expect(contrastRatio(palette[shade].alt, raw)).toBeLessThan(textContrast);
    const text = accentColor(palette, shade, 's1', textContrast);
    expect(contrastRatio(text, raw)).toBeGreaterThanOrEqual(textContrast);
    // Without a contrast argument the limit is 3, so the same accent stays fainter when it is
    // meant for a line or an icon.
    expect(contrastRatio(accentColor(palette, shade), raw)).toBeLessThan(textContrast);
  },
);

test('a coloured text can be read on its shade, and a club keeps white on its own colour', () => {
  for (const palette of [light, dark]) {
    for (const shade of ['sd', 'ss', 'si', 'training.seriesDone', 'training.seriesBest'] as const)
      expect(contrastRatio(onColor(palette, shade), palette[shade].raw)).toBeGreaterThanOrEqual(
        4.5,
      );
    // White on teal reaches a ratio of only about 3.5, yet it stays: `onColor` returns a grey text
    // colour before it looks at the contrast.
    expect(onColor(palette, 'c1')).toBe('#ffffff');
  }
});

describe("the club's colour", () => {
  test('is the edition’s until a club brings its own', () => {
    expect(light.c1).toEqual(club);
    expect(dark.c1).toEqual(club);
    // An entry without `raw` is filtered out before the merge. Otherwise it would replace the
    // default and leave `c1` without a colour.
    expect(computePalette('light', { c1: {} }).c1).toEqual(club);
    expect(computePalette('light', null).c1).toEqual(club);
  });

  test('gets a text that reads on it, and an accent that shows', () => {
    const yellow = { c1: { raw: '#FFE620' } };
    const onYellow = { raw: '#FFE620', on: '#1a1a1a' };
    // Brightness of about 215 passes both limits: from 200 on the text is dark, and above 210 the
    // accent is darkened in light mode.
    expect(computePalette('light', yellow).c1).toEqual({ ...onYellow, alt: '#a69615' });
    expect(computePalette('dark', yellow).c1).toEqual({ ...onYellow, alt: '#FFE620' });
    // Its brightness is exactly 210, and only more than that darkens the accent.
    expect(computePalette('light', { c1: { raw: '#d2d2d2' } }).c1.alt).toBe('#d2d2d2');
  });
});
