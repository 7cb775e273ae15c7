/*
 * Shows an icon and a translated line about the missing network while `show` is true, and an empty
 * container otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

/** Says beside a progress indicator why it takes so long. */
export function OfflineNotice({ show }: { show: boolean }) {
  const { localText } = useTranslation('AppSwitchNavigator');
  // The live region stays mounted while it is empty, because screen readers announce changes
  // inside a region they already know.
  return (
    <View aria-live="polite">
      {show ? (
        <View style={styles.row}>
          <PVLIcon name="wifi-off" odd="t2" />
          <PVLLabel tag="b1" odd="t2">
            {localText.networkConnexionFailed}
          </PVLLabel>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
