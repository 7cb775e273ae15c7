import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Keeps the status bar readable over content that reaches under it. */
export function StatusBarBand({ color }: { color: string }) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.band, { height: top, backgroundColor: color }]} />;
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0.4 },
});
