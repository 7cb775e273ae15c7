/*
 * Compares the hand-written `firstGlyphs` codes with the font's full map.
 */
import { expect, test } from 'vitest';
import { allGlyphs } from './allGlyphs';
import { firstGlyphs } from './glyphs';

test('the icons of the sign-in are those of the font', () => {
  expect(allGlyphs).toMatchObject(firstGlyphs);
});
