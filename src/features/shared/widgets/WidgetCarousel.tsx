import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';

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

const styles = StyleSheet.create({ carousel: { marginTop: 6 } });
