/*
 * Chooses from the error alone between nothing, the offline notice and an alert with a retry
 * button. It keeps no state, so the notice leaves when the caller passes undefined again.
 */
import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { OfflineNotice } from '@/ui/pvl/progress/OfflineNotice';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/** A line that says why the content beside it keeps waiting, or is out of date. */
export function WaitNotice({ error, onRetry }: { error: unknown; onRetry(): void }) {
  // The texts are those of `PVLLoadFailure`, so a change to them shows there too.
  const { localText } = useTranslation('PVLLoadFailure');
  const isOffline = isNetworkError(error);
  // The padding comes with the error, so an idle notice adds no gap. Only undefined means that
  // there is no failure; null counts as one.
  return (
    <View style={error !== undefined && styles.notice}>
      <OfflineNotice show={isOffline} />
      {error === undefined || isOffline ? null : (
        <View role="alert" style={styles.row}>
          <PVLIcon name="cloud-off-outline" odd="t2" />
          <PVLLabel tag="b1" odd="t2" flex={1}>
            {localText.title}
          </PVLLabel>
          <PVLButton size="s" title={localText.retry} onPress={() => onRetry()} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { paddingVertical: 12, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
