import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** A row of equal cells. A child that renders nothing keeps its cell. */
export function WidgetLine({ children }: { children?: ReactNode }) {
  if (!Array.isArray(children)) return null;
  return (
    <View style={styles.line}>
      {children.map((child, place) => (
        <View key={place} style={styles.cell}>
          {child}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 16 }, cell: { flex: 1 } });
