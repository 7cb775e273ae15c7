import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/ui/shared/touch/PressReach';

/**
 * A tab's screen. In a browser the Tab key would otherwise go on into those behind the shown one.
 */
export function WhileShown({ children }: { children: ReactNode }) {
  return (
    <View {...outOfReach(!useIsFocused())} style={styles.screen}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
