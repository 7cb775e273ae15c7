/*
 * Puts a separator and a padded row with the children inside a ScreenFoot. The side padding
 * belongs to the row, so the separator does not get it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSurface';
import { ScreenFoot } from '@/ui/shared/toast/ScreenFoot';

/** Holds a screen's main button under what scrolls. */
export function BottomBar({ children }: { children: ReactNode }) {
  return (
    <ScreenFoot>
      <NVLSeparator size={null} />
      <View style={styles.bar}>{children}</View>
    </ScreenFoot>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 16, paddingVertical: 12 } });
