import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { NVLViewSurface } from '@/ui/nvl/surfaces/NVLSurface';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

type WidgetCardProps = {
  title?: string | null;
  link?: { title: string; onPress: () => void };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A card with a heading, some rows or tiles, and a link to the rest. */
export function WidgetCard({ title, link, style, children }: WidgetCardProps) {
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

/** The link at the foot of a card, to all that the card shows a part of. */
export function WidgetLink({ title, onPress }: { title: string; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.link}>
      <NVLLabel style={styles.linkTitle}>{title}</NVLLabel>
      <NVLIcon name="chevron-right" size={20} />
    </Touchable>
  );
}

type WidgetCarouselProps = {
  title?: string | null;
  autoplay?: boolean;
  children: ReactNode;
};

/** The pages of a `WidgetCard`. Each page keeps 16 from the sides by itself. */
export function WidgetCarousel({ title, autoplay, children }: WidgetCarouselProps) {
  return (
    <NVLCarousel aria-label={title ?? undefined} autoplay={autoplay} style={styles.carousel}>
      {children}
    </NVLCarousel>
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
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minHeight: 48,
    paddingHorizontal: 16,
  },
  linkTitle: { fontSize: 14, fontWeight: '600' },
  carousel: { marginTop: 6 },
});
