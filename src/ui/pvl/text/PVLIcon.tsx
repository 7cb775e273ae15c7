import glyphMap from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { type ToneColorProps, useToneColor } from './useToneColor';

export type PVLIconProps = ToneColorProps & {
  /** A glyph of the Material Design icons. */
  name: string;
  color?: string;
  size?: number;
  style?: StyleProp<TextStyle>;
  /** What the icon says to a screen reader. Without it the icon is decoration. */
  'aria-label'?: string;
};

const glyphs: Record<string, number | undefined> = glyphMap;

export function PVLIcon({
  name,
  color,
  size = 20,
  themeShade,
  themeShadeAlt,
  odd,
  style,
  'aria-label': label,
}: PVLIconProps) {
  const drawnColor = useToneColor({ themeShade, themeShadeAlt, odd }, color);
  const glyph = glyphs[name];
  if (__DEV__ && glyph === undefined) console.warn(`There is no icon named "${name}"`);
  return (
    <Text
      role="img"
      aria-label={label}
      aria-hidden={label === undefined}
      allowFontScaling={false}
      selectable={false}
      style={[{ color: drawnColor, fontSize: size, lineHeight: size }, style, styles.glyph]}
    >
      {glyph && String.fromCodePoint(glyph)}
    </Text>
  );
}

const styles = StyleSheet.create({ glyph: { fontFamily: 'material-community' } });
