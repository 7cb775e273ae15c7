/*
 * Shows a weight lifter icon above a centred text from the caller, and grows to fill the room its
 * flex parent has left.
 */
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

export const EmptyWeek = ({ text }: { text: string }) => (
  <View style={styles.column}>
    <PVLIcon name="weight-lifter" size={24} odd="t2" />
    <PVLLabel odd="t2" textAlign="center">
      {text}
    </PVLLabel>
  </View>
);

const styles = StyleSheet.create({
  column: { flexGrow: 1, flexShrink: 1, alignItems: 'center', gap: 4, padding: 16 },
});
