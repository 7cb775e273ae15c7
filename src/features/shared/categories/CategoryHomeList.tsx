import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Category } from '@/stores/categories';
import { NVLCarousel } from '@/ui/nvl/carousel/NVLCarousel';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLSectionListHeaderBottomMasked } from '@/ui/nvl/masks/NVLSectionListHeaderBottomMasked';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';
import { WidgetCard } from '../WidgetCard';

type CategoryHomeListProps = {
  /** What comes first: the latest articles, the featured products. */
  header: ReactNode;
  title: string;
  /** One `CategoryWidget` for each category. */
  children?: ReactNode;
};

const margin = 16;

/** The home of the blog and of the shop. Its title stays at the top once it has got there. */
export function CategoryHomeList({ header, title, children }: CategoryHomeListProps) {
  return (
    <ScrollView stickyHeaderIndices={[0, 2]} contentContainerStyle={styles.content}>
      <View style={styles.edge}>
        <NVLRoundMasked padding={[margin, 0]} />
      </View>
      <View style={styles.header}>{header}</View>
      <View>
        <NVLSectionListHeaderBottomMasked
          title={title}
          padding={[margin, 0]}
          styleLabel={styles.title}
        />
      </View>
      <View style={styles.categories}>{children}</View>
    </ScrollView>
  );
}

type CategoryWidgetProps<T> = {
  category: Category<T>;
  /** Returns one page, with a key. */
  renderItem: (item: T) => ReactElement;
  link: { title: string; onPress: () => void };
};

const numberOfArticle = 3;

/** The first records of a category as a carousel, and a link to all of them. */
export function CategoryWidget<T>({ category, renderItem, link }: CategoryWidgetProps<T>) {
  const { label, items } = category;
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
  content: { paddingBottom: 24 },
  edge: { pointerEvents: 'none' },
  // It starts under the rounded edge.
  header: { gap: 12, marginTop: -8, marginBottom: 12, paddingHorizontal: margin },
  title: { fontSize: 16 },
  categories: { gap: 20, paddingTop: 4, paddingHorizontal: margin },
  block: { gap: 8 },
  label: { fontSize: 13, fontWeight: '700', textAlign: 'left', textTransform: 'uppercase' },
  pages: { marginTop: 4 },
  pagination: { marginTop: 2 },
});
