/*
 * Stands in for a record that is not there yet. `error` alone decides: without one there is a
 * spinner, with one the failure view, whose retry calls `reload`.
 */
import { StyleSheet, View } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';

type PendingLoadProps = { load: Load<unknown>; onQuit?: () => void };

/** Shown until a record has loaded: a spinner, or the failure with buttons to retry and to quit. */
export function PendingLoad({ load: { error, reload }, onQuit }: PendingLoadProps) {
  const { localText } = useTranslation('WorkoutPerformEmpty');
  // Loaded data is not looked at, so the parent must stop rendering this component once the record
  // is there, or the spinner stays.
  if (!error) return <MediumProgress />;
  return (
    <View role="alert" style={styles.column}>
      <PVLLoadFailure onRetry={reload} />
      {onQuit ? <PVLButton tag="t" title={localText.quit} onPress={() => onQuit()} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
