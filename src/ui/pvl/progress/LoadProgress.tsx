import { StyleSheet, View } from 'react-native';
import { MediumProgress } from './MediumProgress';
import { OfflineNotice } from './OfflineNotice';

/** Stands in the place of content until it has come, and says so when the network is the reason. */
export const LoadProgress = ({ isOffline = false }: { isOffline?: boolean }) => (
  <View style={styles.screen}>
    <MediumProgress containerStyle={styles.progress} />
    <OfflineNotice show={isOffline} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', gap: 16, padding: 24 },
  progress: { flexGrow: 0, flexBasis: 'auto' },
});
