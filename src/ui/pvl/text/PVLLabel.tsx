/*
 * Renders text in one of a fixed set of typographic tags. The tag's style is merged with the
 * caller's, and the resulting weight and slant are turned into the name of a font file, while the
 * colour comes from useToneColor. The style lookup is also attached to PVLLabel, for code that
 * needs a tag's style without rendering a label.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { type HeadingLevel, headingProps } from '@/ui/shared/layout/headingProps';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { oddColor } from '@/ui/theme/oddColor';
import { type ToneColorProps, useToneColor } from './useToneColor';

export { type LabelShadeOdd, labelShadeOddList } from '@/ui/theme/oddColor';

export type PVLLabelProps = Omit<TextProps, 'style'> &
  ToneColorProps & {
    tag?: LabelTag;
    textAlign?: Extract<TextStyle['textAlign'], 'left' | 'right' | 'center' | 'justify'>;
    /** Renders nothing while there is no content. */
    empty?: boolean;
    flex?: number;
    /** 2 for the tags h1 to h6, none for the others, unless it is given. */
    headingLevel?: HeadingLevel;
    style?: StyleProp<LabelStyle>;
  };

export function PVLLabel({
  tag = 'b1',
  themeShade,
  themeShadeAlt,
  odd,
  textAlign = 'left',
  empty = false,
  flex,
  headingLevel,
  style,
  children,
  ...text
}: PVLLabelProps) {
  const color = useToneColor({ themeShade, themeShadeAlt, odd });
  // The pattern takes exactly one digit after the h, so h3 becomes a level 2 heading while h5Mono
  // does not.
  const level = headingLevel === undefined && /^h\d$/.test(tag) ? 2 : headingLevel;
  // This return must stay below useToneColor, since hooks have to run in the same order on every
  // render.
  if (empty && isEmpty(children)) return null;
  // The merged style comes last, so a colour, alignment or flex in the caller's style wins over
  // the props. flexShrink lets long text wrap inside a row instead of pushing past its edge.
  return (
    <Text
      {...headingProps(level ?? null)}
      {...text}
      style={[{ color, textAlign, flex, flexShrink: 1 }, getStyleTag(tag, style)]}
    >
      {children}
    </Text>
  );
}

// Works above the definition because function declarations are hoisted.
PVLLabel.getStyleTag = getStyleTag;
PVLLabel.oddColor = oddColor;

/**
 * Nested lists are searched to the bottom, and an empty list counts as empty. 0 is content,
 * because React prints it.
 */
function isEmpty(content: ReactNode): boolean {
  if (Array.isArray(content)) return content.every(isEmpty);
  return content === undefined || content === null || content === false || content === '';
}

/** A text style that may name a family of font files instead of one file. */
export type LabelStyle = TextStyle & { fontFamilyGroup?: string };

const overline: LabelStyle = {
  fontSize: 11.2,
  lineHeight: 20,
  letterSpacing: 1.2,
  textTransform: 'uppercase',
};
const mono: LabelStyle = { fontWeight: '400', fontFamilyGroup: 'FragmentMono' };

/**
 * satisfies checks the entries yet keeps their keys, from which LabelTag and labelTagList are
 * derived; a tag added here appears in both.
 */
const tagStyles = {
  h1: { fontSize: 53.41, fontWeight: '500', lineHeight: 64, letterSpacing: -0.02 },
  h2: { fontSize: 42.72, fontWeight: '500', lineHeight: 48, letterSpacing: -0.01 },
  h3: { fontSize: 34.18, fontWeight: '500', lineHeight: 40, letterSpacing: -0.01 },
  h4: { fontSize: 27.34, fontWeight: '500', lineHeight: 32, letterSpacing: -0.01 },
  h5: { fontSize: 21.88, fontWeight: '500', lineHeight: 28, letterSpacing: 0 },
  h6: { fontSize: 17.5, fontWeight: '500', lineHeight: 24, letterSpacing: 0 },
  b1: { fontSize: 14, fontWeight: '400', lineHeight: 20, letterSpacing: 0 },
  b2: { fontSize: 14, fontWeight: '600', lineHeight: 20, letterSpacing: 0 },
  b3: { fontSize: 16, fontWeight: '400', lineHeight: 24, letterSpacing: 0 },
  b4: { fontSize: 16, fontWeight: '600', lineHeight: 24, letterSpacing: 0 },
  s1: { fontSize: 14, fontWeight: '500', lineHeight: 20, letterSpacing: 0 },
  s2: { fontSize: 16, fontWeight: '500', lineHeight: 24, letterSpacing: 0 },
  o1: { ...overline, fontWeight: '500' },
  o2: { ...overline, fontWeight: '600' },
  c1: { fontSize: 11.2, fontWeight: '400', lineHeight: 16, letterSpacing: 0 },
  c2: { fontSize: 11.2, fontWeight: '600', lineHeight: 16, letterSpacing: 0 },
  h5Mono: { ...mono, fontSize: 21.88, lineHeight: 28 },
  b1Mono: { ...mono, fontSize: 14, lineHeight: 20 },
  c1Mono: { ...mono, fontSize: 11.2, lineHeight: 16 },
} satisfies Record<string, LabelStyle>;

export type LabelTag = keyof typeof tagStyles;
export const labelTagList = Object.keys(tagStyles) as LabelTag[];

/** The text style of a tag with the caller's own on top, its weight drawn by the font file. */
function getStyleTag(tag: LabelTag, style?: StyleProp<LabelStyle>): TextStyle {
  // The caller's values replace the tag's before the font is looked up, so a fontWeight of '700'
  // on b2 selects another file.
  const { fontFamily, fontFamilyGroup, fontWeight, fontStyle, ...rest }: LabelStyle = {
    ...tagStyles[tag],
    ...StyleSheet.flatten(style),
  };
  const face = { fontFamilyGroup, fontWeight, fontStyle };
  // Weight, slant and group serve only to find the file and are left out of the result. For b2
  // that means Inter-SemiBold without a fontWeight. A fontFamily of the caller's own skips the
  // lookup, and its weight and slant are dropped as well.
  return { ...rest, fontFamily: fontFamily ?? foundFontFamily(face) };
}

/**
 * Looks like an h3 but is announced as level 1, the heading of the whole screen. Without a title
 * the label is still rendered and keeps its margin, as empty is not set.
 */
export function PVLTitle({ title }: { title?: string }) {
  return (
    <PVLLabel tag="h3" headingLevel={1} style={styles.title}>
      {title}
    </PVLLabel>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: 32 } });
