import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { MediumProgress } from './MediumProgress';
import { OfflineNotice } from './OfflineNotice';

type LoadStateProps = { error: unknown; onRetry(): void };

/**
 * Shown in place of content that has not loaded. It keeps waiting while there is no network,
 * so the load has to retry by itself: a store does, and `useLoad` with `retriesOffline`.
 */
export function LoadState({ error, onRetry }: LoadStateProps) {
  const isOffline = isNetworkError(error);
  if (error === undefined || isOffline)
    return (
      <View style={styles.waiting}>
        <MediumProgress containerStyle={styles.progress} />
        <OfflineNotice show={isOffline} />
      </View>
    );
  return (
    <View style={styles.failure}>
      <PVLLoadFailure onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1, justifyContent: 'center', gap: 16, padding: 24 },
  progress: { flexGrow: 0, flexBasis: 'auto' },
  failure: { flexGrow: 1, justifyContent: 'center' },
});
