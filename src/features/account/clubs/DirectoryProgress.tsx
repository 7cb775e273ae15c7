/*
 * Shows a centred progress indicator, with a notice below it that depends on whether the device is
 * offline.
 */
import { StyleSheet, View } from 'react-native';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { OfflineNotice } from '@/ui/pvl/progress/OfflineNotice';

/** Stands in the place of the clubs until they have come. */
export const DirectoryProgress = ({ isOffline = false }: { isOffline?: boolean }) => (
  <View style={styles.screen}>
    <MediumProgress containerStyle={styles.progress} />
    <OfflineNotice show={isOffline} />
  </View>
);

/**
 * Without growth the indicator keeps its own height, so that `justifyContent` can centre it
 * together with the notice.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', gap: 16, padding: 24 },
  progress: { flexGrow: 0, flexBasis: 'auto' },
});
