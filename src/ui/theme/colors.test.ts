/*
 * Pins the colour helpers to exact results: shifts of brightness, mixes, alpha, the five composed
 * colours, the choice of text colour and the checks on colour texts. The cases sit at the edges
 * where clamping, rounding or a threshold decides.
 */
import { describe, expect, test } from 'vitest';
import {
  addAlpha,
  altColor,
  colorAlterLightness,
  colorMerge,
  composeColors,
  isBlack,
  isColor,
  luminance,
  luminanceThreshold,
} from './colors';

const teal = '#529496';

test.each([
  ['a lowered value', altColor(teal), '#366263'],
  ['a raised value', altColor(teal, 0.35, true), '#83ecef'],
  ['a value that would fall below black', altColor('#1a1a1a', 0.35), '#000000'],
  ['an unreadable colour', altColor('', 0.2, true), '#333333'],
  ['a dark colour made visible', colorAlterLightness('#000000', 0.1, 0.2), '#1a1a1a'],
  ['a lighter colour pressed', colorAlterLightness(teal, 0.1, 0.2), '#447b7d'],
  ['half and half', colorMerge(teal, '#ffffff'), '#a9cacb'],
  ['a half that is rounded up', colorMerge('#1a1a1a', '#ffffff'), '#8d8d8d'],
  ['a weighted mix without alpha', colorMerge('#1a1a1a00', '#ffffff', 0.32), '#b6b6b6'],
  ['an added alpha', addAlpha(teal, 0.8), '#529496cc'],
  ['a replaced alpha', addAlpha('#1a1a1aff', 0.05), '#1a1a1a0d'],
])('%s', (_case, color, expected) => expect(color).toBe(expected));

// White has value 1, so the raise by 0.2 would pass the top and falls back by 0.4 to 0.8, which is
// `cc`. Teal's 0.588 has room and rises to 0.788, which is `c9`.
test.each([
  [teal, ['#529496', '#5a89c9', '#257ffc', '#9c897e', '#c9665a']],
  ['#FFFFFF', ['#ffffff', '#ccc3b8', '#997d5c', '#c2ebff', '#b8cacc']],
])('five colours grow from %s', (color, composed) =>
  expect(composeColors(color)).toEqual(composed),
);

test('every colour survives the way through hue and back', () => {
  // `#ff00fe` has red as its maximum and a negative green minus blue, which must wrap to a hue of
  // about 300 degrees. The grey has no hue at all.
  const colors = ['#ff0000', '#00ff7f', '#0000ff', '#ff00fe', '#010203', '#fffe00', '#7f7f7f'];
  expect(colors.map((color) => composeColors(color)[0])).toEqual(colors);
});

describe('the text on a colour', () => {
  test('is dark from brightness 200 on', () => {
    expect(luminanceThreshold(teal)).toBeCloseTo(128.494);
    expect(luminance('#c8c8c8')).toBe('#000000');
    expect(luminance('#c7c7c7')).toBe('#ffffff');
  });

  test('reads a colour with alpha by its red, green and blue', () => {
    expect(luminance('#ffffff00')).toBe('#000000');
    expect(luminance('#1a1a1a00')).toBe('#ffffff');
  });
});

test('colour texts are told from others', () => {
  const texts = ['#abc', '#ABCDEF', '#abcd', '#abcdef12', 'abcdef', '#abcdeg', '#abc\n', 123, null];
  // The text with a line break fails because `$` without the `m` flag matches at the very end
  // only.
  expect(texts.filter(isColor)).toEqual(['#abc', '#ABCDEF']);
  const blacks = ['#000', '#000000', 'black', 'Black', '#000000ff', '#000000 '];
  expect(blacks.filter(isBlack)).toEqual(['#000', '#000000', 'black']);
});
