/*
 * Draws a label on a small rounded surface; `style` goes to the surface and `textStyle` to the
 * text.
 */
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { PVLViewSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from './PVLLabel';

type PVLLabelOverlayProps = {
  text?: string;
  /** null for as many as the text takes. */
  numberOfLines?: number | null;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/**
 * The default of 1 replaces only undefined. A null gets past it and is turned into undefined for
 * the label, which lifts the limit.
 */
export function PVLLabelOverlay({
  text,
  numberOfLines = 1,
  style,
  textStyle,
}: PVLLabelOverlayProps) {
  return (
    <PVLViewSurface themeShade="o1" style={[styles.tag, style]}>
      <PVLLabel
        tag="o2"
        themeShade="sb"
        numberOfLines={numberOfLines ?? undefined}
        style={textStyle}
      >
        {text}
      </PVLLabel>
    </PVLViewSurface>
  );
}

/**
 * `maxWidth` keeps a long text within the parent.
 */
const styles = StyleSheet.create({
  tag: { maxWidth: '100%', borderRadius: 4, paddingHorizontal: 8, paddingVertical: 2 },
});
