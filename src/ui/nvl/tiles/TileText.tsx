import { Children, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { NVLLabel, type NVLLabelProps } from '@/ui/nvl/text/NVLLabel';
import { fittingScale } from './fittingScale';

/**
 * A text in a tile's narrow column. With large system text it gets more lines, and grows only as
 * far as its longest word still fits on one.
 */
export function TileText({ numberOfLines, style, children, ...label }: NVLLabelProps) {
  const { fontScale } = useWindowDimensions();
  const [width, setWidth] = useState(0);

  const text = Children.toArray(children)
    .filter((part) => typeof part === 'string')
    .join('');
  const isEnlarged = fontScale > 1;
  return (
    <NVLLabel
      {...label}
      numberOfLines={numberOfLines && Math.ceil(numberOfLines * Math.max(1, fontScale))}
      maxFontSizeMultiplier={fittingScale(text, StyleSheet.flatten(style) ?? {}, width)}
      onLayout={isEnlarged ? ({ nativeEvent }) => setWidth(nativeEvent.layout.width) : undefined}
      // A browser measures only what had a layout handler from the start.
      key={String(isEnlarged)}
      style={[styles.text, style]}
    >
      {children}
    </NVLLabel>
  );
}

export const tileStyles = StyleSheet.create({
  icon: { alignSelf: 'flex-start', marginBottom: 8 },
  title: { fontSize: 14, fontWeight: '700', textTransform: 'uppercase' },
  subTitle: { marginTop: 2, fontSize: 12, opacity: 0.5 },
  /** Legible also where a club has turned the picture's shade off. */
  onPicture: {
    color: '#ffffff',
    textShadowColor: '#000000b3',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});

const styles = StyleSheet.create({ text: { textAlign: 'left' } });
