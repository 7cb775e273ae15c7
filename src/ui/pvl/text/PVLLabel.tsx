import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { type HeadingLevel, headingProps } from '@/ui/shared/layout/headingProps';
import { oddColor } from '@/ui/theme/oddColor';
import { getStyleTag, type LabelStyle, type LabelTag } from './labelStyle';
import { type ToneColorProps, useToneColor } from './useToneColor';

export { type LabelShadeOdd, labelShadeOddList } from '@/ui/theme/oddColor';
export { type LabelStyle, type LabelTag, labelTagList } from './labelStyle';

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
  const level = headingLevel === undefined && /^h\d$/.test(tag) ? 2 : headingLevel;
  if (empty && isEmpty(children)) return null;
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

PVLLabel.getStyleTag = getStyleTag;
PVLLabel.oddColor = oddColor;

function isEmpty(content: ReactNode): boolean {
  if (Array.isArray(content)) return content.every(isEmpty);
  return content === undefined || content === null || content === false || content === '';
}
