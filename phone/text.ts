import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import opentype, { type Font } from 'opentype.js';
import { embeddedFonts } from '../assets/fonts/embeddedFonts.ts';
import type { View, ViewProps } from './View.ts';

const root = join(import.meta.dirname, '..');
const defaultFamily = 'Inter-Regular';

/** The fonts in the Android build, by their family. */
export const fontFiles = new Map(
  embeddedFonts.map(({ fontFamily, fontDefinitions }) => [
    fontFamily,
    join(root, ...fontDefinitions.map(({ path }) => path)),
  ]),
);

const fonts = new Map<string, Font>();
function getFont(family = defaultFamily): Font {
  const known = fonts.get(family);
  if (known) return known;
  const file = fontFiles.get(family);
  if (!file) throw new Error(`The Android build carries no font "${family}".`);
  const font = opentype.parse(new Uint8Array(readFileSync(file)).buffer);
  fonts.set(family, font);
  return font;
}

export function getLineHeight({ lineHeight, fontSize = 14, fontFamily }: ViewProps): number {
  const font = getFont(fontFamily);
  return lineHeight ?? ((font.ascender - font.descender) / font.unitsPerEm) * fontSize;
}

export const getTextScale = (props: ViewProps, textSize: number): number =>
  props.allowFontScaling === false
    ? 1
    : Math.min(textSize, Number(props.maxFontSizeMultiplier) || textSize);

const inherited = /^(color|font|letter|line|text[DT])/;

/** The pieces of a text, each with the style that it has from the texts around it. */
function listRuns(view: View, outer: ViewProps = {}): { text: string; style: ViewProps }[] {
  const own = Object.entries(view.props).filter(([name]) => inherited.test(name));
  const style: ViewProps = { ...outer, ...Object.fromEntries(own) };
  const { text } = view.props;
  if (text === undefined) return view.children.flatMap((child) => listRuns(child, style));
  return [{ text: style.textTransform === 'uppercase' ? text.toUpperCase() : text, style }];
}

/** The room that a text takes when it is broken into lines of at most `maxWidth`. */
export function measureText(view: View, maxWidth: number, textSize: number) {
  const scale = getTextScale(view.props, textSize);
  const lines: number[] = [];
  let widest = 0;
  let line = 0;
  let word = 0;
  let height = 0;
  const endLine = () => {
    widest = Math.max(widest, line);
    line = 0;
    lines.push(height);
  };
  for (const { text, style } of listRuns(view)) {
    const { fontFamily, fontSize = 14, letterSpacing = 0 } = style;
    const font = getFont(fontFamily);
    height = Math.max(height, getLineHeight(style) * scale);
    for (const char of text) {
      const share = (font.charToGlyph(char).advanceWidth ?? 0) / font.unitsPerEm;
      const width = char === '\n' ? 0 : (share * fontSize + letterSpacing) * scale;
      if (char === ' ' || char === '\n') {
        line += word + width;
        word = 0;
        if (char === '\n') endLine();
        continue;
      }
      // A width that was measured before must not break the line by its last digits.
      if (line + word > 0 && line + word + width > maxWidth + 0.01) {
        // Where not even the word has room, it breaks.
        if (line === 0) [line, word] = [word, 0];
        endLine();
      }
      word += width;
    }
  }
  line += word;
  endLine();
  const shown = lines.slice(0, view.props.numberOfLines || lines.length);
  return { width: Math.min(widest, maxWidth), height: shown.reduce((sum, each) => sum + each, 0) };
}
