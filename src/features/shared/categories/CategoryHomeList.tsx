import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { NVLRoundMasked } from '@/ui/nvl/masks/NVLRoundMasked';
import { NVLSectionListHeaderBottomMasked } from '@/ui/nvl/masks/NVLSectionListHeaderBottomMasked';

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

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  edge: { pointerEvents: 'none' },
  // It starts under the rounded edge.
  header: { gap: 12, marginTop: -8, marginBottom: 12, paddingHorizontal: margin },
  title: { fontSize: 16 },
  categories: { gap: 20, paddingTop: 4, paddingHorizontal: margin },
});
