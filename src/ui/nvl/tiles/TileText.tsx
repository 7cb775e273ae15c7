import { Children, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { NVLLabel, type NVLLabelProps } from '@/ui/nvl/text/NVLLabel';

/** Letter widths as a share of the font size, well over their average. */
const capitalWidth = 0.8;
const letterWidth = 0.64;
const largestScale = 1.5;

/**
 * A text in a tile's narrow column. With large system text it gets more lines, and grows only as
 * far as its longest word still fits on one.
 */
export function TileText({ numberOfLines, style, children, ...label }: NVLLabelProps) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(0);

  const { fontSize = 16, textTransform } = StyleSheet.flatten(style) ?? {};
  const words = Children.toArray(children).flatMap((part) =>
    typeof part === 'string' ? part.split(/\s/) : [],
  );
  const letters = Math.max(1, ...words.map((word) => word.length));
  const wordWidth =
    letters * fontSize * (textTransform === 'uppercase' ? capitalWidth : letterWidth);

  const isEnlarged = fontScale > 1;
  return (
    <NVLLabel
      {...label}
      numberOfLines={numberOfLines && Math.ceil(numberOfLines * Math.max(1, fontScale))}
      maxFontSizeMultiplier={Math.min(Math.max(width / wordWidth, 1), largestScale)}
      onLayout={isEnlarged ? ({ nativeEvent }) => setWidth(nativeEvent.layout.width) : undefined}
      // A browser measures only what had a layout handler from the start.
      key={String(isEnlarged)}
      style={[styles.text, style]}
    >
      {children}
    </NVLLabel>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'left' } });
