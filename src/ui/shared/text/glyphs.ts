/** The icons of the sign-in, which does not wait for the names of all the others. */
export const firstGlyphs: Record<string, number | undefined> = {
  'alert-circle-outline': 0xf05d6,
  'chevron-left': 0xf0141,
  close: 0xf0156,
};

let glyphs = firstGlyphs;

export const findGlyph = (name: string): number | undefined => glyphs[name];

/** Every part of the app that loads later comes with all icons. */
export async function loadGlyphs(): Promise<void> {
  if (glyphs === firstGlyphs) glyphs = (await import('./allGlyphs')).allGlyphs;
}
