import { SectionList, type SectionListProps, StyleSheet } from 'react-native';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import type { DaySection } from './toDaySections';

type Item = { id: string | number };

/** Rows under the titles of their days, which stick to the top. */
export function DaySectionList<Row extends Item>(list: SectionListProps<Row, DaySection<Row>>) {
  return (
    <SectionList
      stickySectionHeadersEnabled
      keyExtractor={({ id }) => String(id)}
      // Each row of bookings asks for its class.
      windowSize={5}
      contentContainerStyle={styles.content}
      renderSectionHeader={({ section }) => (
        <PVLSectionListHeader title={section.title} themeShade="s2" style={styles.header} />
      )}
      {...list}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  header: { paddingHorizontal: 16 },
});
