/**
 * Describes a parsed font by its metrics and its glyph advances, which may be absent.
 */
declare module 'opentype.js' {
  export type Font = {
    unitsPerEm: number;
    ascender: number;
    descender: number;
    charToGlyph: (char: string) => { advanceWidth?: number };
  };
  const opentype: { parse: (file: ArrayBuffer) => Font };
  export default opentype;
}
