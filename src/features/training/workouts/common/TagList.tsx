/*
 * Shows tags as labels that wrap onto further rows, or nothing for an empty list.
 */
import { StyleSheet, View } from 'react-native';
import { PVLTagLabel } from '@/ui/pvl/badges/PVLTagLabel';

export function TagList({ tags }: { tags: string[] }) {
  if (tags.length === 0) return null;
  // The Set drops repeated tags, which would otherwise share a key.
  return (
    <View style={styles.row}>
      {[...new Set(tags)].map((tag) => (
        <PVLTagLabel key={tag} text={tag} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
