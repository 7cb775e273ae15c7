import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { OfflineNotice } from '@/ui/pvl/progress/OfflineNotice';

/** Says why a load does not end, when the reason is the network. */
export function WaitNotice({ error }: { error: unknown }) {
  const isOffline = isNetworkError(error);
  return (
    <View style={isOffline && styles.notice}>
      <OfflineNotice show={isOffline} />
    </View>
  );
}

const styles = StyleSheet.create({ notice: { padding: 12 } });
