/*
 * Draws one category as a label above a card, whose carousel holds the first records. The caller
 * decides how a record looks and where the link leads, so the same block serves any type of
 * record.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { WidgetCard } from '@/features/shared/widgets/WidgetCard';
import type { Category } from '@/stores/category/categories';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

type CategoryWidgetProps<T> = {
  category: Category<T>;
  /** Returns one page, with a key. */
  renderItem: (item: T) => ReactElement;
  link: { title: string; onPress: () => void };
};

/**
 * A category of eight records gives three pages, and the other five are reached through the link.
 */
const numberOfArticle = 3;

/** The first records of a category as a carousel, and a link to all of them. */
export function CategoryWidget<T>({ category, renderItem, link }: CategoryWidgetProps<T>) {
  const { label, items } = category;
  // An empty category leaves nothing behind, neither its label nor its link.
  if (items.length === 0) return null;
  return (
    <View style={styles.block}>
      <NVLLabel headingLevel={3} themeShadeAlt="c2" style={styles.label}>
        {label}
      </NVLLabel>
      <WidgetCard link={link}>
        <NVLCarousel aria-label={label} stylePagination={styles.pagination} style={styles.pages}>
          {items.slice(0, numberOfArticle).map((item) => renderItem(item))}
        </NVLCarousel>
      </WidgetCard>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  label: { fontSize: 13, fontWeight: '700', textAlign: 'left', textTransform: 'uppercase' },
  pages: { marginTop: 4 },
  pagination: { marginTop: 2 },
});
