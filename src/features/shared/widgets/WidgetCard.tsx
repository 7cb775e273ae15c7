/*
 * Draws a surface with the heading above the children and a WidgetLink below them. It keeps no
 * state: the content and what the link does come from the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLViewSurface';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { WidgetLink } from './WidgetLink';

type WidgetCardProps = {
  title?: string | null;
  link?: { title: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A card with a heading, some rows or tiles, and a link to the rest. */
export function WidgetCard({ title, link, style, children }: WidgetCardProps) {
  // A null or empty title leaves out the heading together with its padding, and without a link the
  // card ends after its children.
  return (
    <NVLViewSurface style={[styles.card, style]}>
      {title ? (
        <NVLLabel headingLevel={2} style={styles.title}>
          {title}
        </NVLLabel>
      ) : null}
      {children}
      {link ? <WidgetLink {...link} /> : null}
    </NVLViewSurface>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 4 },
  title: {
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 6,
    fontSize: 14,
    fontWeight: '700',
    textAlign: 'left',
    textTransform: 'uppercase',
  },
});
