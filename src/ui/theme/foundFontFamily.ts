type FontFace = {
  fontFamilyGroup?: string;
  fontWeight?: string | number;
  fontStyle?: 'normal' | 'italic';
};

const defaultFontName = 'Inter';
const fontGroupList = [defaultFontName, 'FragmentMono', 'SportingGrotesque'];
const regularFontWeight = '400';

const fontSuffix: Record<string, string> = {
  100: '-Thin',
  200: '-ExtraLight',
  300: '-Light',
  400: '-Regular',
  500: '-Medium',
  600: '-SemiBold',
  700: '-Bold',
  800: '-ExtraBold',
  900: '-Black',
  bold: '-Bold',
};

/** Names the font file of a face. Weights and italics are drawn by files, never by the platform. */
export function foundFontFamily({
  fontFamilyGroup = defaultFontName,
  fontWeight = regularFontWeight,
  fontStyle,
}: FontFace = {}): string {
  const group = fontGroupList.includes(fontFamilyGroup) ? fontFamilyGroup : defaultFontName;
  const suffix = fontSuffix[fontWeight] ?? fontSuffix[regularFontWeight];
  if (fontStyle !== 'italic') return group + suffix;
  return suffix === fontSuffix[regularFontWeight] ? `${group}-Italic` : `${group}${suffix}Italic`;
}
