type FontFace = {
  fontFamilyGroup?: string;
  fontWeight?: string | number;
  fontStyle?: 'normal' | 'italic';
};

type Faces = Record<string, number>;

const defaultFontName = 'Inter';

/** The faces that ship with the app, by weight. Any other would be drawn in a font of the system. */
const shippedFaces: Record<string, { normal: Faces; italic?: Faces }> = {
  Inter: {
    normal: { Regular: 400, Medium: 500, SemiBold: 600, Bold: 700, ExtraBold: 800 },
    italic: { Italic: 400, BoldItalic: 700 },
  },
  FragmentMono: { normal: { Regular: 400 } },
  SportingGrotesque: { normal: { Regular: 400 } },
};

/**
 * Names the font file nearest to a face. Weights and italics are drawn by files, never by the
 * platform.
 */
export function foundFontFamily({
  fontFamilyGroup = defaultFontName,
  fontWeight,
  fontStyle = 'normal',
}: FontFace = {}): string {
  const group = Object.hasOwn(shippedFaces, fontFamilyGroup) ? fontFamilyGroup : defaultFontName;
  const faces = shippedFaces[group]?.[fontStyle] ?? shippedFaces[group]?.normal ?? {};
  const wanted = fontWeight === 'bold' ? 700 : Number(fontWeight) || 400;
  const [name] = Object.entries(faces).reduce((nearest, face) =>
    Math.abs(face[1] - wanted) < Math.abs(nearest[1] - wanted) ? face : nearest,
  );
  return `${group}-${name}`;
}
