import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSurface';

/** Holds a screen's main button under what scrolls. */
export function BottomBar({ children }: { children: ReactNode }) {
  return (
    <View>
      <NVLSeparator size={null} />
      <View style={styles.bar}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 16, paddingVertical: 12 } });
