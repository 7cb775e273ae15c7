/*
 * Prints a category in small capitals on one line, cutting off what does not fit.
 */
import { StyleSheet } from 'react-native';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

/** The category above a product's name. */
export function CategoryLabel({ category }: { category?: string | null }) {
  // An empty category leaves no label at all, so it takes no space above the name.
  if (!category) return null;
  return (
    <NVLLabel numberOfLines={1} themeShade="surface" themeShadeAlt="c2" style={styles.label}>
      {category}
    </NVLLabel>
  );
}

const styles = StyleSheet.create({
  label: { fontSize: 11, fontWeight: '700', textAlign: 'left', textTransform: 'uppercase' },
});
