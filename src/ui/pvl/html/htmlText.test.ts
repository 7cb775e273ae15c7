/*
 * Runs source strings through `parseHtml` and `htmlText` together and checks the flat pieces:
 * which blanks survive, how nested styles add up and which link addresses are kept.
 */
import { expect, test } from 'vitest';
import { textFonts } from '@/platform/fonts.web';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { htmlText } from './htmlText';
import { parseHtml } from './parseHtml';

const piecesOf = (html: string) => htmlText(parseHtml(html));

test('blanks of the source never show', () => {
  // The blank before `two` goes because `One ` already ends in one. The closing `<br>` and the
  // blank behind it are dropped from the end.
  const text = piecesOf('\n  One <b> two </b>\n three <br>\n four <br> ');
  expect(text.map((piece) => piece.text).join('')).toBe('One two three \nfour ');
});

test('bold inside of italics is both, and has a font file', () => {
  const style = piecesOf('<em>so <strong>good</strong></em>').at(-1)?.style;
  expect(style).toEqual({ fontStyle: 'italic', fontWeight: '700' });
  expect(Object.keys(textFonts)).toContain(foundFontFamily(style));
});

test.each([
  ['https://club.example/terms', 'https://club.example/terms'],
  [' mailto:club@example.com', 'mailto:club@example.com'],
  ['javascript:alert(1)', undefined],
  ['java\nscript:alert(1)', undefined],
  ['data:text/html,<script>alert(1)</script>', undefined],
  ['intent://scan#Intent;end', undefined],
])('a link to "%s" leads to %s', (href, address) => {
  // A refused address leaves the word in place with `address` undefined, which `toEqual` treats
  // like a missing key.
  expect(piecesOf(`<a href="${href}">here</a>`)).toEqual([{ text: 'here', style: {}, address }]);
});
