/*
 * Renders the kit's text: the shades give its colour, and the style's font settings are resolved
 * to one font family.
 */
import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { type ContentShades, contentColor } from '@/ui/nvl/shades/shadeRules';
import { type HeadingLevel, headingProps } from '@/ui/shared/layout/headingProps';
import { foundFontFamily } from '@/ui/theme/foundFontFamily';
import { useNVLTheme } from '@/ui/theme/NVLThemeProvider';

export type NVLLabelStyle = StyleProp<TextStyle & { fontFamilyGroup?: string }>;
/**
 * The shades are meant for the colour, but a `color` in `style` still wins, since the caller's
 * remaining style is applied last.
 */
export type NVLLabelProps = Omit<TextProps, 'style'> &
  ContentShades & {
    /** Makes the text a heading for screen readers. */
    headingLevel?: HeadingLevel;
    style?: NVLLabelStyle;
  };

export function NVLLabel({
  themeShade,
  themeShadeAlt,
  headingLevel = null,
  style,
  ...text
}: NVLLabelProps) {
  const { palette } = useNVLTheme();
  // Weight and slant choose the font file. The platform would add them a second time.
  const { fontFamily, fontFamilyGroup, fontWeight, fontStyle, ...ownStyle } =
    StyleSheet.flatten(style) ?? {};
  // A `fontFamily` given outright is used as it is; the group, weight and slant count only without
  // one.
  const look = {
    color: contentColor(palette, { themeShade, themeShadeAlt }),
    fontFamily: fontFamily ?? foundFontFamily({ fontFamilyGroup, fontWeight, fontStyle }),
  };
  return <Text {...headingProps(headingLevel)} {...text} style={[styles.label, look, ownStyle]} />;
}

/**
 * Shrinking lets a long text wrap inside a row instead of pushing its neighbours out.
 */
const styles = StyleSheet.create({ label: { flexShrink: 1, fontSize: 16, textAlign: 'center' } });
