import { StyleSheet, Text, type TextProps } from 'react-native';
import { findGlyph } from './glyphs';

export type GlyphProps = Omit<TextProps, 'children'> & {
  /** A glyph of the Material Design icons. */
  name: string;
  color: string;
  size: number;
};

/** One character of the icon font. Without `aria-label` it is decoration. */
export function Glyph({ name, color, size, style, ...text }: GlyphProps) {
  const glyph = findGlyph(name);
  if (__DEV__ && glyph === undefined) console.warn(`There is no icon named "${name}"`);
  return (
    <Text
      role="img"
      aria-hidden={text['aria-label'] === undefined}
      allowFontScaling={false}
      selectable={false}
      {...text}
      style={[{ color, fontSize: size, lineHeight: size }, style, styles.glyph]}
    >
      {typeof glyph === 'number' ? String.fromCodePoint(glyph) : null}
    </Text>
  );
}

const styles = StyleSheet.create({ glyph: { fontFamily: 'material-community' } });
