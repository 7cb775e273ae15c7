/*
 * Draws a card heading as one text: the title in the `h6` style, two non-breaking spaces and the
 * subtitle in the report's grey. The line height follows the inner `h6` tag, and a passed `style`
 * comes last, so it wins.
 */
import { type StyleProp, StyleSheet } from 'react-native';
import { type LabelStyle, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useGreyTitle } from './useGreyTitle';

type InbodyTitleProps = { title: string; subtitle?: string; style?: StyleProp<LabelStyle> };

export function InbodyTitle({ title, subtitle, style }: InbodyTitleProps) {
  const color = useGreyTitle();
  return (
    <PVLLabel tag="b1" headingLevel={2} style={[styles.line, { color }, style]}>
      <PVLLabel tag="h6" themeShade="s1" headingLevel={null}>
        {`${title}\u00a0\u00a0`}
      </PVLLabel>
      {subtitle}
    </PVLLabel>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: 8, lineHeight: PVLLabel.getStyleTag('h6').lineHeight },
});
