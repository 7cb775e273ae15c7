import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { LoadProgress } from './LoadProgress';

type LoadStateProps = { error: unknown; onRetry(): void };

/**
 * Stands in the place of content that has not come. It goes on waiting while there is no network,
 * so the load has to retry by itself: a store does, and `useLoad` with `retriesOffline`.
 */
export function LoadState({ error, onRetry }: LoadStateProps) {
  const isOffline = isNetworkError(error);
  if (error === undefined || isOffline) return <LoadProgress isOffline={isOffline} />;
  return (
    <View style={styles.failure}>
      <PVLLoadFailure onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ failure: { flexGrow: 1, justifyContent: 'center' } });
