/*
 * Checks which styles are read from tags, attributes and inline CSS, and how an author's colour is
 * adapted to the surface behind it.
 */
import { expect, test } from 'vitest';
import { contrastRatio } from '@/ui/theme/contrast';
import { legibleColor } from './htmlStyle';
import { htmlText } from './htmlText';
import { parseHtml } from './parseHtml';

// An element's own CSS beats its tag and attributes, a weight of 600 counts as bold, and values
// that cannot be used leave the earlier style in place.
test.each([
  ['<span style="COLOR: Red !important;font-weight:600">x', { color: 'red', fontWeight: '700' }],
  ['<b style="font-weight: normal">x', { fontWeight: '400' }],
  ['<font color="#c00" style="color: rgb(0, 0, 255)">x', { color: 'rgb(0, 0, 255)' }],
  ['<font color="red"><i style="color: inherit">x', { color: 'red', fontStyle: 'italic' }],
  [
    '<u style="color:transparent; background-color:red; text-decoration:blink;;">x',
    { textDecorationLine: 'underline' },
  ],
])('the style of %s', (html, style) => {
  expect(htmlText(parseHtml(html))[0]?.style).toEqual(style);
});

test("an author's colour stays where it can be read, and keeps its hue where it cannot", () => {
  const light = { raw: '#ffffff', on: '#111111' };
  const dark = { raw: '#121212', on: '#eeeeee' };
  expect(legibleColor('navy', light)).toBe('#000080');
  // A grey has no hue to keep, so it gives way to the surface's own text colour.
  expect(legibleColor('#333', dark)).toBe(dark.on);
  expect(legibleColor('white', light)).toBe(light.on);

  const navyInTheDark = legibleColor('navy', dark);
  expect(contrastRatio(navyInTheDark, dark.raw)).toBeGreaterThanOrEqual(4.5);
  // Compares the blue digits with the red ones. Both are two hex digits long, so comparing them as
  // strings orders them by value.
  expect(navyInTheDark.slice(5) > navyInTheDark.slice(1, 3)).toBe(true);
});
