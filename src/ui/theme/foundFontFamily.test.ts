/*
 * Checks that the font names chosen for a face exist where they are needed. The browser's table
 * must hold each name asked for, and the phone's embedded list must name the same text fonts and
 * point to files on disk.
 */
import { existsSync } from 'node:fs';
import { expect, test } from 'vitest';
import { textFonts } from '@/platform/fonts.web';
import { embeddedFonts } from '../../../assets/fonts/embeddedFonts';
import { foundFontFamily } from './foundFontFamily';

// Inter has italics at 400 and 700 only, so 600 lies 100 from bold and 200 from regular and takes
// bold. A group that doesn't ship falls back to Inter but keeps the wanted weight.
test.each([
  [undefined, 'Inter-Regular'],
  [{ fontWeight: 'bold' }, 'Inter-Bold'],
  [{ fontWeight: 600, fontStyle: 'italic' }, 'Inter-BoldItalic'],
  [{ fontStyle: 'italic' }, 'Inter-Italic'],
  [{ fontFamilyGroup: 'FragmentMono', fontWeight: 400 }, 'FragmentMono-Regular'],
  [{ fontFamilyGroup: 'SportingGrotesque' }, 'SportingGrotesque-Regular'],
  [{ fontFamilyGroup: 'Poppins', fontWeight: 500 }, 'Inter-Medium'],
] as const)('the font file of %o', (face, family) => expect(foundFontFamily(face)).toBe(family));

// Groups without italics must land on their upright file.
test('every face is drawn by a file that ships', () => {
  for (const fontFamilyGroup of ['Inter', 'FragmentMono', 'SportingGrotesque'])
    for (const fontStyle of ['normal', 'italic'] as const)
      for (let fontWeight = 100; fontWeight <= 900; fontWeight += 100)
        expect(textFonts).toHaveProperty(
          foundFontFamily({ fontFamilyGroup, fontStyle, fontWeight }),
        );
});

test('phone and browser know the same fonts, and every file is there', () => {
  const embedded = embeddedFonts.map(({ fontFamily }) => fontFamily);
  // The icon font is embedded beside the text fonts but is no text font, so it is added to the
  // expected names by hand.
  expect(embedded.sort()).toEqual([...Object.keys(textFonts), 'material-community'].sort());
  const files = embeddedFonts.flatMap(({ fontDefinitions }) => fontDefinitions);
  expect(files.filter(({ path }) => !existsSync(path))).toEqual([]);
});
