import { StyleSheet, View } from 'react-native';
import { isNetworkError } from '@/app/http/QueryManager';
import type { Load } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type PendingLoadProps = { load: Load<unknown>; onQuit?: () => void };

/** Stands in the place of a record: a spinner, or why it has not come. */
export function PendingLoad({ load: { error, reload }, onQuit }: PendingLoadProps) {
  const { localText } = useTranslation('TrainingSaving');
  if (!error) return <MediumProgress />;
  const isOffline = isNetworkError(error);
  return (
    <View role="alert" style={styles.column}>
      <PVLIcon name={isOffline ? 'wifi-off' : 'alert-circle-outline'} size={42} odd="t2" />
      <PVLLabel odd="t2" textAlign="center" headingLevel={onQuit ? 1 : null}>
        {isOffline ? localText.offline : localText.loadFailed}
      </PVLLabel>
      <PVLButton title={localText.retry} onPress={() => reload()} />
      {onQuit ? <PVLButton tag="t" title={localText.quit} onPress={() => onQuit()} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
});
